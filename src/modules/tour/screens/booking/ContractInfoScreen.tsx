/*
 * Edits the contact person of a booking in a form object that the booking store owns. Opening the
 * screen starts the form, typing goes through the form's handlers, and the fields are drawn again
 * from its metadata. Saving calls its submit, and leaving or changing the form calls its
 * clearField. The screen keeps no state of its own.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { EmailField } from '@/modules/checkout/components/form/EmailField';
import { LatinField } from '@/modules/checkout/components/form/LatinField';
import { PhoneField } from '@/modules/checkout/components/form/PhoneField';
import { TourPersonForm } from '../../components/booking/TourPersonForm';
import type { TourBookingScreenProps } from '../../routes';

/** The person whom the operator contacts. Names may be Thai. */
export const ContractInfoScreen = observer(function ContractInfoScreen({
  navigation,
}: TourBookingScreenProps<'TourBookingContractInfomation'>) {
  // The same object from which the booking's main screen takes the full name, so a change to its
  // fields has to suit both screens.
  const form = useStores().TourRootStore.TourBookingStore.contractInformation;
  const { t } = useTranslation();
  // The form outlives the screen, so it is started at each opening and cleared at each closing.
  // Init is not waited for: the fields are drawn at once and follow when the form changes.
  useLayoutEffect(() => {
    void form.init();
    // React calls this without a receiver, so clearField must not depend on being called as a
    // method. The same holds for the change handlers passed below.
    return form.clearField;
  }, [form]);
  const { firstName, lastName, email, lineID } = form.fieldMetadata;
  // Both name fields ask for the default keyboard, since names need not be in Latin letters here.
  // The lineID field turns upper case off, so that its text stays as typed.
  return (
    <TourPersonForm
      navigation={navigation}
      form={form}
      heading={t('tour.booking.contract.info.title')}
      isComplete={form.isValidateAll}
      onSave={() => void form.submit()}
    >
      <LatinField
        field={firstName}
        keyboardType="default"
        autoFill="given-name"
        onChangeText={form.onFirstNameChange}
      />
      <LatinField field={lastName} keyboardType="default" autoFill="family-name" onChangeText={form.onLastNameChange} />
      <PhoneField
        field={form.phoneNumbersField}
        phone={form.phoneNumber}
        onChangeNumber={form.onNumbersChange}
        onChangeCode={form.onPhoneCodeChange}
      />
      <EmailField field={email} onChangeText={form.onEmailChange} />
      <LatinField field={lineID} useUpperCase={false} onChangeText={form.onLineIDChange} />
    </TourPersonForm>
  );
});
