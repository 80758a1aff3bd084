import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { InputTextModeEnum } from '@/common/components/Base/inputs/InputTextModeEnum';
import { PhoneInput } from '@/common/components/Base/inputs/PhoneInput';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { chooseFrom } from '../../components/travellers/chooseFrom';
import { FormPlace } from '../../components/travellers/FormPlace';
import { LatinField } from '../../components/travellers/LatinField';
import { PersonForm } from '../../components/travellers/PersonForm';
import type { FlightScreenProps } from '../../routes';
import { fieldMode } from '../../stores/booking/formField';

/** Whom the airline writes to and calls. */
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
    return () => store.clearFields();
  }, [store]);

  const { fieldMetadata: fields, phoneNumberMetadata: phone, phoneNumber, forceValidated: isTried } = store;
  const phoneMode = fieldMode(phone, store.validatePhoneNumber, isTried);
  return (
    <PersonForm store={store} navigation={navigation} heading={t('flight.contact.detail.title')}>
      <FormPlace isWrong={phoneMode === InputTextModeEnum.ERROR}>
        <PhoneInput
          title={phone.title}
          placeholder={phone.placeholder}
          useAsterisk={phone.required}
          value={phoneNumber.value}
          onChangeText={(digits) => store.setPhoneNumber(digits)}
          phoneISO={phoneNumber.phoneCode?.country.code}
          buttonText={`+${phoneNumber.phoneCode?.code ?? ''}`}
          buttonImage={phoneNumber.phoneCode?.country.flagIconUrl}
          onClickButton={() =>
            chooseFrom(
              'flight.nav.title.select.phone.code',
              CountryPhoneCodeManager.countryPhoneCodes,
              ({ code, country }) => ({
                valueCode: country.code,
                valueTitle: `${country.name ?? ''}  (+${code ?? ''})`,
                valueIcon: country.flagIconUrl,
              }),
              phoneNumber.phoneCode,
              (phoneCode) => phoneCode && store.setPhoneCode(phoneCode),
            )
          }
          mode={phoneMode}
          errorMessage={phone.errorMessage}
        />
      </FormPlace>
      <LatinField
        field={fields.email}
        isValid={store.validateEmail}
        isTried={isTried}
        useUpperCase={false}
        keyboardType="email-address"
        autoFill="email"
        onChangeText={(text) => {
          store.email = text;
        }}
      />
    </PersonForm>
  );
});
