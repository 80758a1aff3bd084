/*
 * Gathers what a reservation needs besides the counted rooms. The traveller rows are derived from
 * the cart, while the contact, the saved travellers and the special request live in the booking
 * store. The forms for people are opened as further screens; on return this observer draws what
 * they saved. The way to the confirmation appears once there is a contact.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { DetailGuideCard } from '@/common/components/UI/DetailGuideCard';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { Section } from '@/modules/checkout/components/Section';
import { StepFrame } from '@/modules/checkout/components/StepFrame';
import { signInAndReturn } from '@/modules/checkout/managers/signInAndReturn';
import { ChosenTour } from '../../components/booking/ChosenTour';
import { CartPriceBar } from '../../components/booking/cart/CartPriceBar';
import { TextArea } from '../../components/booking/TextArea';
import { TravelerInput } from '../../components/booking/TravelerInput';
import { reservationSteps } from '../../models/booking/TourStep';
import { travelerSlots } from '../../models/booking/travelerSlots';
import { Tour, TourBookingRoute, type TourBookingScreenProps } from '../../routes';

/**
 * Needs nothing from the component, so it is made once. It passes on the name of this route as the
 * place to return to.
 */
const signIn = () => signInAndReturn(TourBookingRoute.Main);

/** The first step of a booking: whom to contact, who travels, and their wishes. */
export const TourBookingMain = observer(function TourBookingMain({
  navigation,
}: TourBookingScreenProps<'TourBookingMain'>) {
  const { TourRootStore, AuthStore } = useStores();
  const { TourCart, TourDetail, TourBookingStore: store } = TourRootStore;
  const { t } = useTranslation();
  // The forms and the confirmation open over this screen and leave it mounted, so their data
  // survives until the booking itself is left. Clearing when the screen merely loses focus would
  // empty the party that the confirmation shows.
  useEffect(() => {
    void store.fetchMasterData();
    return store.clearAll;
  }, [store]);

  // Without a contact this is false and the frame gets no footer, so there is no button to go on
  // with. Missing travellers do not hold it back.
  const bar = store.hasContractInfo && (
    <CartPriceBar description={TourDetail.data?.title ?? ''} onSubmit={() => navigation.navigate(Tour.Confirmation)} />
  );
  // The sign-in card is an offer to guests; nothing else here depends on it. The number of a
  // traveller is their place in the whole list, not within their kind: a child in third place is
  // numbered 3, even as the first child.
  return (
    <StepFrame isUnderHeader steps={reservationSteps} currentStep={0} footer={bar}>
      <ChosenTour openDetail={(params) => navigation.navigate(Tour.DetailReadonly, params)} />
      {!AuthStore.isAuthenticated && <DetailGuideCard onPress={signIn} />}
      <Section required title={t('tour.booking.contract.info.title')}>
        <TravelerInput
          value={store.hasContractInfo ? store.contractInformation.fullName : ''}
          placholder={t('tour.contract.info.title')}
          onPress={() => navigation.navigate(TourBookingRoute.ContractInfo)}
        />
      </Section>
      <Section title={t('tour.booking.traveler.info.title')}>
        {travelerSlots(TourCart.items).map(({ key, label }, place) => {
          // The slot's key joins three things: the row, the saved traveller and the form opened
          // for them. An empty slot yields undefined, and the row falls back on its placeholder.
          const saved = store.travelersInformations.get(key);
          return (
            <TravelerInput
              key={key}
              value={saved && `${saved.firstName} ${saved.lastName}`}
              placholder={`${t(label)} ${place + 1}`}
              onPress={() => navigation.navigate(TourBookingRoute.TravelerDetails, { key })}
            />
          );
        })}
      </Section>
      <TextArea
        title={t('tour.special.request.title')}
        placeholder={t('tour.special.request.title')}
        numberOfLines={6}
        maxLength={256}
        value={store.specialReq}
        onChangeText={store.setSpecialReq}
      />
    </StepFrame>
  );
});
