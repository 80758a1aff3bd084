/*
 * Builds the dialogs of the hotel product from translated texts and buttons and puts them in
 * `AlertStore`. The error dialogs choose their texts and actions, then share one way to be shown
 * and one way to wrap a button. The two clearing questions take another path, through the
 * inherited confirmation, which is handed the work to do as a callback.
 */
import type { AlertAction } from '@/app/stores/AlertStore';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { ProductAlerts } from '@/core/ProductAlerts';
import { openAppSettings } from '@/platform/device/openAppSettings';
import { enumERRORSaveContactInfo as Code } from '../models/booking/bookingEnums';
import { startOver } from './bookingRoutes';

/**
 * Typed as plain strings, so that `includes` accepts whatever code the service gives, not just
 * members of the enum.
 */
const COUPON_ERRORS: readonly string[] = [Code.CHECK_COUPUN_ERROR, Code.USE_COUPUN_ERROR, Code.NOTSAVE];
const POINTS_ERRORS: readonly string[] = [Code.CHECK_KUDORA_ERROR, Code.USE_KUDORA_ERROR];

/** The dialogs of the hotel product. */
class HotelAlerts extends ProductAlerts<'HotelRootStore'> {
  clearSearchHistory(): void {
    this.confirmClearing(() => this.productStore.HotelSearchAgainUIStore.removeHistorySearchHotelAll());
  }

  /** Asks before all favourites are removed. */
  clearHistory(): void {
    this.confirmClearing(() => this.productStore.HotelFavUIStore.removeAllHotelFav());
  }

  /** A rate could not be reserved: "priceChange" or "connection". */
  errorSavePreBooking(kind: string, onClose?: () => void): void {
    // The header gets the kind as a translation context, while the title has it in its key:
    // "connection" leads to `alert.hotel.save.preBooking.title_connection`.
    const header = t('alert.hotel.save.preBooking.header', { context: kind });
    this.show(header, t(`alert.hotel.save.preBooking.title_${kind}`), [
      this.button(t('alert.hotel.error.close'), onClose),
    ]);
  }

  /** `callback` is called when the traveller is back from the phone's settings. */
  locationDenied(mode: 'close' | 'back' = 'close', callback?: () => void): void {
    const leave =
      mode === 'close'
        ? this.button(t('alert.hotel.error.close'))
        : this.button(t('alert.hotel.error.back'), () => DeeplinkManager.goBack());
    const settings = this.button(t('alert.hotel.error.appDetailsSettings'), () => openAppSettings(callback));
    const [header, title] = [t('alert.hotel.permission.location.header'), t('alert.hotel.permission.location.title')];
    this.show(header, title, [leave, settings], true);
  }

  errorPayment(): void {
    const [header, title] = [t('alert.hotel.payment.navigate.header'), t('alert.hotel.payment.navigate.title')];
    this.show(header, title, [this.button(t('alert.hotel.error.close'))], true);
  }

  /** The service refused to book. Only without a coupon or the points can the same booking be tried again. */
  errorConfirmBooking(code = ''): void {
    const { clearCoupon, clearKudoraPoint } = this.productStore.HotelBookingUIStore;
    // Stays `false` when the code is in neither list, and the dialog then offers a new search
    // instead of another try.
    const drop = COUPON_ERRORS.includes(code)
      ? this.button(t('alert.hotel.error.coupon'), clearCoupon)
      : POINTS_ERRORS.includes(code) && this.button(t('alert.hotel.error.kudora'), clearKudoraPoint);
    const actions = drop
      ? [drop, this.button(t('alert.hotel.error.close'))]
      : [this.button(t('alert.hotel.button.search'), startOver)];
    // Part of the translation key. A code from the two lists, or an expired booking, puts its
    // lowercase form and a dot before `header` and `title`; any other code, or none, gives plain
    // `alert.hotel.confirm.booking.header`. An expired booking thus has its own text, but still
    // the button that starts over.
    const reason = drop || code === Code.BOOKING_EXPIRED ? `${code.toLowerCase()}.` : '';
    const text = (part: 'header' | 'title') => t(`alert.hotel.confirm.booking.${reason}${part}`);
    this.show(text('header'), text('title'), actions);
  }

  /** Every button closes the dialog. */
  private button(text: string, action?: () => unknown): AlertAction {
    return {
      text,
      onPress: () => {
        // Closes before acting, because an action may show a dialog of its own, which a later
        // close would take away.
        this.AlertStore.close();
        action?.();
      },
    };
  }

  private show(header: string, title: string, actions: readonly AlertAction[], buttonRow = false): void {
    this.AlertStore.show({ header, title, iconCommon: 'error', actions, buttonRow });
  }
}

export const HotelAlertManager = new HotelAlerts('HotelRootStore');
