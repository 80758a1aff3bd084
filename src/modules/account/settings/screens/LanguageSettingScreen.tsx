/*
 * Lets the member pick a language and confirm it with a button. The pick stays in local state and
 * reaches the settings store only on confirmation, so leaving the screen before that changes
 * nothing.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { LocaleManager } from '@/core/locale/LocaleManager';
import type { StackScreenProps } from '../../components/StackScreenProps';
import { OptionRow } from '../components/OptionRow';
import { OptionsPage } from '../components/OptionsPage';

export const LanguageSettingScreen = observer(function LanguageSettingScreen({ navigation }: StackScreenProps) {
  const { SettingUIStore: store } = useStores().AccountProfileStore;
  // Undefined until a row is pressed. That keeps `onSave` undefined too, so there is nothing to
  // save before the first press.
  const [chosen, setChosen] = useState<string>();
  // Orders the rows by the language in use, not by the pick, so they do not jump while the member
  // tries several.
  useEffect(() => store.getLanguage(LocaleManager.locale), [store]);

  // Before a pick the language in use is marked. Both sides are lowered because codes may differ
  // in case: "TH" matches a locale of "th".
  const marked = (chosen ?? LocaleManager.locale).toLowerCase();
  return (
    <OptionsPage
      options={store.settingLanguage}
      renderOption={({ id, name, image, disable }) => (
        <OptionRow
          key={id}
          image={image}
          name={name}
          isChosen={id.toLowerCase() === marked}
          greyed={disable}
          disabled={disable}
          onPress={() => setChosen(id)}
        />
      )}
      button="flight.button.done"
      onSave={chosen ? () => store.onChangeLanguage(chosen, navigation) : undefined}
    />
  );
});
