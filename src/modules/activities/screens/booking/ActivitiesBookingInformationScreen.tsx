/*
 * Collects the contact and the visitors of a booking and leads on to its confirmation. The party
 * comes from `useOwnBooking`, and the rows for contact and visitors open the screens that fill it.
 * Continuing asks the booking store for an order reference, which the confirmation needs as its
 * parameter.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { DetailGuideCard } from '@/common/components/UI/DetailGuideCard';
import { useStores } from '@/common/functions/hook/useStores';
import { MainStack } from '@/core/navigation/MainStack';
import { signInAndReturn } from '@/modules/checkout/managers/signInAndReturn';
import { ActivitiesBookingRoutes, type BookingScreenProps } from '../../bookingRoutes';
import { InformationView } from '../../components/booking/information/InformationView';
import { useOwnBooking } from '../../components/booking/useOwnBooking';
import { activitiesLabels } from '../../models/booking/BookingLabels';
import { slotNames } from '../../models/booking/slotNames';
import { Activities } from '../../routes';

const signIn = () => signInAndReturn(MainStack.ActivitiesStack);

/** The first step of booking one package: who is coming. */
export const ActivitiesBookingInformationScreen = observer(function ActivitiesBookingInformationScreen({
  navigation,
}: BookingScreenProps<'ActivitiesBookingMain'>) {
  const { ActivitiesRootStore, AuthStore } = useStores();
  const { bookingStore } = ActivitiesRootStore;
  const party = useOwnBooking();
  // The cleanup runs when this screen is removed, not when another one covers it, so the party
  // outlasts the visits to the forms. It names its own party, because the store may have opened
  // another booking since.
  useEffect(() => () => bookingStore.clearAll(party), [bookingStore, party]);

  const onContinue = async () => {
    const order_ref = await bookingStore.getOrderRef();
    // The reference takes time to arrive. If the user has left this screen by then, or no
    // reference came, nothing is opened.
    if (order_ref && navigation.isFocused()) navigation.navigate(Activities.Confirmation, { order_ref });
  };
  return (
    <InformationView
      party={party}
      labels={activitiesLabels}
      slotNames={slotNames}
      banner={!AuthStore.isAuthenticated && <DetailGuideCard onPress={signIn} />}
      onContact={() => navigation.navigate(ActivitiesBookingRoutes.ContractDetail)}
      onVisitor={(_item, position) => navigation.navigate(ActivitiesBookingRoutes.VisitorDetail, { position })}
      onContinue={onContinue}
    />
  );
});
