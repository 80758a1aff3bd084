/*
 * Shows one flight offer in four tabs above a price bar. The offer comes through the shared
 * FlightDetailUIStore and not through the route: the caller puts it there, the screen remembers it
 * on its first render, puts it back when it comes to the front again, and clears the store when it
 * unmounts. The tabs get the navigation props together with the stores.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { NewTabView } from '@/common/components/Base/tabs/NewTabView';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useBackInFront } from '@/common/functions/hook/useBackInFront';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { ChangeableTab } from '../../components/detail/ChangeableTab';
import type { DetailScreenProps } from '../../components/detail/DetailPage';
import { DetailPriceBar } from '../../components/detail/DetailPriceBar';
import { FareDetailTab } from '../../components/detail/FareDetailTab';
import { RefundableTab } from '../../components/detail/RefundableTab';
import { TripDetailTab } from '../../components/detail/TripDetailTab';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';

/** Everything about one offer. Who opens it hands the offer to `showOffer` of `FlightDetailUIStore` first. */
export function FlightDetailScreen(props: DetailScreenProps) {
  const { navigation, route } = props;
  // Fixed for the life of the screen. A route without a leg counts as the departure.
  const [leg] = useState(route.params?.leg ?? JourneyDirectionEnum.DEPARTURE);
  const stores = useStores();
  const { FlightDetailUIStore: detail } = stores.FlightRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // Held in state so that a later showOffer for another detail screen can't replace it. It is
  // spread as the arguments of showOffer, and if nothing was shown on the first render, nothing is
  // put back.
  const [own] = useState(detail.shown);
  useEffect(() => () => detail.clear(), [detail]);
  // All details share the store: one that lay above this one has shown another offer.
  useBackInFront(() => own && detail.showOffer(...own));
  const page = { ...props, stores };
  return (
    <View style={styles.screen}>
      <NewTabView tabbarWidth={110}>
        <TripDetailTab key="flight" {...page} tabtitle={t('flight.detail.tab.flight')} />
        <FareDetailTab key="fare" {...page} tabtitle={t('flight.detail.tab.fare.detail')} />
        <RefundableTab key="refund" {...page} tabtitle={t('flight.detail.tab.refund')} />
        <ChangeableTab key="reschedule" {...page} tabtitle={t('flight.detail.tab.reschedule')} />
      </NewTabView>
      <DetailPriceBar navigation={navigation} leg={leg} />
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({ screen: { flex: 1, backgroundColor: background.white } }));
