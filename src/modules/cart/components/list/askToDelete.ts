/*
 * Shows an alert that names how many items are selected and, once it is accepted, deletes them and
 * reports the outcome. It runs outside React, so it takes the stores and the translation directly
 * and not through hooks.
 */
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { t } from '@/core/locale/Translations';
import { rootStore } from '@/core/rootStore';
import { showOutcome } from '@/modules/activities/managers/bookingCalls';
import { cartLocaleSimple } from '../../locale/cartLocaleSimple';

const labels = cartLocaleSimple.alert.delete;

/** Deletes the selected items, if the traveller agrees. */
export function askToDelete(): void {
  const { AlertStore, CartGlobalStore: cart } = rootStore();
  const accept = async () => {
    AlertStore.close();
    const isDeleted = await cart.deleteSelectedItemAsync();
    showOutcome(isDeleted ? labels.success : labels.failed, isDeleted);
  };
  // The count is fixed when the alert opens. `AlertStore.close` is passed as a bare function, so
  // it must work without its `this`.
  AlertStore.show({
    header: t(labels.title),
    title: t(labels.subTitle, { count: cart.selectedItemCart.length }),
    iconCommon: 'error',
    buttonRow: true,
    actions: [
      { text: t(labels.button.dismiss), onPress: AlertStore.close },
      { text: t(labels.button.accept), bgColor: ColorManager.error, onPress: accept },
    ],
  });
}
