/*
 * Builds the car rental dialogs and shows them through the alert store of the base class. Texts
 * are translated when a dialog is shown, so they follow the language of that moment.
 */
import { t } from '@/core/locale/Translations';
import { ProductAlerts } from '@/core/ProductAlerts';

/** The dialogs of car rental. */
class CarAlerts extends ProductAlerts<'CarRootStore'> {
  /**
   * The store is looked up inside the arrow, thus at the confirmation and not when the question is
   * asked.
   */
  clearHistory(): void {
    this.confirmClearing(() => this.productStore.CarSearchUIStore.removeCarHistor());
  }

  /** The service did not select, reserve or cancel. */
  failure(): void {
    this.AlertStore.show({
      header: t('error.header'),
      title: t('carRenta.car.Notfound.subtext'),
      iconCommon: 'error',
      actions: [{ text: t('alert.consent.setting.button.close'), onPress: this.AlertStore.close }],
    });
  }

  /**
   * "No" only closes the dialog; "yes" closes it and then runs the given action.
   */
  askToCancel(cancel: () => unknown): void {
    this.AlertStore.show({
      header: t('carRental.car.paymented2'),
      title: t('alert.carBooking.cancel.sub'),
      iconCommon: 'error',
      buttonRow: true,
      actions: [
        { text: t('alert.flight.reservation.button.no'), onPress: this.AlertStore.close },
        { text: t('alert.account.button.yes'), onPress: this.closingThen(cancel) },
      ],
    });
  }

  canceled(onDone: () => void): void {
    this.AlertStore.show({
      header: t('alert.carBooking.succ'),
      title: t('alert.carBooking.succ.sub'),
      iconCommon: 'success',
      actions: [{ text: t('add.on.button.done'), onPress: this.closingThen(onDone) }],
    });
  }

  /**
   * Closes before acting, because the action may show a dialog in the same store, which a later
   * close would shut. The result is returned, so a promise reaches the caller.
   */
  private closingThen(act: () => unknown) {
    return () => {
      this.AlertStore.close();
      return act();
    };
  }
}

export const CarAlertManager = new CarAlerts('CarRootStore');
