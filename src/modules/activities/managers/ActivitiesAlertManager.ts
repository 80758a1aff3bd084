/*
 * Passes each clearing to `confirmClearing` as a function, so that the store is touched only when
 * that function is called and not when the dialog is asked for.
 */
import { ProductAlerts } from '@/core/ProductAlerts';

/** The dialogs of the activities product. */
class ActivitiesAlerts extends ProductAlerts<'ActivitiesRootStore'> {
  clearHistory(): void {
    this.confirmClearing(() => this.productStore.searchStore.removeHistor());
  }

  clearFavoraite(): void {
    this.confirmClearing(
      () => this.productStore.favoritesStore.removeAllActivitiesFav(),
      'alert.tour.favorite.history',
    );
  }
}

export const ActivitiesAlertManager = new ActivitiesAlerts('ActivitiesRootStore');
