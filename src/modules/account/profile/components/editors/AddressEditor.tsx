/*
 * Shows one of a person's two addresses for editing, with `path` choosing which one and `whose`
 * choosing the person. The form is filled from the person first and the page stays empty until
 * that is done; then `AddressFields` draws the inputs and `EditorPage` the save button. The tax
 * address also gets two tabs that switch between a new address and a copy of the current one.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { EditorPage } from '../../../components/EditorPage';
import { useFilled } from '../../../components/useFilled';
import { CityManager } from '../../../lookups/CityManager';
import { DistrictManager } from '../../../lookups/DistrictManager';
import { SubDistrictManager } from '../../../lookups/SubDistrictManager';
import type { Whose } from '../../models/Whose';
import type { AddressName } from '../../stores/AddressForms';
import { usePerson } from '../usePerson';
import { AddressFields } from './AddressFields';

/** The editor of either address. That for tax invoices can start as a copy of the current one. */
export const AddressEditor = observer(function AddressEditor({ whose, path }: { whose: Whose; path: AddressName }) {
  const { form, person, submit } = usePerson(whose);
  // The order matters: the ids below are read from the form, so it has to be filled before the
  // lists are prepared. The lists hang on one another, with cities going by the country, districts
  // by the state and subdistricts by the district.
  const isFilled = useFilled(() => {
    form.fillAddresses(person);
    const { country, state, district } = form[path];
    CityManager.prepare(country.id);
    DistrictManager.prepare(state.id);
    SubDistrictManager.prepare(district.id);
  });
  if (!isFilled) return null;

  // The path decides the check behind the save button, the submit action and whether the tabs
  // appear.
  const isTax = path === 'taxInvoiceAddress';
  return (
    <EditorPage disabled={isTax ? form.disableTaxSave : form.disableCurSave} onSave={submit[path]}>
      {isTax && <SourceTabs same={form.sameAsCurrent} onChoose={(same) => form.onClickButtonTab(same)} />}
      <AddressFields whose={whose} path={path} />
    </EditorPage>
  );
});

/**
 * Keeps no state of its own: `same` comes from the form, and a press reports the wanted value back
 * to it.
 */
function SourceTabs({ same, onChoose }: { same: boolean; onChoose: (same: boolean) => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // `value` is what the tab stands for, true for a copy and false for a new address. The tab that
  // equals `same` is the checked one, so one of the two is marked at a time.
  const tab = (value: boolean, label: string) => (
    <Touchable
      accessibilityRole="radio"
      aria-checked={value === same}
      hitSlop={8}
      onPress={() => onChoose(value)}
      style={[styles.tab, value === same && styles.selected]}
    >
      <Text weight="semibold" numberOfLines={1} style={value === same && styles.selectedText}>
        {t(label)}
      </Text>
    </Touchable>
  );
  return (
    <View accessibilityRole="radiogroup" style={styles.tabs}>
      {tab(false, 'account.profile.tab.button.new.address')}
      {tab(true, 'account.profile.tab.button.same.as.current')}
    </View>
  );
}

const useStyles = themedStyles(({ button, typography }) => ({
  tabs: { flexDirection: 'row', gap: 24 },
  tab: { flex: 1, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 14 },
  selected: { backgroundColor: button.primaryPressed },
  selectedText: { color: typography.textWhite },
}));
