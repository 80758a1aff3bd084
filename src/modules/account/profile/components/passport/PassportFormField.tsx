/*
 * Turns one row of the passport tables into its control: typed text, a date, a choice from another
 * screen or a choice from a sheet. Small builders prepare the props that controls of one kind
 * share, and the switch adds what is special to a field. Values are written straight into the
 * form's passport as they change, and the form's own check results come back as the `mode` that
 * each control shows. Saving is left to the page around it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/common/components/Base/inputs/CheckBox';
import { DatePicker } from '@/common/components/Base/inputs/DatePicker';
import type { InputTextMode } from '@/common/components/Base/inputs/InputTextModeEnum';
import { SelectInput } from '@/common/components/Base/inputs/SelectInput';
import { TextInput, type TextInputProps } from '@/common/components/Base/inputs/TextInput';
import { useTranslation } from '@/core/locale/useTranslation';
import { MainStack } from '@/core/navigation/MainStack';
import { optionalFields, type PassportRow } from '../../models/passportTables';
import type { Whose } from '../../models/Whose';
import { judge, judgeChoice } from '../../stores/formRules';
import { ModalGender } from '../sheets/ModalGender';
import { TitleField } from '../sheets/TitleField';
import { usePerson } from '../usePerson';

/**
 * Only fields that hold plain text are listed, so the assignment in `text` cannot be aimed at a
 * field that holds an object, such as nationality.
 */
type Written = 'firstnameEn' | 'middlenameEn' | 'lastnameEn' | 'height' | 'placeofBirth' | 'IDnumber' | 'no';
type Day = 'birthdate' | 'issued_date' | 'expire_date';

const NAME_ERROR = 'account.profile.error.passport.name';
const NUMBER_ERROR = 'account.profile.error.passport.number';
/** Judges a field that takes any value. */
const judgeFilled = (value: string | null) => judge(value, () => true);

/** The control of one row of the passport's form. */
export const PassportFormField = observer(function PassportFormField(props: { whose: Whose; row: PassportRow }) {
  const { field, titleKey } = props.row;
  const { form, navigation } = usePerson(props.whose);
  const { t } = useTranslation();
  // The callbacks below change this object directly, so an entry is in the form at once and not
  // only on saving.
  const { passport } = form.personalInformaion;
  // The asterisk and `isNeeded` follow different rules: only the middle name goes without an
  // asterisk, while `isNeeded` depends on the optionalFields list.
  const caption = {
    title: t(titleKey),
    placeholder: t(titleKey),
    useAsterisk: field !== 'middlenameEn',
    isNeeded: !optionalFields.includes(field),
  };

  // Defaults for a typed field. Props written after the spread win, which is how the height gets a
  // maxLength of 6 and the two numbers 20 in place of 50. Without an error key, as for the place
  // of birth, errorMessage stays undefined.
  const text = (name: Written, mode: InputTextMode, error?: string): TextInputProps => ({
    ...caption,
    editable: true,
    useUpperCase: true,
    maxLength: 50,
    value: passport[name],
    mode,
    errorMessage: error && t(error),
    // Spaces at both ends are dropped before storing, so " AB12 " is kept as "AB12".
    onChangeText: (typed) => {
      passport[name] = typed.trim();
    },
  });
  // The general date message applies when the caller passes none or passes undefined. The
  // placeholder here replaces the one from `caption`, which would only repeat the title.
  const day = (name: Day, mode: InputTextMode, errorMessage = t('account.profile.error.date')) => ({
    ...caption,
    editable: true,
    placeholder: t('account.profile.placeholder.birthdate'),
    date: passport[name],
    mode,
    errorMessage,
    onChangeText: (chosen: string) => {
      passport[name] = chosen;
    },
  });
  // Opens a separate screen and writes nothing itself. That screen receives the form and a path as
  // text, for example "personalInformaion.passport.nationality"; since it is a string, the
  // compiler does not notice when a property on that path is renamed. A missing id is sent as an
  // empty string.
  const picker = (name: 'nationality' | 'issued_country', route: string) => ({
    ...caption,
    value: passport[name].name,
    mode: judgeChoice(passport[name].id),
    onPress: () =>
      navigation.navigate(route, {
        store: form,
        valueName: `personalInformaion.passport.${name}`,
        valueSelected: passport[name].id ?? '',
      }),
  });
  // Whether the sheet is open is kept in the form, not in this component.
  const showGenders = (visible: boolean) => {
    form.modalGender = visible;
  };

  // Each case narrows `field` to one name, which is what lets it be passed to `text`, `day` and
  // `picker` with their limited sets of names.
  switch (field) {
    case 'title':
      return (
        <TitleField
          {...caption}
          form={form}
          chosen={passport.title}
          onChoose={(title) => {
            passport.title = title;
          }}
          mode={judgeChoice(passport.title._id)}
        />
      );
    case 'firstnameEn':
      return <TextInput {...text(field, form.checkPassportFirstName, NAME_ERROR)} />;
    case 'middlenameEn':
      return <TextInput {...text(field, form.checkPassportMidName, NAME_ERROR)} />;
    case 'lastnameEn':
      return <TextInput {...text(field, form.checkPassportLastName, NAME_ERROR)} />;
    case 'birthdate': {
      // The limits come from the form, as they do for the issue date, and the birth date has a
      // range of its own.
      const { min, max } = form.passportBirthDateRange;
      return <DatePicker isBirthDate {...day(field, form.checkPassportBirthDate)} minDate={min} maxDate={max} />;
    }
    case 'nationality':
      return <SelectInput {...picker(field, MainStack.SelectNationalityScreen)} />;
    case 'gender':
      return (
        <>
          <SelectInput
            {...caption}
            value={passport.gender.name}
            mode={judgeChoice(passport.gender.id)}
            onPress={() => showGenders(true)}
          />
          <ModalGender
            visible={form.modalGender}
            selected={passport.gender.id}
            onClose={() => showGenders(false)}
            onPress={(gender) => {
              // The whole object is replaced, so id and name stay a matching pair: the id marks
              // the line in the sheet and the name is shown in the field.
              passport.gender = gender;
              showGenders(false);
            }}
          />
        </>
      );
    case 'height':
      return (
        <TextInput
          {...text(field, form.checkPassportHeight, 'account.profile.error.passport.height')}
          maxLength={6}
          keyboardType="numeric"
        />
      );
    case 'placeofBirth':
      // Any value passes the rule given to `judge`, so there is no message to show for this field.
      return <TextInput {...text(field, judgeFilled(passport.placeofBirth))} />;
    case 'IDnumber':
      return <TextInput {...text(field, form.checkPassportIDNumber, NUMBER_ERROR)} maxLength={20} />;
    case 'no':
      return <TextInput {...text(field, form.checkPassportNumber, NUMBER_ERROR)} maxLength={20} />;
    case 'issued_date': {
      const { min, max } = form.passportDateRange;
      return <DatePicker {...day(field, form.checkPassportIssued)} minDate={min} maxDate={max} />;
    }
    case 'expire_date':
      // passportExpiryDateField is spread last, so whatever it contains overrides the props from
      // `day`. The checkbox sends the opposite of the stored value through setNoExpiry, leaving it
      // to the form to carry out the change.
      return (
        <View style={styles.expiry}>
          <DatePicker
            {...day(field, form.checkPassportExpired, form.renderErrorPassportExpired)}
            {...form.passportExpiryDateField}
          />
          <CheckBox
            text={t('account.profile.passport.no.expiry')}
            value={passport.noExpired}
            onPress={() => form.setNoExpiry(!passport.noExpired)}
          />
        </View>
      );
    case 'issued_country':
      return <SelectInput {...picker(field, MainStack.SelectCountryScreen)} />;
  }
});

const styles = StyleSheet.create({ expiry: { gap: 12 } });
