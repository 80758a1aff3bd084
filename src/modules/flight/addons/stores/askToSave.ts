/*
 * Shows an alert with two buttons, one that runs `drop` and one that runs `save`; the call itself
 * returns without waiting for the choice.
 */
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { t } from '@/core/locale/Translations';
import { rootStore } from '@/core/rootStore';

/** A screen is left with changes that were not written. */
export function askToSave({ drop, save }: { drop: () => unknown; save: () => unknown }): void {
  const { AlertStore } = rootStore();
  // Closes first, so that an alert shown by the act itself is not closed along with this one.
  const closing = (act: () => unknown) => () => {
    AlertStore.close();
    return act();
  };
  AlertStore.show({
    header: t('alert.flight.reservation.save.change.header'),
    title: t('alert.flight.reservation.save.change.title'),
    buttonRow: true,
    actions: [
      { text: t('alert.flight.reservation.button.no'), onPress: closing(drop) },
      { text: t('alert.flight.reservation.button.save'), fontColor: ColorManager.main2, onPress: closing(save) },
    ],
  });
}
