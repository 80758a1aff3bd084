import { t } from '@/core/locale/Translations';
import { ProductAlerts } from '@/core/ProductAlerts';

/** The dialogs of the activities product. */
class ActivitiesAlerts extends ProductAlerts<'ActivitiesRootStore'> {
  clearHistory(): void {
    this.askToClear('alert.flight.search.history.clear.all.header', 'alert.flight.search.history.clear.all.title', () =>
      this.productStore.searchStore.removeHistor(),
    );
  }

  clearFavoraite(): void {
    this.askToClear('alert.tour.favorite.history.clear.all.header', 'alert.tour.favorite.history.clear.all.title', () =>
      this.productStore.favoritesStore.removeAllActivitiesFav(),
    );
  }

  private askToClear(header: string, title: string, clear: () => Promise<void>): void {
    const { close } = this.AlertStore;
    const confirm = () => {
      void clear();
      close();
    };
    this.AlertStore.show({
      header: t(header),
      title: t(title),
      iconCommon: 'error',
      buttonRow: true,
      actions: [
        { text: t('alert.flight.search.history.cancel'), onPress: close },
        { text: t('alert.flight.search.history.clear.now'), onPress: confirm },
      ],
    });
  }
}

export const ActivitiesAlertManager = new ActivitiesAlerts('ActivitiesRootStore');
