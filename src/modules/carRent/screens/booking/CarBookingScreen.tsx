/*
 * Collects the contact person and the driver before the booking goes on. The people live in the
 * contact store: a field here opens the contact form for one of them, and the observer shows the
 * name once the store has it. The store also decides when the footer's button is enabled. Guests
 * are offered a sign-in that names this screen as the place to return to.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { DetailGuideCard } from '@/common/components/UI/DetailGuideCard';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { signInAndReturn } from '@/modules/checkout/managers/signInAndReturn';
import { SelectionSummary } from '../../components/booking/SelectionSummary';
import { CarPage } from '../../components/CarPage';
import { CarPriceBar } from '../../components/price/CarPriceBar';
import { useCarAlone } from '../../components/price/useCarAlone';
import type { CarPersonType } from '../../models/booking/CarPerson';
import { Car, type CarScreenProps } from '../../routes';

/** The first step of a booking: whom to reach, and who drives. */
export const CarBookingScreen = observer(function CarBookingScreen({ navigation }: CarScreenProps<'CarBooking'>) {
  const { CarRootStore, AuthStore } = useStores();
  const { CarContactUIStore: people, CarSelectedUIStore } = CarRootStore;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  useCarAlone();
  // Clears the people when the screen is closed, not when the contact form opens on top of it,
  // since the stack keeps this screen mounted beneath.
  useEffect(() => () => people.clearContactUser(), [people]);

  // Both fields differ only in type and texts. The type picks the person from the store and
  // travels with the title to the form, so that it edits the same one.
  const field = (type: CarPersonType, title: string, placeholder: string) => {
    const person = people.getContact(type);
    return (
      <SelectInput
        type="medium"
        title={title}
        useAsterisk
        iconLeft={ImageManager.v2.icon20.User_Fill_20px}
        iconLeftColor={person ? icon.fillPrimary : icon.fillEmpty}
        value={person ? `${person.title} ${person.firstName} ${person.familyName}` : undefined}
        placeholder={placeholder}
        onPress={() => navigation.navigate(Car.CarContact, { title, type })}
      />
    );
  };
  // The add-on step is skipped when the order offers neither coverages nor equipment, and also
  // when no order is there.
  const next = () => navigation.navigate(CarSelectedUIStore.dataSelected?.hasOptionals ? Car.CarAddOn : Car.CarComfirm);

  return (
    <CarPage step={0} footer={<CarPriceBar disabled={people.disableContinue} onSubmit={next} />}>
      <SelectionSummary label="car.rental.Bookingheader.mybooking" />
      {!AuthStore.isAuthenticated && <DetailGuideCard onPress={() => signInAndReturn(Car.CarBooking)} />}
      {field('contactor', t('car.rental.Contact'), t('hotel.booking.contact'))}
      {field('diver', t('car.rental.Driver.title'), t('car.rental.Driver'))}
    </CarPage>
  );
});
