import { Fragment, useEffect, useEffectEvent, useState } from 'react';
import { AppState, View } from 'react-native';
import { Dot } from '@/common/components/Base/Dot';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { Datetime } from '@/core/locale/Datetime';
import { readDeadline } from '@/core/locale/readDeadline';

type Props = {
  /** The payment deadline. */
  expiredTime: string;
  /** Called once, a second after the deadline: asked earlier, the service may not count the booking as expired yet. */
  onExpired?: () => void;
  /** The countdown stands on a card, where four groups must fit into a narrow column. */
  isSmall?: boolean;
};

const secondsUntil = (moment: string) => Math.ceil(((Number(readDeadline(moment)) || 0) - Date.now()) / 1000);

/** How long a booking can still be paid for. */
export function BookingExpiryCountdown({ expiredTime, onExpired, isSmall }: Props) {
  const styles = useStyles();
  const { icon } = useTheme().color;
  const [left, setLeft] = useState(() => secondsUntil(expiredTime));
  const expire = useEffectEvent(() => onExpired?.());
  useEffect(() => {
    // The count follows the clock, so that a phone that slept shows the true time left.
    const count = () => {
      const now = secondsUntil(expiredTime);
      setLeft(now);
      if (now >= 0) return;
      clearInterval(timer);
      expire();
    };
    const timer = setInterval(count, 1000);
    const activity = AppState.addEventListener(
      'change',
      (state) => state === 'active' && setLeft(secondsUntil(expiredTime)),
    );
    return () => {
      clearInterval(timer);
      activity.remove();
    };
  }, [expiredTime]);

  const time = Datetime.stopwatchFormat(Math.max(left, 0));
  // Told apart from the right, since days may stand in front.
  const groups = time.split(':').map((digits, at, all) => ({ digits, unit: all.length - at, isFirst: at === 0 }));
  return (
    <View role="timer" aria-label={time} style={[styles.groups, isSmall && styles.smallGroups]}>
      {groups.map(({ digits, unit, isFirst }) => (
        <Fragment key={unit}>
          {!isFirst && (
            <View style={styles.colon}>
              <Dot color={icon.black} />
              <Dot color={icon.black} />
            </View>
          )}
          <View style={[styles.box, isSmall && styles.smallBox]}>
            <Text weight="semibold" style={[styles.digits, isSmall && styles.smallDigits]}>
              {digits}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const useStyles = themedStyles(({ background, typography }) => ({
  groups: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  colon: { gap: 4 },
  box: {
    minWidth: 26,
    height: 28,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: background.white,
  },
  digits: { color: typography.textError, fontVariant: ['tabular-nums'] },
  smallGroups: { gap: 1 },
  smallBox: { minWidth: CM.point(19), height: 20, paddingHorizontal: 1, borderRadius: 4 },
  smallDigits: { marginVertical: 0, fontSize: FontManager.bage },
}));
