/*
 * Shows the contact form of a reservation and hands all input to the shared contact store. On
 * opening, the store is filled from the reservation in the route's parameters; each field then
 * writes its change to the store and reads value and validity back from it. Saving calls the
 * store's submit and leaves the screen only when that succeeds. On closing, the store's fields are
 * cleared, because the store hangs off the root store and not off this screen.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { CheckBox } from '@/common/components/Base/CheckBox';
import { InputTextModeEnum } from '@/common/components/Base/InputTextModeEnum';
import { PhoneInput } from '@/common/components/Base/PhoneInput';
import { Title } from '@/common/components/Base/Title';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { chooseFrom } from '../components/travellers/chooseFrom';
import { FormPlace } from '../components/travellers/FormPlace';
import { LatinField } from '../components/travellers/LatinField';
import { ProfileRow } from '../components/travellers/ProfileRow';
import { TitleChoice } from '../components/travellers/TitleChoice';
import { TravellerForm } from '../components/travellers/TravellerForm';
import type { FlightScreenProps } from '../routes';
import { fieldMode } from '../stores/formField';

/** Whom the airline writes to and calls. */
export const ContactDetailScreen = observer(function ContactDetailScreen({
  navigation,
  route,
}: FlightScreenProps<'ContactDetail'>) {
  const { AuthStore, FlightRootStore } = useStores();
  const { ContactInformationStore: store } = FlightRootStore.BookingInformationStore;
  const { t } = useTranslation();
  const { reservation } = route.params;
  // biome-ignore lint/correctness/useExhaustiveDependencies: later reservations reach the form by themselves
  useEffect(() => {
    // Runs on opening and again only if the store itself is replaced. A new reservation object in
    // the parameters does not start it again, so this effect does not overwrite what has been
    // typed.
    store.initContact(reservation);
    // Without this, the next opening would find the former input still in the store until it is
    // filled anew.
    return () => store.clearFields();
  }, [store]);

  // Read while rendering inside `observer`, so that changes to the store's observable values draw
  // the form again.
  const { fieldMetadata: fields, phoneNumberMetadata: phone, phoneNumber, forceValidated: isTried } = store;
  // Worked out once for both the surrounding place and the phone input, so the two agree on
  // whether the number is in error.
  const phoneMode = fieldMode(phone, store.validatePhoneNumber, isTried);
  const save = async () => {
    const isSaved = await store.submit();
    // The user may leave while the submit is awaited; a late success then must not navigate once
    // more.
    if (isSaved && navigation.isFocused()) navigation.goBack();
    return isSaved;
  };
  return (
    <TravellerForm isReady={store.isReady} isComplete={store.isAllValid} isSaving={store.loading} onSave={save}>
      <ProfileRow store={store} />
      <FormPlace isWrong={isTried && store.selectedTitleIndex < 0}>
        <Title type="normal" text={t('flight.contact.detail.title')} />
        <TitleChoice
          titles={store.titleList}
          selectedIndex={store.selectedTitleIndex}
          onSelect={(index) => {
            // The position in `titleList`; a value below 0 stands for no choice, which counts as
            // wrong once saving was tried.
            store.selectedTitleIndex = index;
          }}
          isMissing={isTried && store.selectedTitleIndex < 0}
        />
      </FormPlace>
      <LatinField
        field={fields.firstname}
        isValid={store.validateFirstName}
        isTried={isTried}
        autoFill="given-name"
        onChangeText={(text) => {
          store.firstname = text;
        }}
      />
      <LatinField
        field={fields.lastname}
        isValid={store.validateLastName}
        isTried={isTried}
        autoFill="family-name"
        onChangeText={(text) => {
          store.lastname = text;
        }}
      />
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
      {AuthStore.isAuthenticated && (
        <CheckBox
          text={t('flight.add.to.family.member')}
          value={store.addToFamily}
          onPress={() => {
            // The box is drawn only for a signed-in user, but the flag lives in the store with the
            // other fields.
            store.addToFamily = !store.addToFamily;
          }}
        />
      )}
    </TravellerForm>
  );
});
