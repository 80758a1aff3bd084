/*
 * Hands the store calls that empty the search history and the favourites to `confirmClearing` as
 * callbacks, so neither runs when the dialog is merely requested.
 */
import { ProductAlerts } from '@/core/ProductAlerts';

/** The dialogs of the tour product. */
class TourAlerts extends ProductAlerts<'TourRootStore'> {
  clearHistory(): void {
    this.confirmClearing(() => this.productStore.TourSearchUIStore.removeTourHistor());
  }

  clearFavoraite(): void {
    this.confirmClearing(() => this.productStore.TourFavUIStore.removeAllTourFav(), 'alert.tour.favorite.history');
  }
}

export const TourAlertManager = new TourAlerts('TourRootStore');
