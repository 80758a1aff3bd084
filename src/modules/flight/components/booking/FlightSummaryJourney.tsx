/*
 * Shows a journey's banner, a price breakdown for each traveller and a subtotal. When one fare
 * covers both directions, it draws the banners of all cart models and adds the extras of the way
 * back to the figures of the given journey. Otherwise it keeps to that one journey.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { sumOf } from '@/core/sumOf';
import type { FlightCartModel } from '../../models/booking/FlightCartModel';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import type { CartStore } from '../../stores/booking/CartStore';
import { FlightInformationBannerOutline } from '../FlightInformationBannerOutline';
import { journeyRow } from './FlightTotalAmountJourney';
import { PassengerPriceBreakdown } from './PassengerPriceBreakdown';

type Props = {
  journey: FlightCartModel;
  currency: string;
  cartStore: CartStore;
  cartModels: readonly FlightCartModel[];
};

/** A journey and what each traveller pays for it; both journeys when one fare covers them. */
export const FlightSummaryJourney = observer(function FlightSummaryJourney(props: Props) {
  const { journey, currency, cartStore, cartModels } = props;
  const { isSplitFlight, reservation } = cartStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const isReturn = journey.direction === JourneyDirectionEnum.RETURN;
  // The shared fare is tested first, so the direction of the journey matters only when each way
  // has its own price.
  const direction = isSplitFlight ? 'flight.depart.and.return' : isReturn ? 'flight.return' : 'flight.depart';
  // Stays empty without a shared fare or a second model, so infosBack[n] is then undefined.
  // Travellers are matched by position, so both models must list them in the same order.
  const infosBack = (isSplitFlight && cartModels[1]?.bookingInfos) || [];
  // Only the purchased extras of the way back are added, not its fare. With a journey total of
  // 5000 and extras back of 300 and 200 the subtotal is 5500; with an empty infosBack it stays
  // 5000.
  const total = journey.totalPrice + sumOf(infosBack, (info) => info.purchasedSSRsSellingPrice);
  return (
    <View>
      {(isSplitFlight ? cartModels : [journey]).map((each) => (
        <FlightInformationBannerOutline key={each.journeyIndex} data={[journeyRow(each)]} style={styles.banner} />
      ))}
      {journey.bookingInfos.map((info, n) => (
        <PassengerPriceBreakdown
          key={info.id || info.passenger.uuid}
          reservation={reservation}
          bookingInfo={info}
          bookingInfoReturn={infosBack[n]}
          currency={currency}
        />
      ))}
      <Divider containerStyle={styles.line} />
      <View style={styles.total}>
        <Text weight="semibold">{t('flight.modal.detail.sub.total', { direction: t(direction) })}</Text>
        <Text weight="semibold">{`${moneyText(total)} ${currency}`}</Text>
      </View>
      <Divider />
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  banner: { marginBottom: 8, backgroundColor: background.whiteOverlay },
  line: { marginTop: 8 },
  total: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 8 },
}));
