import { useEffect, useState } from 'react';
import { Button } from '@/common/components/Base/Button';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { OneAtATime } from '@/core/state/OneAtATime';

type Props = {
  /** Sends again. A result that holds something tells that it was sent. */
  resend: () => Promise<unknown>;
  /** Seconds to wait between two; the configured ones when absent or 0. */
  cooldown?: number;
};

/** Sends a code or a mail again, once the time to wait is over. */
export function ResendButton({ resend, cooldown }: Props) {
  const { t } = useTranslation();
  const [wait] = useState(() => cooldown || ConfigurationManager.getNumber('otp.resend.cooldown') || 0);
  const [sent, setSent] = useState(Date.now);
  const [left, setLeft] = useState(wait);
  const [sending] = useState(() => new OneAtATime());

  useEffect(() => {
    // The wait goes by the clock: the phone stops the app while the traveller reads the mail.
    const timer = setInterval(() => {
      const seconds = Math.round(wait - (Date.now() - sent) / 1000);
      if (seconds <= 0) clearInterval(timer);
      setLeft(seconds);
    }, 1000);
    return () => clearInterval(timer);
  }, [wait, sent]);

  const sendAgain = async () => {
    if (!(await resend())) return;
    setLeft(wait);
    setSent(Date.now());
  };
  const isWaiting = left > 0;
  return (
    <Button
      type="clear"
      size="large"
      disabled={isWaiting}
      text={
        isWaiting
          ? `${t('member.verify.email.button.resend')} ${left} ${t('member.verify.email.button.seconds')}`
          : t('member.verify.email.button.resend.again')
      }
      onPress={() => sending.run(sendAgain)}
    />
  );
}
