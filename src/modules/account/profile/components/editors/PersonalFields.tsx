/*
 * Draws the inputs for a person's title, names, birthdate, nationality and ID number, without a
 * page or a save button, so that an enclosing editor supplies both. Values live in the form's
 * personalInformaion, which the inputs read and change directly. The caller has to fill the form
 * beforehand, as no loading happens here. Each field has its own visibility switch, and the type
 * of the form decides which name checks apply.
 */
import { observer } from 'mobx-react-lite';
import { DatePicker } from '@/common/components/Base/inputs/DatePicker';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { TextInput, type TextInputProps } from '@/common/components/Base/inputs/TextInput';
import { MainStack } from '@/core/navigation/MainStack';
import { isVisible } from '../../models/FieldRow';
import type { Whose } from '../../models/Whose';
import { ProfileUIStore } from '../../stores/ProfileUIStore';
import { TitleField } from '../sheets/TitleField';
import { usePerson } from '../usePerson';
import { fieldTexts } from './fieldTexts';
import { personalLabels } from './personalLabels';

/**
 * With birthdateAfterTitle set, the date stays locked while the title's _id is -1, which stands
 * for no title chosen. Left out, the date can be edited at once.
 */
type Props = { whose: Whose; birthdateAfterTitle?: boolean };

/** The seven fields of a person's own data. */
export const PersonalFields = observer(function PersonalFields({ whose, birthdateAfterTitle }: Props) {
  const { form, navigation } = usePerson(whose);
  const info = form.personalInformaion;
  const labels = personalLabels[whose];
  // Tested on the form's class and not on whose, so that TypeScript also narrows the form and
  // accepts the checks that only one kind of store has.
  const isOwn = form instanceof ProfileUIStore;

  // These props are spread after fieldTexts, so for a new member the store's message replaces the
  // translated one. The user's own form gives only a mode and keeps the text from personalLabels.
  const [firstName, lastName] = isOwn
    ? [{ mode: form.checkFirstName }, { mode: form.checkLastName }]
    : [
        { mode: form.checkFirstNameNewMember, errorMessage: form.renderFirstNameErrorMessage },
        { mode: form.checkLastNameNewMember, errorMessage: form.renderLastNameErrorMessage },
      ];
  // Props common to the three name inputs; the mode is left to each input because every name has
  // its own check.
  const name = (field: 'firstnameEn' | 'midnameEn' | 'lastnameEn'): TextInputProps => ({
    editable: true,
    maxLength: 50,
    autoCapitalize: 'characters',
    useUpperCase: isOwn,
    value: info[field],
    onChangeText: (text) => {
      // Spaces at the ends are dropped on each change while inner ones stay: ' ANN MARIE ' is
      // stored as 'ANN MARIE'.
      info[field] = text.trim();
    },
  });
  // The valueName is a dotted path inside the store, so its spelling has to equal the property
  // name personalInformaion exactly. A nationality without an id is sent as an empty selection.
  const chooseNationality = () =>
    navigation.navigate(MainStack.SelectNationalityScreen, {
      store: form,
      valueName: 'personalInformaion.nationality',
      valueSelected: info.nationality.id ?? '',
    });

  // Besides its switch, the last name has a second condition: the user's own form can hide it
  // through disableLastName, while for family that flag is not consulted.
  return (
    <>
      {isVisible(`${whose}.personal.title`) && (
        <TitleField
          {...fieldTexts(labels.title)}
          useAsterisk
          form={form}
          chosen={info.title}
          onChoose={(title) => {
            info.title = title;
          }}
          mode={form.checkTitleName}
        />
      )}
      {isVisible(`${whose}.personal.first.name`) && (
        <TextInput {...fieldTexts(labels.firstName)} {...name('firstnameEn')} {...firstName} useAsterisk />
      )}
      {isVisible(`${whose}.personal.middle.name`) && (
        <TextInput {...fieldTexts(labels.middleName)} {...name('midnameEn')} mode={form.checkMiddleName} />
      )}
      {isVisible(`${whose}.personal.last.name`) && !(isOwn && form.disableLastName) && (
        <TextInput {...fieldTexts(labels.lastName)} {...name('lastnameEn')} {...lastName} />
      )}
      {isVisible(`${whose}.personal.birthdate`) && (
        <DatePicker
          {...fieldTexts(labels.birthdate)}
          isBirthDate
          useAsterisk
          isNeeded={false}
          editable={!birthdateAfterTitle || info.title._id !== -1}
          date={info.birthdate}
          minDate={form.birthDateRange.min}
          maxDate={form.birthDateRange.max}
          mode={form.checkBirthdate}
          onChangeText={(day) => {
            info.birthdate = day;
          }}
        />
      )}
      {isVisible(`${whose}.personal.nationality`) && (
        <SelectInput
          {...fieldTexts(labels.nationality)}
          useAsterisk
          value={info.nationality.name}
          mode={form.checkNationality}
          onPress={chooseNationality}
        />
      )}
      {isVisible(`${whose}.personal.id.number`) && (
        <TextInput
          {...fieldTexts(labels.idNumber)}
          editable
          useAsterisk
          isNeeded={false}
          maxLength={15}
          keyboardType={isOwn ? 'phone-pad' : 'numeric'}
          autoCapitalize={isOwn ? 'none' : 'characters'}
          value={info.IDnumber}
          mode={form.checkIDNumber}
          onChangeText={(text) => {
            // Kept as typed, without the trimming that the names get; the input limits it to 15
            // characters.
            info.IDnumber = text;
          }}
        />
      )}
    </>
  );
});
