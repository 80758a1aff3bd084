/*
 * Chooses between two ways to show a booking's state: a line on its payment, with a coin icon, or
 * the general BookingStatusLine. The payment line needs both a payment text and a status that
 * holds.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { BookingStatusLine } from '@/modules/checkout/components/BookingStatusLine';
import { BookingStatusEnum } from '@/modules/myBooking/models/BookingStatusEnum';
import { useCarStyles } from '../useCarStyles';

type Props = {
  /**
   * When absent, the booking does not count as holding and BookingStatusLine is shown.
   */
  status?: BookingStatusEnum;
  /** When the rental begins: "Tomorrow". */
  text?: string;
  /** How it is paid: stands in place of the status of a booking that holds. */
  textPayment?: string;
};

const { COMPLETED, UPCOMING, ONTRIP } = BookingStatusEnum;

/** Where a booking stands, in a line. */
export function BookingStatusBadge({ status, text, textPayment }: Props) {
  const { icon } = useTheme().color;
  const car = useCarStyles();
  // An upcoming booking with textPayment shows the payment and drops text; any status outside
  // these three ignores textPayment.
  const holds = status === COMPLETED || status === UPCOMING || status === ONTRIP;
  if (!textPayment || !holds) return <BookingStatusLine status={status} upcomingText={text} />;
  return (
    <View style={car.row}>
      <View style={[styles.coin, { backgroundColor: icon.complete }]}>
        <SVGBase xml={ImageManager.v2.icon16.currency_16px} width={14} height={14} color={icon.strokeWhite} />
      </View>
      <Text style={car.complete}>{textPayment}</Text>
    </View>
  );
}

/**
 * The icon of 14 and the padding of 3 on each side make 20, so a radius of 10 gives a full circle.
 */
const styles = StyleSheet.create({ coin: { padding: 3, borderRadius: 10 } });
