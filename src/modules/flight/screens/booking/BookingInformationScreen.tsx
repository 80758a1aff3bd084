/*
 * Loads the reservation named in the route and shows it as a page of fields, each of which opens a
 * form of its own. The outer component owns the visit: it starts and ends the store's work, draws
 * the steps and the price bar, and swaps a skeleton for the content once loading is over. Content
 * draws the reservation it is handed and sends the user on to the flight detail, the contact form
 * or a passenger's form. Nothing is edited here: what the forms save shows up because both
 * components observe the stores.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { ContainerShadow } from '@/common/components/Base/layout/ContainerShadow';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Title } from '@/common/components/Base/Title';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DetailGuideCard } from '@/common/components/UI/DetailGuideCard';
import { ProgressSteps } from '@/common/components/UI/ProgressSteps';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { signInAndReturn } from '@/modules/checkout/managers/signInAndReturn';
import { BookingPriceBar } from '../../components/booking/BookingPriceBar';
import { BookingSkeleton } from '../../components/booking/BookingSkeleton';
import { NameGuideCard } from '../../components/booking/NameGuideCard';
import { FlightDetailList } from '../../components/FlightDetailList';
import { ReservationManager } from '../../managers/ReservationManager';
import { FlightStepsEnum } from '../../models/booking/FlightStepsEnum';
import { PassengerUtil } from '../../models/booking/PassengerUtil';
import type { Reservation } from '../../models/booking/Reservation';
import { Flight, type FlightScreenProps } from '../../routes';

type Props = FlightScreenProps<'BookingInformation'>;

/** The first step of a booking: who travels. Each field opens a form. */
export const BookingInformationScreen = observer(function BookingInformationScreen({ navigation, route }: Props) {
  const { BookingInformationStore: store } = useStores().FlightRootStore;
  const styles = useStyles();
  // While loading is true the skeleton stands in and the price bar is left out. Once it is false,
  // a missing reservation leaves the body empty, and Content is not mounted without one.
  const { reservation, loading } = store;
  // biome-ignore lint/correctness/useExhaustiveDependencies: who signs in on the way comes back without parameters
  useEffect(() => {
    const { reservationId } = route.params ?? {};
    // A visit without an id goes back at once. It never reaches init and registers no cleanup, so
    // leave() is not called for a reservation that was never asked for.
    if (!reservationId) return navigation.goBack();
    // The promise is not awaited, since an effect has to hand back its cleanup synchronously. The
    // store's loading flag tells the render how far the request is.
    void store.init(reservationId);
    return () => store.leave();
  }, [store]);

  // An empty list hides the progress bar. Otherwise the bar gets the position of the BOOKING step
  // in this list, not a fixed number, because the steps are worked out from the reservation.
  const steps = ReservationManager.getProgressSteps(reservation);
  const { disabled, onPress } = store.UIStore.submitButtonProps;
  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      {steps.length > 0 && (
        <ProgressSteps steps={steps} currentStep={steps.findIndex(({ type }) => type === FlightStepsEnum.BOOKING)} />
      )}
      <ContainerShadow style={fixed.sheet}>
        <ScrollViewWapper showsVerticalScrollIndicator={false}>
          <MainLayout style={fixed.body}>
            {loading ? (
              <BookingSkeleton />
            ) : (
              reservation && <Content navigation={navigation} reservation={reservation} />
            )}
          </MainLayout>
        </ScrollViewWapper>
      </ContainerShadow>
      {!loading && <BookingPriceBar disabled={disabled} onSubmit={onPress} />}
    </SafeAreaWrapper>
  );
});

/**
 * Takes a reservation that is surely there, since the parent checks it first. The numbers in the
 * passenger placeholders run through the whole list and not per type: the third traveller gets 3
 * even as the first of that type.
 */
const Content = observer(function Content({
  navigation,
  reservation,
}: Pick<Props, 'navigation'> & { reservation: Reservation }) {
  const { AuthStore, FlightRootStore } = useStores();
  const { BookingInformationStore, FlightDetailUIStore } = FlightRootStore;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const { User_Fill_20px } = ImageManager.v2.icon20;
  // A missing second leg is dropped here, so the number in the title is that of the real legs: (1)
  // for one way, (2) with a return.
  const legs = [reservation.legOneJourneySearchResult, reservation.legTwoJourneySearchResult].filter(Boolean);

  // Just the route name is handed over, without a reservation id. This is why the loading effect
  // above must not run again when the parameters change.
  const signIn = () => signInAndReturn(Flight.BookingInformation);
  return (
    <View style={fixed.content}>
      <View>
        <SVGBase xml={ImageManager.commons.flight_aircraft_bg} style={fixed.aircraft} />
        <Title text={`${t('flight.steps.my.booking')} (${legs.length})`} />
        <FlightDetailList
          reservation={reservation}
          onPress={(offer, leg, journeyIndex) => {
            // The offer has to be in the store before the screen opens, because the route carries
            // nothing but the leg. The reservation and journeyIndex tell which booked journey the
            // offer belongs to.
            FlightDetailUIStore.showOffer(offer, { reservation, journeyIndex });
            navigation.navigate(Flight.FlightDetail, { leg });
          }}
        />
      </View>
      {!AuthStore.isAuthenticated && <DetailGuideCard onPress={signIn} />}
      <NameGuideCard />
      <View style={fixed.fields}>
        <Title text={t('flight.my.booking.contact.detail.title')} useAsterisk />
        <SelectInput
          type="medium"
          iconLeft={User_Fill_20px}
          iconLeftColor={reservation.contactInfo?.fullname ? icon.fillPrimary : icon.fillEmpty}
          value={reservation.contactInfo?.fullname}
          placeholder={t('flight.my.booking.contact.detail.pleaceholder')}
          onPress={() => navigation.navigate(Flight.ContactDetail, { reservation })}
        />
      </View>
      <View style={fixed.fields}>
        <Title text={t('flight.my.booking.passenger.detail.title')} useAsterisk />
        {reservation.passengers.map(({ uuid, type, fullname }, passengerIndex) => (
          <SelectInput
            key={uuid}
            type="medium"
            iconLeft={User_Fill_20px}
            iconLeftColor={fullname ? icon.fillPrimary : icon.fillEmpty}
            value={fullname}
            placeholder={`${PassengerUtil.getPassengerTypeText(type).title} ${passengerIndex + 1}`}
            onPress={() => {
              // The index goes into the store as well as into the route, and before the
              // navigation, so that both name the same passenger when the form opens.
              BookingInformationStore.PassengerDetailUIStore.activeIndex = passengerIndex;
              navigation.navigate(Flight.PassengerDetail, { passengerIndex, reservation });
            }}
          />
        ))}
      </View>
    </View>
  );
});

/**
 * The sheet has no top padding of its own. The 24 points lie inside the scroll view and move away
 * with the content. The aircraft is positioned absolutely, so it takes no room and the title is
 * drawn over it.
 */
const fixed = StyleSheet.create({
  sheet: { paddingTop: 0, overflow: 'hidden' },
  body: { paddingTop: 24 },
  content: { gap: 24 },
  aircraft: { position: 'absolute', right: 0, top: -18 },
  fields: { gap: 12 },
});
const useStyles = themedStyles(({ background }) => ({ screen: { flex: 1, backgroundColor: background.white } }));
