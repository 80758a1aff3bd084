/*
 * Turns a booking status and a ticket number into one small coloured tag. The status is asked
 * first and the number only afterwards, so a pending or canceled booking never shows a number,
 * even if it has one. All branches yield the same four values, which a single piece of markup then
 * draws.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';

const { PENDING, PASSED, CANCELED } = BookingStatusEnum;

/** The number of a traveller's ticket, or why there is none. */
export function FlightETicketTag({ status, eTicketNumber }: { status?: BookingStatusEnum; eTicketNumber?: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { icon, typography } = useTheme().color;
  const { Clock_16px, ticket_16px, Close_16px } = ImageManager.v2.icon16;
  // Without a status there is no tag at all; the return stands below the hooks because they must
  // run in the same order on each render.
  if (!status) return null;
  // The order of the cases matters. A passed flight keeps its number on an empty-looking fill, and
  // its tag has no text if the number is absent. Any status left over counts as valid: with a
  // number it gets the primary fill, without one it says that the ticket is awaited.
  const look =
    status === PENDING
      ? {
          picture: Clock_16px,
          color: typography.textPrimary,
          fill: icon.pending,
          text: t('flight.retrieve.status.waiting.payment'),
        }
      : status === CANCELED
        ? {
            picture: Close_16px,
            color: icon.strokeWhite,
            fill: icon.fillEmpty,
            text: t('flight.retrieve.status.canceled'),
          }
        : status === PASSED
          ? { picture: ticket_16px, color: icon.strokeWhite, fill: icon.fillEmpty, text: eTicketNumber }
          : eTicketNumber
            ? { picture: ticket_16px, color: icon.strokeWhite, fill: icon.fillPrimary, text: eTicketNumber }
            : {
                picture: Clock_16px,
                color: typography.textPrimary,
                fill: icon.pending,
                text: t('flight.retrieve.status.waiting.eTicket'),
              };
  return (
    <View style={[styles.tag, { backgroundColor: look.fill }]}>
      <SVGBase xml={look.picture} width={16} height={16} color={look.color} />
      <Text weight="semibold" selectable numberOfLines={1} style={[styles.text, { color: look.color }]}>
        {look.text}
      </Text>
    </View>
  );
}

/**
 * The radius is half the height, which makes the ends round. The text may shrink, so a long number
 * is cut to its one line instead of pushing past the tag.
 */
const useStyles = themedStyles(() => ({
  tag: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 24, paddingHorizontal: 8, borderRadius: 12 },
  text: { flexShrink: 1, marginVertical: 0, fontSize: FontManager.bage },
}));
