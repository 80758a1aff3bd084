/*
 * Lists the travellers a booking would offer, lets a few fields of one be typed, and saves that
 * traveller through MemberStore. What is typed goes straight into the store's memberInformation,
 * the same record that duplicateMember compares with the family, so the warning about a double
 * follows the typing. Pressing a card only shows that traveller's fields at the bottom of the
 * page; it does not fill the form.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { Card } from '@/common/components/Base/Card';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { EditorPage } from '../../components/EditorPage';
import { copyRecord } from '../../models/copyRecord';
import type { Family } from '../../models/Family';
import { TitleField } from '../../profile/components/sheets/TitleField';

/**
 * Keeps the dump to one line per field: 0 gives "0" and an empty string stays empty, while nested
 * records and true read "Object", and undefined and false read "null" just as null does.
 */
function describe(value: unknown): string {
  if (typeof value === 'string' || typeof value === 'number') return String(value);
  return value ? 'Object' : 'null';
}

/** A screen for developers, to try out how travellers are saved. Nothing in the app leads here. */
export const TestFamilyScreen = observer(function TestFamilyScreen() {
  const { AccountProfileStore, ProfileStore } = useStores();
  const { MemberStore: store } = AccountProfileStore;
  const { t } = useTranslation();
  const { top } = useInsets();
  const styles = useStyles();
  // Local to the screen and separate from memberInformation: picking somebody changes neither the
  // form nor what is saved.
  const [picked, setPicked] = useState<Family>();
  const { title, firstnameEn, lastnameEn } = store.memberInformation;

  // The record is not observed field by field: a change makes a new one.
  const enter = (fields: Partial<Family>) => {
    // The assignment to the observable property is what redraws the screen. Writing into the
    // present record instead would leave the inputs and the warning about doubles as they were.
    // Fields that are not passed keep their values, so typing a last name does not lose the title.
    store.memberInformation = Object.assign(copyRecord(store.memberInformation), fields);
  };
  // The label serves as title and placeholder alike. The result is spread first in the inputs
  // below, so a property written after it there wins.
  const name = (label: string) =>
    ({
      title: t(label),
      placeholder: t(label),
      editable: true,
      changeRealtime: true,
      maxLength: 50,
      autoCapitalize: 'characters',
    }) as const;
  return (
    <EditorPage onSave={() => store.testSave()}>
      <View style={{ height: top }} />
      {store.FamilyMembers.map((member) => (
        <Card key={member.id} onPress={() => setPicked(member)}>
          <Text weight="semibold">{`${member.firstname} ${member.lastname}`}</Text>
          <Text style={styles.phone}>{member.id ? ProfileStore.MemberInfo(member.id)?.phone?.cnumber : ''}</Text>
        </Card>
      ))}
      <TitleField
        placeholder={t('account.profile.placeholder.title')}
        form={store}
        chosen={title}
        onChoose={(chosen) => enter({ title: chosen })}
      />
      <TextInput
        {...name('account.profile.placeholder.first.name.en')}
        useUpperCase
        value={firstnameEn}
        onChangeText={(text) => enter({ firstnameEn: text })}
      />
      <TextInput
        {...name('account.profile.placeholder.last.name.en')}
        value={lastnameEn}
        onChangeText={(text) => enter({ lastnameEn: text })}
      />
      {store.duplicateMember && <Text style={styles.duplicate}>This member already exists</Text>}
      <View>
        {Object.entries(picked ?? {}).map(([field, value]) => (
          <Text key={field}>{`${field} is ${describe(value)}`}</Text>
        ))}
      </View>
    </EditorPage>
  );
});

const useStyles = themedStyles(({ typography }) => ({
  phone: { color: typography.textPlaceholder },
  duplicate: { color: typography.textError },
}));
