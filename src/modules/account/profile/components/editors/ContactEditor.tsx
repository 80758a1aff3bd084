/*
 * Edits a person's phone numbers and email for either the user's own profile or a family member,
 * as whose decides. The form from usePerson holds the state: useFilled is given the steps that
 * load the stored contacts, the inputs read from the form and write each change straight back, and
 * submit.contact saves. Nothing is drawn until the fill is reported done. A phone's country code
 * is chosen on another screen, which is handed the form and the name of the field to change.
 */
import { observer } from 'mobx-react-lite';
import type { InputTextMode } from '@/common/components/Base/inputs/InputTextModeEnum';
import { PhoneInput } from '@/common/components/Base/inputs/PhoneInput';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { MainStack } from '@/core/navigation/MainStack';
import { EditorPage } from '../../../components/EditorPage';
import { useFilled } from '../../../components/useFilled';
import { isVisible } from '../../models/FieldRow';
import type { Whose } from '../../models/Whose';
import { usePerson } from '../usePerson';
import { type FieldLabels, fieldTexts } from './fieldTexts';

/**
 * Each name serves as a key of the form, a key of the label table and the valueName sent to the
 * country code screen, so a rename has to reach all of these.
 */
type PhoneName = 'mobileNumber' | 'homeNumberEmergency' | 'mobileNumberEmergency';

/**
 * Both levels of keys are enforced by the type, so a new phone name needs texts for profile and
 * family alike. Each entry is in the order title, placeholder, error, as fieldTexts unpacks it by
 * position.
 */
const labels: Record<Whose, Record<PhoneName | 'email', FieldLabels>> = {
  profile: {
    mobileNumber: [
      'account.profile.title.mobile.number',
      'account.profile.placeholder.mobile.number',
      'ACCOUNT.PROFILE.ERROR..MOBILE.NUMBER',
    ],
    homeNumberEmergency: [
      'account.profile.title.emergency.home.number',
      'account.profile.placeholder.emergency.home.number',
      'ACCOUNT.PROFILE.ERROR.EMERGENCY.HOME.NUMBER',
    ],
    mobileNumberEmergency: [
      'ACCOUNT.PROFILE.TITLE.EMERGENCY.MOBILE.NUMBER',
      'ACCOUNT.PROFILE.PLACEHOLDER.EMERGENCY.MOBILE.NUMBER',
      'ACCOUNT.PROFILE.ERROR.EMERGENCY.MOBILE.NUMBER',
    ],
    email: ['ACCOUNT.PROFILE.TITLE.EMAIL', 'ACCOUNT.PROFILE.PLACEHOLDER.EMAIL', 'ACCOUNT.PROFILE.ERROR.EMAIL'],
  },
  family: {
    mobileNumber: [
      'ACCOUNT.FAMILY.TITLE.MOBILE.NUMBER',
      'ACCOUNT.FAMILY.PLACEHOLDER.MOBILE.NUMBER',
      'ACCOUNT.FAMILY.ERROR..MOBILE.NUMBER',
    ],
    homeNumberEmergency: [
      'ACCOUNT.FAMILY.TITLE.EMERGENCY.HOME.NUMBER',
      'ACCOUNT.FAMILY.PLACEHOLDER.EMERGENCY.HOME.NUMBER',
      'ACCOUNT.FAMILY.ERROR.EMERGENCY.HOME.NUMBER',
    ],
    mobileNumberEmergency: [
      'ACCOUNT.FAMILY.TITLE.EMERGENCY.MOBILE.NUMBER',
      'ACCOUNT.FAMILY.PLACEHOLDER.EMERGENCY.MOBILE.NUMBER',
      'ACCOUNT.FAMILY.ERROR.EMERGENCY.MOBILE.NUMBER',
    ],
    email: ['ACCOUNT.FAMILY.TITLE.EMAIL', 'ACCOUNT.FAMILY.PLACEHOLDER.EMAIL', 'ACCOUNT.FAMILY.ERROR.EMAIL'],
  },
};

/** A row that is switched off is still filled, and saved as it was. */
export const ContactEditor = observer(function ContactEditor({ whose }: { whose: Whose }) {
  const { form, navigation, submit } = usePerson(whose);
  // The phone state is cleared before the stored contact is set; in the opposite order the
  // clearing would come last.
  const isFilled = useFilled(() => {
    form.clearStorePhone();
    form.setStoreContact();
  });
  // This return has to stay below the hooks, since React needs the same hooks to run on every
  // render.
  if (!isFilled) return null;

  // A plain function called during render, not a component, so its reads of form[name] belong to
  // this observer and a new digit or country code redraws the editor.
  const phoneField = (name: PhoneName, mode: InputTextMode) => {
    const { phoneCode, value } = form[name];
    // Without a code the button shows just "+", and the screen gets an empty selection; with '66'
    // they are "+66" and '66'.
    const code = phoneCode.code ?? '';
    return (
      <PhoneInput
        {...fieldTexts(labels[whose][name])}
        mode={mode}
        phoneISO={phoneCode.country.code}
        buttonImage={phoneCode.country.flagIconUrl}
        buttonText={`+${code}`}
        onClickButton={() =>
          navigation.navigate(MainStack.SelectCountryPhoneCodeScreen, {
            store: form,
            valueName: name,
            valueSelected: code,
          })
        }
        value={value}
        onChangeText={(digits) => {
          // Written through the form, because the value taken out above is only a string and
          // assigning to it would change nothing.
          form[name].value = digits;
        }}
      />
    );
  };
  return (
    <EditorPage disabled={form.disableContactSave} onSave={submit.contact}>
      {isVisible(`${whose}.contacts.mobile`) && phoneField('mobileNumber', form.checkMobileNumber)}
      {isVisible(`${whose}.contacts.emergency.home`) &&
        phoneField('homeNumberEmergency', form.checkHomeNumberEmergency)}
      {isVisible(`${whose}.contacts.emergency.mobile`) &&
        phoneField('mobileNumberEmergency', form.checkPhoneNumberEmergency)}
      {isVisible(`${whose}.contacts.email`) && (
        <TextInput
          {...fieldTexts(labels[whose].email)}
          editable
          keyboardType="email-address"
          value={form.email}
          mode={form.checkEmailContact}
          onChangeText={(text) => {
            form.email = text.toLowerCase();
          }}
        />
      )}
    </EditorPage>
  );
});
