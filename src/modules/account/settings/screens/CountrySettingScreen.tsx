/*
 * Shows the country in use and opens the country picker to change it. The store's `selectCountry`
 * is the link between the two: this screen fills its id, the picker gets its path to write to, and
 * the observed render looks the country up again by that id.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { AppCountryManager } from '@/core/lookups/AppCountryManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { NoteBox } from '../../components/NoteBox';
import { SheetPage } from '../../components/SheetPage';
import type { SelectParams } from '../../select/routes';
import { CountrySelect } from '../components/CountrySelect';

export const CountrySettingScreen = observer(function CountrySettingScreen() {
  const { SettingUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  // Starts from the country in use each time the screen is mounted, replacing a choice left in the
  // store. It runs after the first render, which therefore still reads the earlier id.
  useEffect(() => {
    store.selectCountry.id = AppCountryManager.country;
  }, [store]);

  // May be undefined for an id that is not in the table, hence the optional reads below.
  const country = AppCountryManager.getCountryFromCode(store.selectCountry.id);
  // `satisfies` checks the params against what the picker takes, so a misspelt key fails to
  // compile.
  const pick = () =>
    DeeplinkManager.navigation.navigate(MainStack.SelectCountryScreen, {
      store,
      valueName: 'selectCountry',
      valueSelected: country?.code ?? '',
      alertHeader: t('alert.setting.select.country.header'),
      alertTitle: t('alert.setting.select.country.title'),
      onSubmitAlert: store.onChangeCountry,
    } satisfies SelectParams['SelectCountryScreen']);
  return (
    <SheetPage>
      <CountrySelect countryImage={country?.icon} countryName={country?.name} onPress={pick} />
      <NoteBox text={t('account.setting.country.message')} />
    </SheetPage>
  );
});
