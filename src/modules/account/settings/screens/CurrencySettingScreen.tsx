/*
 * Lets the user mark a currency and apply it with a separate button. The mark lives in local
 * state, while the store holds the currency to compare with and carries out the change. Once the
 * two differ `onSave` is defined, and `OptionsPage` shows its button.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { CurrencyManager } from '@/core/lookups/CurrencyManager';
import type { StackScreenProps } from '../../components/StackScreenProps';
import { OptionRow } from '../components/OptionRow';
import { OptionsPage } from '../components/OptionsPage';
import type { CurrencySettingParams } from '../routes';

export const CurrencySettingScreen = observer(function CurrencySettingScreen({ navigation, route }: StackScreenProps) {
  const { SettingUIStore: store } = useStores().AccountProfileStore;
  // The route may come without params; the callback is then undefined.
  const { callback } = (route.params ?? {}) as CurrencySettingParams;
  // Pressing a row changes only this value, so leaving the screen without saving drops the choice.
  const [selected, setSelected] = useState(CurrencyManager.currency);
  // Hands the store the same currency that the local state starts from, so that no save is offered
  // before another row is pressed.
  useEffect(() => store.getCurrency(CurrencyManager.currency), [store]);

  return (
    <OptionsPage
      options={store.settingCurrency}
      renderOption={({ id, name, image, disable, comingSoon }) => (
        <OptionRow
          key={id}
          image={image}
          code={id}
          name={name}
          isChosen={id === selected}
          greyed={disable}
          disabled={disable || id === selected}
          comingSoon={comingSoon}
          onPress={() => setSelected(id)}
        />
      )}
      button="account.menu.text.save"
      onSave={
        selected === store.selectCurrency ? undefined : () => store.onChangeCurrency(selected, navigation, callback)
      }
    />
  );
});
