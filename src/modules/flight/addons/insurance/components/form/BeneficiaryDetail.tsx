/*
 * Edits the beneficiary of one insured person. Each change goes to `enterBeneficiary` as a partial
 * update with just the field that changed, and the new values come back through the store's
 * metadata. The relationships are shared by all forms and come from `InsuranceManager`, while the
 * choice made belongs to this store.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/core/locale/useTranslation';
import { ChoiceField } from '@/modules/checkout/components/form/ChoiceField';
import { chooseFrom } from '@/modules/checkout/components/form/chooseFrom';
import { LatinField } from '@/modules/checkout/components/form/LatinField';
import { TitleChoice } from '@/modules/checkout/components/form/TitleChoice';
import { fullName } from '@/modules/checkout/models/fullName';
import { InsuranceManager } from '../../managers/InsuranceManager';
import { defaultRelationship } from '../../models/Relationship';
import type { InsuredDetailItemUIStore } from '../../stores/InsuredDetailItemUIStore';
import { FormCard } from './FormCard';

/** The person who is paid if the insured person dies. */
export const BeneficiaryDetail = observer(function BeneficiaryDetail({ store }: { store: InsuredDetailItemUIStore }) {
  const { t } = useTranslation();
  const { beneficiary, beneficiaryTitlesList: titles } = store;
  const { firstname, lastname, relationship } = store.beneficiaryFieldMetadata;
  // When no title matches the index, the name is built with an empty title instead of failing.
  const name = fullName(titles[beneficiary.selectedTitleIndex]?.label ?? '', firstname.value, lastname.value);
  // The list is read at the press, and it is empty until `fetchRelationship` has answered. An
  // entry with a `key` is shown translated, with its own name handed to `t` as well; one without a
  // key shows its name as it is. If the chooser calls back without an entry, `defaultRelationship`
  // is stored, so the field is not left undefined.
  const onPressRelationship = () =>
    chooseFrom(
      'flight.nav.title.select.relationship',
      InsuranceManager.relationship,
      (entry) => ({ valueCode: entry.code, valueTitle: entry.key ? t(entry.key, entry.name) : entry.name }),
      beneficiary.relationship,
      (entry = defaultRelationship) => store.enterBeneficiary({ relationship: entry }),
    );
  return (
    <FormCard
      title={t('flight.add.on.insurance.beneficiary.title')}
      summary={[{ title: t('Name'), value: name }, relationship]}
    >
      <TitleChoice
        titles={titles}
        selectedIndex={beneficiary.selectedTitleIndex}
        onSelect={(selectedTitleIndex) => store.enterBeneficiary({ selectedTitleIndex })}
      />
      <LatinField field={firstname} onChangeText={(text) => store.enterBeneficiary({ firstname: text })} />
      <LatinField field={lastname} onChangeText={(text) => store.enterBeneficiary({ lastname: text })} />
      <ChoiceField field={relationship} onPress={onPressRelationship} />
    </FormCard>
  );
});
