/*
 * Draws the insurance form of one passenger, whose store is found by the uuid in the route. Until
 * that store is ready a loading view stands in for the fields and the form does not count as
 * complete. After that the plan card and the three groups of fields share the same store, and
 * saving goes to its `submit`, which tells the insurer and picks the plan.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { getNormalNavbar } from '@/common/components/Base/navbar';
import { Title } from '@/common/components/Base/Title';
import { useTranslation } from '@/core/locale/useTranslation';
import { TravellerForm } from '@/modules/checkout/components/form/TravellerForm';
import { useAddons } from '../../components/useAddons';
import { useLookup } from '../../components/useLookup';
import { AddressDetail } from '../components/form/AddressDetail';
import { BeneficiaryDetail } from '../components/form/BeneficiaryDetail';
import { InsuredDetail } from '../components/form/InsuredDetail';
import { PlanCard } from '../components/PlanCard';
import type { InsuranceScreenProps } from '../routes';

/** One passenger's plan, and what the insurer has to know before it can be picked. */
export const InsuranceBookingInfo = observer(function InsuranceBookingInfo({
  navigation,
  route,
}: InsuranceScreenProps<'InsuranceBookingInfo'>) {
  // Without an insurance step or for an unknown passenger this is undefined. The optional chaining
  // below then leaves the loading view in place.
  const store = useAddons().addonItemUIStore.INSURANCE?.insuredDetail.get(route.params.passenger_id);
  const { t } = useTranslation();
  useLookup(store?.lookup, navigation);
  const planName = store?.ssr.structure.name;
  // The plan's name becomes the title before the screen is painted. An empty name leaves the
  // navbar as it was.
  useLayoutEffect(() => {
    if (planName) navigation.setOptions(getNormalNavbar(navigation, undefined, planName));
  }, [navigation, planName]);
  return (
    <TravellerForm
      navigation={navigation}
      isComplete={!!store?.isReady && store.isAllValid}
      isSaving={store?.loading}
      onSave={() => store?.submit()}
    >
      {store?.isReady ? (
        <>
          <PlanCard plan={store.ssr} />
          <Title type="normal" text={t('flight.add.on.information.detail.title')} style={styles.title} />
          <InsuredDetail store={store} />
          <BeneficiaryDetail store={store} />
          <AddressDetail store={store} />
        </>
      ) : (
        <LoadingView type="loading_default" width={300} height={300} style={styles.loading} />
      )}
    </TravellerForm>
  );
});

const styles = StyleSheet.create({ title: { marginTop: 16 }, loading: { alignSelf: 'center' } });
