/*
 * Shows the time left to pay as groups of digits, and tells `PaymentUIStore` when it has run out.
 * The hook compares the deadline with the clock once a second and whenever the app becomes active;
 * the component turns the seconds into text and greys the bar at the end.
 */
import { observer } from 'mobx-react-lite';
import { Fragment, useEffect, useEffectEvent, useState } from 'react';
import { AppState, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { Datetime } from '@/core/locale/Datetime';
import { useTranslation } from '@/core/locale/useTranslation';
import { secondsUntil } from '../models/secondsUntil';
import { WrapTimemer } from './panels';

/** Counts from the clock, so that a phone that slept shows the true time left. */
function useSecondsLeft(moment: string | undefined, onOver: () => void): number {
  // Computed for the first render too, so that no wrong time flashes up before the effect runs.
  const [left, setLeft] = useState(() => secondsUntil(moment));
  // The caller passes a new function on each render; as an effect event it stays current without
  // restarting the timer.
  const over = useEffectEvent(onOver);
  useEffect(() => {
    const count = () => {
      const now = secondsUntil(moment);
      setLeft(now);
      if (now > 0) return;
      // At zero the ticking ends, but the listener below stays, so a later return to the app calls
      // `over` again.
      clearInterval(timer);
      over();
    };
    // Must come before the first `count()`: with a deadline already past, that call clears `timer`
    // at once, and reading the constant before its declaration would throw.
    const timer = setInterval(count, 1000);
    // Shows a changed deadline right away instead of a second later.
    count();
    const activity = AppState.addEventListener('change', (state) => state === 'active' && count());
    return () => {
      clearInterval(timer);
      activity.remove();
    };
  }, [moment]);
  return left;
}

type Props = { expiredISOString?: string };

/** How long the payment stays open. At the end the payment service has the last word. */
export const PaymentExpiryCountdown = observer(function PaymentExpiryCountdown({ expiredISOString }: Props) {
  const { PaymentUIStore } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  const left = useSecondsLeft(expiredISOString, () => PaymentUIStore.noteDeadline());
  // Either source is enough: the store may declare the payment expired while seconds remain, and
  // the display then drops to zero.
  const isOver = PaymentUIStore.isExpiration || left === 0;
  // '01:00:59:59' splits into units 4 to 1 and '00:20:01' into 3 to 1, so the seconds keep key 1
  // when the days fall away.
  const time = Datetime.stopwatchFormat(isOver ? 0 : left);
  // Told apart from the right, since days may stand in front.
  const groups = time.split(':').map((digits, at, all) => ({ digits, unit: all.length - at, isFirst: at === 0 }));
  return (
    <View style={[styles.bar, isOver && styles.barOver]}>
      <Text weight="semibold" style={styles.label}>
        {t('payment.channel.timer')}
      </Text>
      <View role="timer" aria-label={time} style={styles.groups}>
        {groups.map(({ digits, unit, isFirst }) => (
          <Fragment key={unit}>
            {!isFirst && (
              <View style={styles.dots}>
                <View style={styles.dot} />
                <View style={styles.dot} />
              </View>
            )}
            <WrapTimemer>
              <Text weight="bold" style={[styles.digits, isOver && styles.digitsOver]}>
                {digits}
              </Text>
            </WrapTimemer>
          </Fragment>
        ))}
      </View>
    </View>
  );
});

/**
 * `tabular-nums` gives the digits equal width, so the groups do not jitter as they change.
 */
const useStyles = themedStyles(({ background, button, typography }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: button.primaryNormal,
  },
  barOver: { backgroundColor: button.disableTextLink },
  label: { flexShrink: 1, color: typography.textWhite },
  groups: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dots: { gap: 5 },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: background.white },
  digits: { color: typography.textError, fontVariant: ['tabular-nums'] },
  digitsOver: { color: typography.textDisable },
}));
