/*
 * Draws the tabs of the INFANT kind and, over them, the form for one adult's infant. Which adult
 * and which flight come from addonModalStore, while whether the form shows is state of this
 * screen, raised through the `open` handed to the tabs. The form object itself lives in the INFANT
 * item store, and what is mounted here is a view of it.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { HeaderView } from '@/common/components/Base/navbar';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { JourneyDirectionEnum } from '../../models/trip/JourneyDirectionEnum';
import { InfantAddonTab } from '../components/infant/InfantAddonTab';
import { InfantModalSelect } from '../components/infant/InfantModalSelect';
import { KindFrame } from '../components/KindFrame';
import { useAddons } from '../components/useAddons';
import { useModal } from '../components/useModal';
import { plainTypeIndex } from '../models/addonTexts';
import type { KindScreenProps } from '../routes';

/** Infants on the laps of the adults. It draws its own header, which the form then covers too. */
export const InfantAddon = observer(function InfantAddon({ navigation }: KindScreenProps) {
  const addons = useAddons();
  const { t } = useTranslation();
  const { isVisible, open, close } = useModal();
  const isFocused = useIsFocused();
  // Before a dialog was opened both are undefined: the flight falls back to DEPARTURE, and no form
  // matches the missing key, so no modal is mounted.
  const { passengerKey, currentFlightType = JourneyDirectionEnum.DEPARTURE } = addons.addonModalStore;
  const adult = addons.rowsOf(currentFlightType).find(({ uuid }) => uuid === passengerKey);
  const form = addons.addonItemUIStore.INFANT?.infantForm(currentFlightType, passengerKey);
  // The modal's key joins adult and direction, so switching either mounts a fresh one instead of
  // carrying local state over to another form.
  return (
    <KindFrame
      kind="INFANT"
      header={<HeaderView navigation={navigation} title={t('flight.add.on.infant.header')} />}
      renderTab={(tab) => <InfantAddonTab tab={tab} onOpen={open} />}
    >
      {adult && form && (
        <InfantModalSelect
          key={`${passengerKey} ${currentFlightType}`}
          form={form}
          typeIndex={plainTypeIndex(adult)}
          isVisible={isVisible}
          // The form has the back key. Under a list of countries that is meant for the list.
          onClose={isFocused ? close : () => DeeplinkManager.navigation.pop()}
        />
      )}
    </KindFrame>
  );
});
