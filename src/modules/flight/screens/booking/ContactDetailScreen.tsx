/*
 * Fills the contact form from the reservation in the route and empties it again on leaving. The
 * shared FlightPersonForm receives the store and the navigation, while this screen adds the phone
 * and e-mail fields. Each keystroke goes straight into the store, which also supplies the metadata
 * the fields are drawn from. An empty choice of phone code is ignored, so the code set before
 * stays.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { EmailField } from '@/modules/checkout/components/form/EmailField';
import { PhoneField } from '@/modules/checkout/components/form/PhoneField';
import { FlightPersonForm } from '../../components/booking/FlightPersonForm';
import type { FlightScreenProps } from '../../routes';

/** The person whom the airline writes to and calls. */
export const ContactDetailScreen = observer(function ContactDetailScreen({
  navigation,
  route,
}: FlightScreenProps<'ContactDetail'>) {
  const { ContactInformationStore: store } = useStores().FlightRootStore.BookingInformationStore;
  const { t } = useTranslation();
  const { reservation } = route.params;
  // biome-ignore lint/correctness/useExhaustiveDependencies: later reservations reach the form by themselves
  useEffect(() => {
    store.initContact(reservation);
    // The store outlives the screen, so the cleanup keeps one visit's input from lingering there.
    return () => store.clearFields();
  }, [store]);

  return (
    <FlightPersonForm store={store} navigation={navigation} heading={t('flight.contact.detail.title')}>
      <PhoneField
        field={store.phoneNumberMetadata}
        phone={store.phoneNumber}
        onChangeNumber={(digits) => store.setPhoneNumber(digits)}
        onChangeCode={(phoneCode) => phoneCode && store.setPhoneCode(phoneCode)}
      />
      <EmailField
        field={store.fieldMetadata.email}
        isValid={store.validateEmail}
        onChangeText={(text) => {
          store.email = text;
        }}
      />
    </FlightPersonForm>
  );
});
