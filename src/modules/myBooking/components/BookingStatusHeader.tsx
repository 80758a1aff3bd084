import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { onComeback } from '@/platform/device/comeback';
import { BookingStatusEnum } from '../models/BookingStatusEnum';
import { BookingExpiryCountdown } from './BookingExpiryCountdown';

type Props = {
  status?: BookingStatusEnum;
  /** A car that is confirmed may still have to be paid for, at the counter. */
  carRental?: boolean;
  /** The context that the labels are translated with, where a product has words of its own. */
  context?: string;
  /** The payment deadline of a booking that waits for its payment. */
  expiredTime?: string;
  /** The deadline has passed: ask for the booking again. */
  onExpired?: () => void;
  /** Asks for the booking again, unseen: it may have been paid, answered or cancelled elsewhere. */
  renew: () => unknown;
};

/** The strip at the top of a booking. A trip that has begun or is over has none. */
export function BookingStatusHeader({ status, carRental, context, expiredTime, onExpired, renew }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon, typography } = useTheme().color;
  const navigation = useNavigation();
  const isPending = status === BookingStatusEnum.PENDING;

  const takeUp = useEffectEvent(() => {
    if (navigation.isFocused()) renew();
  });
  useEffect(() => onComeback(() => takeUp()), []);
  const isFocused = useIsFocused();
  const { params } = useRoute();
  const hasOpened = useRef(false);
  // The page has come back to the front, or a link has led to it again. When it opens, the booking has just been read.
  // biome-ignore lint/correctness/useExhaustiveDependencies: both changes are news
  useEffect(() => {
    if (hasOpened.current) takeUp();
    hasOpened.current = true;
  }, [isFocused, params]);

  const { Waiting_status, Completed_status, Upcoming_status, Canceled_status } = ImageManager.v2.icon32;
  const look = {
    [BookingStatusEnum.PENDING]: {
      title: 'flight.retrieve.header.pending.title',
      subTitle: undefined,
      picture: Waiting_status,
      strip: icon.pending,
      text: typography.textPrimary,
    },
    [BookingStatusEnum.COMPLETED]: {
      title: carRental ? 'carRental.retrieve.header.pending.title' : 'flight.retrieve.header.completed.title',
      subTitle: 'flight.retrieve.header.completed.sub.title',
      picture: Completed_status,
      strip: icon.complete,
      text: typography.textWhite,
    },
    [BookingStatusEnum.UPCOMING]: {
      title: 'flight.retrieve.header.upcoming.title',
      subTitle: 'flight.retrieve.header.upcoming.sub.title',
      picture: Upcoming_status,
      strip: icon.fillPrimary,
      text: typography.textPending,
    },
    [BookingStatusEnum.CANCELED]: {
      title: 'flight.retrieve.header.canceled.title',
      subTitle: 'flight.retrieve.header.canceled.sub.title',
      picture: Canceled_status,
      strip: icon.error,
      text: typography.textWhite,
    },
    [BookingStatusEnum.ONTRIP]: undefined,
    [BookingStatusEnum.PASSED]: undefined,
  }[status ?? BookingStatusEnum.PASSED];
  if (!look) return null;
  return (
    <View style={[styles.strip, { backgroundColor: look.strip }]}>
      <SVGBase xml={look.picture} width={32} height={32} />
      <View style={styles.texts}>
        <Text weight="semibold" numberOfLines={2} style={[styles.title, { color: look.text }]}>
          {t(look.title, { context })}
        </Text>
        {look.subTitle !== undefined && (
          <Text numberOfLines={1} style={styles.subTitle}>
            {t(look.subTitle, { context })}
          </Text>
        )}
      </View>
      {isPending && !!expiredTime && <BookingExpiryCountdown expiredTime={expiredTime} onExpired={onExpired} />}
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  strip: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
  texts: { flex: 1 },
  title: { marginVertical: 0 },
  subTitle: { marginVertical: 0, fontSize: FontManager.bage, color: typography.textWhite },
}));
