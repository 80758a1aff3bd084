/*
 * Shows one person of a booking on the shared contact card, with the phone number made readable.
 * The person comes from the caller or, failing that, from the contact store, which the observer
 * follows.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatPhone } from '@/common/components/Base/inputs/phoneFormat';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { ContactCard } from '@/modules/checkout/components/ContactCard';
import type { CarPerson, CarPersonType } from '../models/booking/CarPerson';

type Props = {
  type: CarPersonType;
  /** The person of the open checkout when absent. */
  userContact?: CarPerson;
  cancel?: boolean;
};

function phoneText({ value, phoneCode: { code = '' } }: CarPerson['mobileNumber']): string {
  // Several countries can share a code, and the first match decides the region. An unknown code
  // leaves the region undefined.
  const region = CountryPhoneCodeManager.countryPhoneCodes.find((known) => known.code === code)?.country.code;
  // An empty number stays empty, so no lone "(+code)" is shown.
  return value && `(+${code}) ${formatPhone(value, region)}`;
}

/** The contact person or the driver. */
export const CarContactCard = observer(function CarContactCard({ type, userContact, cancel }: Props) {
  const { CarContactUIStore } = useStores().CarRootStore;
  const { t } = useTranslation();
  const person = userContact ?? CarContactUIStore.getContact(type);
  // Nobody has been entered for this role yet, so no empty card appears.
  if (!person) return null;
  return (
    <View style={styles.card}>
      <ContactCard
        name={`${person.firstName} ${person.familyName}`}
        email={person.email}
        phone={phoneText(person.mobileNumber)}
        tag={t(type === 'contactor' ? 'car.rental.Contact' : 'car.rental.Driver')}
        isGrey={cancel}
      />
    </View>
  );
});

const styles = StyleSheet.create({ card: { marginTop: 12 } });
