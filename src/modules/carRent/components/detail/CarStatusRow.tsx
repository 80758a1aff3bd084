/*
 * Draws a coloured badge and a voucher button for a booking. The status picks the badge's picture,
 * text and colours; without a status, or with one that has no wording of its own, the badge shows
 * the booking id. The button hands the voucher to openDocument.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';
import { openDocument } from '@/core/navigation/openDocument';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import type { CarData } from '../../models/CarData';
import { useCarStyles } from '../useCarStyles';

/**
 * CarDetail shows this row for a booking id or for a cancelled or pending status, so the id can be
 * missing just where the badge has another text.
 */
type Props = { status?: BookingStatusEnum; carData: CarData };

const { CANCELED, PENDING, PASSED } = BookingStatusEnum;

/** A booking's reference, or why it has none to show, and the way to its voucher. */
export function CarStatusRow({ status, carData: { bookingId, voucher } }: Props) {
  const { t } = useTranslation();
  const { icon, button, typography } = useTheme().color;
  const car = useCarStyles();
  const { Close_16px, Clock_16px, Parking_16px, Right_16px } = ImageManager.v2.icon16;
  // A passed booking is greyed and loses its voucher button like a cancelled one. Its badge still
  // shows the booking id, since the choice below tests only for CANCELED and PENDING.
  const isOver = status === CANCELED || status === PASSED;
  const badge =
    status === CANCELED
      ? { picture: Close_16px, text: t('flight.retrieve.status.canceled') }
      : status === PENDING
        ? { picture: Clock_16px, text: t('flight.retrieve.status.waiting.payment') }
        : { picture: Parking_16px, text: bookingId };
  // PASSED, for example, gives the disabled grey with white text, PENDING its own ground with dark
  // text, and a missing status the primary colour with white.
  const backgroundColor = isOver ? icon.disable : status === PENDING ? icon.pending : button.primaryNormal;
  // White cannot be read on the yellow.
  const color = status === PENDING ? typography.textPrimary : typography.textWhite;
  return (
    <View style={[car.row, styles.row]}>
      <View style={[car.row, styles.badge, { backgroundColor }]}>
        <SVGBase xml={badge.picture} width={14} height={14} color={color} />
        <Text weight="semibold" numberOfLines={1} style={[car.note, { color }]}>
          {badge.text}
        </Text>
      </View>
      <Button
        type="clear"
        size="small"
        text={t('carRental.car.carDetail1')}
        iconRight={Right_16px}
        iconsize={16}
        disabled={isOver || !voucher}
        onPress={() => openDocument(voucher)}
      />
    </View>
  );
}

/**
 * The badge may shrink and its text keeps to one line, so a long id is cut short and leaves room
 * for the button.
 */
const styles = StyleSheet.create({
  row: { justifyContent: 'space-between', marginTop: 4 },
  badge: { flexShrink: 1, gap: 4, paddingHorizontal: 8, paddingVertical: 2, borderRadius: 12 },
});
