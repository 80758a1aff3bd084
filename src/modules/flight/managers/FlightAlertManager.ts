import { t } from '@/core/locale/Translations';
import { ProductAlerts } from '@/core/ProductAlerts';
import { SearchManager } from './SearchManager';

/** The dialogs of the flight product. */
class FlightAlerts extends ProductAlerts<'FlightRootStore'> {
  clearHistory(): void {
    this.confirmClearing(() => this.productStore.FlightSearchUIStore.removeAllSearchHistory());
  }

  /** The prices held are no longer good. Its button searches as the link says, or opens the search form. */
  errorExpriedReservetion(link?: string): void {
    const search = () => {
      this.AlertStore.close();
      SearchManager.deeplinkSearch(link);
    };
    this.AlertStore.show({
      header: t('alert.flight.reservation.error.message.default.header'),
      title: t('alert.flight.reservation.error.message.expried.title'),
      iconCommon: 'error',
      actions: [{ text: t('alert.flight.reservation.button.search'), onPress: search }],
    });
  }
}

export const FlightAlertManager = new FlightAlerts('FlightRootStore');
