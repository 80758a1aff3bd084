/*
 * Shows the insured person's details and edits those the ticket does not fix: title, passport or
 * citizen number, phone and email. What is shown comes from the store's metadata, and each edit
 * goes back through one of its `enter` methods. Nothing is saved from here. The fixed fields use
 * the same components as the editable ones, but with no handler or with one that does nothing.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Datetime } from '@/core/locale/Datetime';
import { useTranslation } from '@/core/locale/useTranslation';
import { ChoiceField } from '@/modules/checkout/components/form/ChoiceField';
import { DateField } from '@/modules/checkout/components/form/DateField';
import { EmailField } from '@/modules/checkout/components/form/EmailField';
import { LatinField } from '@/modules/checkout/components/form/LatinField';
import { PhoneField } from '@/modules/checkout/components/form/PhoneField';
import { TitleChoice } from '@/modules/checkout/components/form/TitleChoice';
import { fullName } from '@/modules/checkout/models/fullName';
import type { InsuredDetailItemUIStore } from '../../stores/InsuredDetailItemUIStore';
import { FormCard } from './FormCard';

/**
 * Stands in for the handlers of the date and nationality fields, so a press on them changes
 * nothing. The name fields do without `onChangeText` instead.
 */
const readOnly = () => {};

/** The insured person. Names, date of birth and nationality are those of the ticket, and cannot be changed here. */
export const InsuredDetail = observer(function InsuredDetail({ store }: { store: InsuredDetailItemUIStore }) {
  const { t } = useTranslation();
  const { selectedTitleIndex, phoneNumber } = store.insured;
  const { firstname, lastname, passportOrCitizen, email } = store.fieldMetadata;
  // Birth date, nationality and phone have metadata of their own, apart from the `fieldMetadata`
  // that holds the plain text fields.
  const { birthDateFieldMetadata: birthDate, nationalityFieldMetadata: nationality, phoneNumberMetadata } = store;
  // An index outside the list gives an empty title, and the name is then built without one.
  const title = store.titleList[selectedTitleIndex]?.label ?? '';
  // Metadata objects go in as they are, because they already have the `title` and `value` a
  // summary line needs. The birth date is rebuilt to change its format: 12 May 1990 reads
  // "12/05/1990". An empty date skips the formatting and stays empty.
  const summary = [
    { title: t('Name'), value: fullName(title, firstname.value, lastname.value) },
    phoneNumberMetadata,
    { title: birthDate.title, value: birthDate.value && Datetime.format(birthDate.value, 'DD/MM/YYYY') },
    passportOrCitizen,
  ];
  return (
    <FormCard title={t('flight.add.on.insurance.insured.title')} summary={summary}>
      <TitleChoice
        titles={store.titleList}
        selectedIndex={selectedTitleIndex}
        onSelect={(index) => store.enterInsured({ selectedTitleIndex: index })}
      />
      <LatinField field={firstname} />
      <LatinField field={lastname} />
      <View style={styles.row}>
        <View style={styles.birthDate}>
          <DateField field={birthDate} onChange={readOnly} />
        </View>
        {nationality.visible && (
          <View style={styles.nationality}>
            <ChoiceField field={nationality} onPress={readOnly} />
          </View>
        )}
      </View>
      <LatinField
        field={passportOrCitizen}
        isValid={store.validatePassportOrCitizen}
        keyboardType="email-address"
        useUpperCase={false}
        onChangeText={(number) => store.enterPassportOrCitizen(number)}
      />
      <PhoneField
        isNarrow
        field={phoneNumberMetadata}
        phone={phoneNumber}
        onChangeNumber={(value) => store.enterPhone({ value })}
        onChangeCode={(phoneCode) => store.enterPhone({ phoneCode })}
      />
      <EmailField field={email} onChangeText={(text) => store.enterInsured({ email: text })} />
    </FormCard>
  );
});

/**
 * The two fields share a line while it has room for 156 + 12 + 130 = 298 points; below that the
 * second wraps. `flexGrow` then lets each fill its line, as it does for the birth date when the
 * nationality is hidden.
 */
const styles = StyleSheet.create({
  // On the narrowest phones the nationality goes below.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  birthDate: { flexGrow: 1, flexBasis: 156 },
  nationality: { flexGrow: 1, flexBasis: 130 },
});
