import { t } from '@/core/locale/Translations';
import { ProductAlerts } from '@/core/ProductAlerts';

/** The dialogs of the tour product. */
class TourAlerts extends ProductAlerts<'TourRootStore'> {
  clearHistory(): void {
    this.askToClear(
      t('alert.flight.search.history.clear.all.header'),
      t('alert.flight.search.history.clear.all.title'),
      () => this.productStore.TourSearchUIStore.removeTourHistor().then(this.AlertStore.close),
    );
  }

  clearFavoraite(): void {
    this.askToClear(
      t('alert.tour.favorite.history.clear.all.header'),
      t('alert.tour.favorite.history.clear.all.title'),
      () => {
        void this.productStore.TourFavUIStore.removeAllTourFav();
        this.AlertStore.close();
      },
    );
  }

  private askToClear(header: string, title: string, clear: () => void): void {
    this.AlertStore.show({
      header,
      title,
      iconCommon: 'error',
      buttonRow: true,
      actions: [
        { text: t('alert.flight.search.history.cancel'), onPress: this.AlertStore.close },
        { text: t('alert.flight.search.history.clear.now'), onPress: clear },
      ],
    });
  }
}

export const TourAlertManager = new TourAlerts('TourRootStore');
