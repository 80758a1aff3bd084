/*
 * Opens the shared `Picker` on the countries and hands the chosen one to `chooseCountry`. If the
 * caller supplies a header for an alert, the choice has to be confirmed there first.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { t } from '@/core/locale/Translations';
import type { AppCountry } from '@/core/lookups/AppCountryManager';
import { chooseCountry } from './chooseAddressPart';
import { Picker } from './Picker';
import type { SelectScreenProps } from './routes';

export const SelectCountryScreen = observer(function SelectCountryScreen({
  route: { params = {} },
}: SelectScreenProps<'SelectCountryScreen'>) {
  const { SelectCountryStore: list, AlertStore } = useStores();
  const { valueSelected, alertHeader, alertTitle, onSubmitAlert } = params;

  // `goOn` runs only after a yes; cancelling closes the alert and leaves the picker open with its
  // mark.
  const confirm = ({ code }: AppCountry, goOn: () => void) => {
    // The caller hears of the code before the choice is made and the picker closes; the alert goes
    // last.
    const agree = () => {
      onSubmitAlert?.(code);
      goOn();
      AlertStore.close();
    };
    AlertStore.show({
      header: alertHeader,
      title: alertTitle,
      buttonRow: true,
      actions: [
        { text: t('alert.account.button.cancel'), onPress: AlertStore.close },
        { text: t('alert.account.button.yes'), onPress: agree },
      ],
    });
  };
  // Forms may hold 'JP' or 'Japan', but rows are marked by code, so either must become 'JP'. The
  // search runs over the full list, which keeps the mark independent of the typed text. The check
  // for an empty `valueSelected` below keeps undefined from matching a country that lacks a name.
  const isCurrent = ({ code, name, nameEn }: AppCountry) => [code, name, nameEn].includes(valueSelected);
  return (
    <Picker
      list={list}
      load={() => list.getCountry(valueSelected)}
      entries={list.getCountryList}
      rowOf={({ code, name, icon }) => ({ valueId: code, valueTitle: name, valueIcon: icon })}
      placeholder="member.select.country.placeolder.search"
      currentId={valueSelected && list.countryList.find(isCurrent)?.code}
      confirm={alertHeader ? confirm : undefined}
      onChoose={(country) => chooseCountry(country, params)}
    />
  );
});
