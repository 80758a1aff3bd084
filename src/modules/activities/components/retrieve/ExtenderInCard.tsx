/*
 * Picks what stands at the foot of a booked package from its status: a pending chip, a canceled
 * chip, a voucher number with a button, or nothing. The cases are tested in that order, and the
 * hooks run before the first return, as React needs the same hooks on each render.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import { localeRetrieve } from '../../locale/booking';
import { TagChips } from '../TagChips';

type Props = { status: BookingStatusEnum; voucherNumbers: string; onPress: () => void };

const { PENDING, CANCELED, PASSED } = BookingStatusEnum;

/** A booked package's voucher with the way to it, or why there is none. */
export function ExtenderInCard({ status, voucherNumbers, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon, typography } = useTheme().color;
  const { icon16, icon20, icon32 } = ImageManager.v2;
  // Pending comes first, so a voucher number that is already there is not shown yet.
  if (status === PENDING)
    return (
      <TagChips.Container>
        <TagChips.Item
          icon={icon16.Clock_16px}
          text={t(localeRetrieve.bookingStatus.pending)}
          bgColor={icon.pending}
          iconColor={icon.black}
          textColor={typography.textPrimary}
        />
      </TagChips.Container>
    );
  const isCanceled = status === CANCELED;
  // Canceled is settled before this test, so its chip appears even without a voucher number. For
  // the other statuses an empty number leaves nothing to show or open.
  if (!isCanceled && !voucherNumbers) return null;
  // A passed booking keeps its number and button and merely takes the grey background that a
  // canceled one has; a canceled one loses the button.
  return (
    <View style={styles.row}>
      <TagChips.Item
        icon={isCanceled ? icon16.Close_16px : icon32.Balloon_S_32px}
        text={isCanceled ? t('tour.retrieve.my.booking.status.canceled.short.text') : voucherNumbers}
        bgColor={isCanceled || status === PASSED ? icon.disable : typography.textTextLink}
        iconColor={icon.strokeWhite}
        textColor={typography.textWhite}
      />
      {!isCanceled && (
        <Button
          type="clear"
          size="small"
          text={t('tour.retrieve.booking.confirmation.text')}
          iconRight={icon20.Right_S_20px}
          onPress={onPress}
        />
      )}
    </View>
  );
}

const useStyles = themedStyles(() => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
}));
