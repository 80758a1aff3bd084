/*
 * Shows the passengers of the insurance step and keeps them open until the picks are bought or the
 * screen is left. A tab opens a passenger's form by uuid alone, which finds the form in the
 * store's `insuredDetail`. Done submits the store, and goes back only if that succeeded and the
 * screen still has focus.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { OneAtATime } from '@/core/state/OneAtATime';
import { KindFrame } from '../../components/KindFrame';
import { useAddons } from '../../components/useAddons';
import { useGuardedBack } from '../../components/useGuardedBack';
import { InsuranceTab } from '../components/InsuranceTab';
import { InsuranceAddonEnums, type InsuranceScreenProps } from '../routes';

/** Chooses who is insured. Unlike other kinds it stays until its picks are bought, and drops those that were not. */
export const InsuranceAddon = observer(function InsuranceAddon({ navigation }: InsuranceScreenProps<'Passenger'>) {
  const store = useAddons().addonItemUIStore.INSURANCE;
  const [buying] = useState(() => new OneAtATime());
  useGuardedBack(navigation, 'INSURANCE');
  // The cleanup runs on unmount, or for the old store when it is replaced. The forms are left
  // before the store closes, so a save still out picks nothing afterwards.
  useEffect(
    () => () => {
      for (const form of store?.insuredDetail.values() ?? []) form.leave();
      void store?.onCloseSSR();
    },
    [store],
  );
  if (!store) return null;

  const buy = () =>
    buying.run(async () => {
      if (!navigation.isFocused()) return; // it is sliding away already
      if ((await store.onSubmit()) && navigation.isFocused()) navigation.goBack();
    });
  const openForm = (uuid: string) =>
    navigation.navigate(InsuranceAddonEnums.InsuranceBookingInfo, { passenger_id: uuid });
  return (
    <KindFrame
      kind="INSURANCE"
      withAirlineIcon
      disabled={!store.consentUseAndCollectionPersonalInfo || buying.isRunning}
      onDone={buy}
      renderTab={(tab) => <InsuranceTab store={store} tab={tab} onOpenForm={openForm} />}
    />
  );
});
