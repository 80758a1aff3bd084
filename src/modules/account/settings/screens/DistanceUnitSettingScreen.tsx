/*
 * Shows the distance units as a list in which a press on a row is already the choice, with no
 * button to confirm it on the page. The rows and the chosen id both live in the settings store,
 * filled when the screen mounts, and the observer redraws the check mark once the store has kept a
 * new unit.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { useStores } from '@/common/functions/hook/useStores';
import { DistanceUnitManager } from '@/core/lookups/DistanceUnitManager';
import { OptionRow } from '../components/OptionRow';
import { OptionsPage } from '../components/OptionsPage';

export const DistanceUnitSettingScreen = observer(function DistanceUnitSettingScreen() {
  const { SettingUIStore: store } = useStores().AccountProfileStore;
  // Until this has run the store may have no rows. It runs on mount and not after a choice, so a
  // newly chosen unit gets the check mark while the rows keep their order until the screen is
  // opened again.
  useEffect(() => store.getDistanceUnit(DistanceUnitManager.distanceUnit), [store]);

  // Read during render, so that the observer follows it and moves the mark.
  const { selectDistanceUnit: chosen } = store;
  const check = <SVGBase xml={ImageManager.v2.icon16.Check_Fill_16px} color={ColorManager.complete} />;
  return (
    <OptionsPage
      options={store.settingDistanceUnit}
      renderOption={({ id, name, disable, comingSoon }) => (
        <OptionRow
          key={id}
          name={name}
          isChosen={id === chosen}
          greyed={disable}
          disabled={id === chosen}
          comingSoon={comingSoon}
          mark={id === chosen && check}
          onPress={() => store.onChangeDistanceUnit(id)}
        />
      )}
    />
  );
});
