/*
 * Checks a six-digit code through functions that the opener passes in as route params. The outer
 * component keys the inner one by otpToken, so a new token in the params discards the typed code,
 * the error and the count of misses. Typed digits go into state, the button hands them to verify
 * together with the current token, and a resend swaps that token for a new one. A right code
 * changes nothing here, because the opener's verify has to do the navigating.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useAnnouncedOnPhone } from '@/common/functions/hook/useAnnounced';
import { useTranslation } from '@/core/locale/useTranslation';
import { OneAtATime } from '@/core/state/OneAtATime';
import { OTPCodeInput } from '../components/OTPCodeInput';
import { ResendButton } from '../components/ResendButton';
import type { CodeCheck } from '../stores/finishSignup';

const LENGTH = 6;

/**
 * Both functions are optional: without verify the confirm button is not drawn, and without resend
 * the resend button is not drawn. Without sendTo the line that names the receiver is left out.
 */
type Params = Partial<CodeCheck> & {
  /** Names the code that was sent. */
  otpToken?: string;
  /** Seconds to wait before another code; the configured ones when absent. */
  resendCooldown?: number;
};

/** Takes the code that shows that a mailbox or a phone is somebody's. Whoever opened it leads on from a right one. */
export function ConfirmOTPScreen({ route }: NativeStackScreenProps<ParamListBase>) {
  const params = (route.params ?? {}) as Params;
  // Opened again for another code, the screen starts afresh.
  return <ConfirmOTP key={params.otpToken} {...params} />;
}

function ConfirmOTP({ otpToken = '', resendCooldown, sendTo, verify, resend }: Params) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [code, setCode] = useState('');
  // Starts from the route's token but then lives on its own, since a resend replaces it while the
  // params stay as they were. Checks have to use this one and not otpToken.
  const [token, setToken] = useState(otpToken);
  const [isWrong, setWrong] = useState(false);
  const [misses, setMisses] = useState(0);
  // Kept in state so that one instance serves every render; a fresh one each time would know
  // nothing of a check that is still running.
  const [checking] = useState(() => new OneAtATime());

  const type = (text: string) => {
    // A new digit takes the error away, so the message stays only until the member starts to
    // correct the code.
    setCode(text);
    setWrong(false);
  };
  const confirm = async () => {
    const isRight = await verify?.(code, token);
    // Anything but a truthy answer counts as a miss. The code is then emptied with setCode and not
    // through type, which would clear the error at once. Raising misses changes the key of
    // OTPCodeInput, which mounts it anew so that autoFocusOnLoad works again.
    setWrong(!isRight);
    if (isRight) return;
    setCode('');
    setMisses(misses + 1);
  };
  const sendAgain = async () => {
    const newToken = await resend?.(token);
    // Without a new token the old one and the error stay, so the earlier code can still be tried.
    // The result goes back to ResendButton either way.
    if (newToken) {
      setToken(newToken);
      setWrong(false);
    }
    return newToken;
  };

  const title = t('member.verify.mobile.title');
  const wrong = t('member.verify.mobile.error.message');
  useAnnouncedOnPhone(isWrong ? wrong : undefined);
  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      <ContainerShadow>
        <KeyboardAwareScrollViewWapper keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <SVGBase xml={ImageManager.v2.commons.Mobile_OTP} />
          <View style={styles.texts}>
            <Text centered weight="bold" style={styles.title}>
              {title}
            </Text>
            {!!sendTo && (
              <Text centered style={styles.detail}>
                {`${t('member.verify.mobile.detail')} ${sendTo}`}
              </Text>
            )}
          </View>
          <OTPCodeInput
            key={misses} // takes the focus again after each
            autoFocusOnLoad
            pinCount={LENGTH}
            code={code}
            getOtp={type}
            label={title}
            isWrong={isWrong}
          />
          {isWrong && (
            <Text centered role="alert" style={styles.error}>
              {wrong}
            </Text>
          )}
        </KeyboardAwareScrollViewWapper>
      </ContainerShadow>
      <FixBottomView wrapperStyle={styles.buttons}>
        {verify && (
          <SubmitButton
            text={t('member.signup.button.confirm.otp')}
            disabled={code.length !== LENGTH}
            onPress={() => checking.run(confirm)}
          />
        )}
        {resend && <ResendButton resend={sendAgain} cooldown={resendCooldown} />}
      </FixBottomView>
    </SafeAreaWrapper>
  );
}

/**
 * The content's gap of 24 less the error's margin of 8 leaves the message 16 below the input,
 * closer to it than the other parts are to each other.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  content: { gap: 24, paddingHorizontal: 24, paddingBottom: 24, alignItems: 'center' },
  texts: { gap: 4, maxWidth: '100%' },
  title: { fontSize: FontManager.small },
  detail: { color: typography.textBody },
  error: { marginTop: -8, color: typography.textError },
  buttons: { gap: 20 },
}));
