/*
 * Shows the price of one journey as rows under a banner: tickets by traveller type, extras by
 * category, then the discount. When isSplitFlight is set, the banner and the extras are gathered
 * from every journey of the cart, while tickets and discount still come from the journey that was
 * passed in. journeyRow turns a cart journey into a banner line by spreading the flight's own row
 * first and then overwriting places, times and operator, so the order of that spread matters.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { sumOf } from '@/core/sumOf';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import { AddonUtil } from '../../addons/AddonUtil';
import type { FlightCartModel } from '../../models/booking/FlightCartModel';
import { PassengerUtil } from '../../models/booking/PassengerUtil';
import { SSRCategoryEnum } from '../../models/booking/SSRCategoryEnum';
import { FlightDatetime } from '../../models/FlightDatetime';
import type { CartStore } from '../../stores/booking/CartStore';
import { bannerRow } from '../bannerRow';
import { type BannerRow, FlightInformationBannerOutline } from '../FlightInformationBannerOutline';

type Props = { journey: FlightCartModel; currency: string; cartStore: CartStore };

/** The extras in the order in which they are listed. */
const categories = [
  SSRCategoryEnum.BAGGAGE,
  SSRCategoryEnum.BAGGAGE_SPECIAL,
  SSRCategoryEnum.FLEXIBLE,
  SSRCategoryEnum.PRIORITY_BOARDING,
  SSRCategoryEnum.MEAL,
  SSRCategoryEnum.INFANT,
  SSRCategoryEnum.INSURANCE,
  SSRCategoryEnum.REFUND,
  SSRCategoryEnum.SEAT,
];

/** A journey of the cart, for a banner. */
export const journeyRow = (journey: FlightCartModel): BannerRow => ({
  ...bannerRow(journey.reservationJourney.splittedFlight),
  from: journey.from,
  fromTime: FlightDatetime.time(journey.departureDatetime),
  to: journey.to,
  toTime: FlightDatetime.time(journey.arrivalDatetime),
  dateTime: FlightDatetime.shortDate(journey.departureDatetime),
  operatedBy: undefined,
});

/** What one journey costs: its tickets before discounts, its extras, and what was taken off. */
export const FlightTotalAmountJourney = observer(function FlightTotalAmountJourney(props: Props) {
  const { journey, currency, cartStore } = props;
  const { t } = useTranslation();
  const styles = useStyles();
  const { typography } = useTheme().color;
  // Both belong to the journey that was passed in, even when the block stands for the whole cart.
  const { bookingInfos, passengerPriceDetailModels } = journey;
  // Used for fares and extras; the discount below builds its own text because it needs a minus
  // sign.
  const amount = (value: number) => ` ${moneyText(value)} ${currency}`;
  // One fare for both ways is one block, and the seats of the way back are bought on the second journey.
  const journeys = cartStore.isSplitFlight ? cartStore.cartModels : [journey];
  // One flat list over journeys and travellers. Equal extras are kept, since the length of the
  // list becomes the count on the row.
  const extras = journeys
    .flatMap((each) => each.bookingInfos)
    .flatMap(({ purchasedSSRs }) => purchasedSSRs.map(({ structure }) => structure));
  // The sum runs over the travellers of this journey: two with 100 off each give 200, and the row
  // reads "-200" and the currency. At zero the row is left out.
  const discount = sumOf(bookingInfos, (info) => info.totalDiscount);
  return (
    <View style={styles.block}>
      <FlightInformationBannerOutline data={journeys.map(journeyRow)} style={styles.banner} />
      {passengerPriceDetailModels
        .filter(({ numberOfUnit }) => numberOfUnit > 0)
        .map(({ passengerType, numberOfUnit, totalFullFarePrice }) => (
          <AmountRow
            key={passengerType}
            title={`${numberOfUnit} x`}
            subTitle={` ${PassengerUtil.getPassengerTypeText(passengerType).title}`}
            value={amount(totalFullFarePrice)}
          />
        ))}
      {categories.map((category) => {
        // One row stands for a whole category. Bags of 600 and 700 give "2 x" and 1,300, with the
        // text taken from the first bag. An extra whose category is missing from the categories
        // list gets no row.
        const bought = extras.filter((extra) => extra.category === category);
        // Undefined when nothing of the category was bought, and then the map yields undefined,
        // which React does not draw.
        const [first] = bought;
        return (
          first && (
            <AmountRow
              key={category}
              title={`${bought.length} x`}
              subTitle={` ${AddonUtil.renderShortPurchasedSSR(first)}`}
              value={amount(sumOf(bought, ({ price }) => price))}
            />
          )
        );
      })}
      {discount > 0 && (
        <View style={styles.discount}>
          <AmountRow
            subTitle={t('flight.discount')}
            value={`-${moneyText(discount)} ${currency}`}
            color={typography.textError}
          />
        </View>
      )}
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  block: { gap: 8 },
  banner: { backgroundColor: background.whiteOverlay },
  discount: { padding: 8, borderRadius: 8, backgroundColor: background.whiteOverlay },
}));
