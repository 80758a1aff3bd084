import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { moneyText } from '@/core/locale/moneyText';
import { useTranslation } from '@/core/locale/useTranslation';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import type { FlightCartModel } from '../../models/booking/FlightCartModel';
import type { CartStore } from '../../stores/booking/CartStore';
import { FlightSummaryJourney } from './FlightSummaryJourney';

type Props = { cartModels: readonly FlightCartModel[]; currency: string; cartStore: CartStore };

/** The journeys of the cart, and what coupons and points take off. */
export const FlightSummaryJourneyList = observer(function FlightSummaryJourneyList(props: Props) {
  const { cartModels, currency, cartStore } = props;
  const { isSplitFlight, coupon, kudoraPoint } = cartStore;
  const { t } = useTranslation();
  const styles = useStyles();
  const { typography } = useTheme().color;
  const reductions = [
    { ...coupon, label: t('flight.coupon.use.text', { value: [coupon.code].flat().join(', ') }) },
    { ...kudoraPoint, label: t('flight.kudora.use.text', { value: moneyText(kudoraPoint.pointToUse) }) },
  ];
  return (
    <View style={styles.list}>
      {cartModels.slice(0, isSplitFlight ? 1 : undefined).map((journey) => (
        <FlightSummaryJourney key={journey.journeyIndex} {...props} journey={journey} />
      ))}
      {reductions
        .filter(({ discount, using }) => discount > 0 && using)
        .map(({ label, discount }) => (
          <View key={label} style={styles.reduction}>
            <AmountRow subTitle={label} value={`-${moneyText(discount)} ${currency}`} color={typography.textError} />
          </View>
        ))}
    </View>
  );
});

const useStyles = themedStyles(({ background }) => ({
  list: { gap: 12 },
  reduction: { padding: 8, borderRadius: 8, backgroundColor: background.whiteOverlay },
}));
