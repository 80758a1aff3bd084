/*
 * Describes each way to pay and carries out the one that is pressed. Both presses go through
 * `reserve`, which gathers the order, the people and the add-ons from the neighbouring stores and
 * lets one reservation run at a time. Paying now then looks up the booked price, leaves the
 * booking steps and opens the payment; paying at the counter ends in
 * `CarPaymentedUIStore.setComfirmData`. `paynowPayment` joins in at the look-up, for a booking
 * that exists already.
 */
import type { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { moneyText } from '@/core/locale/moneyText';
import { t } from '@/core/locale/Translations';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { OneAtATime } from '@/core/state/OneAtATime';
import { whileBusy } from '@/core/state/whileBusy';
import { toPayment } from '@/modules/payment/hooks/useNavigateToPayment';
import { CarAlertManager } from '../../managers/CarAlertManager';
import type { CarPayment, DescribePayment } from '../../models/booking/CarPayment';
import type { CarPaymentType, CarReservation } from '../../models/booking/CarReservation';
import { sheetClosed } from '../sheetClosed';

/** A way to pay, as its card and its dialog show it. */
export interface PaymentOption {
  readonly visible: boolean;
  readonly disable: boolean;
  readonly text: string;
  readonly subtext: string;
  readonly recommend: boolean;
  /** Tells of the chosen points. */
  readonly kudora?: string;
  readonly price?: number;
  /** The price before discounts. */
  readonly fullprice?: number;
  readonly onPress?: (describe: DescribePayment) => Promise<void>;
}

/**
 * Keeps the agreed amount apart, because `booked` may replace `pricedCar` with the one of the
 * service: agreed 4000, booked 4180.
 */
type AgreedPayment = CarPayment & { readonly agreedAmount: number };

/**
 * Picks the two flags, so that nothing else of the configuration entry is spread into the option.
 */
function switchOf(key: string): Pick<PaymentOption, 'visible' | 'disable'> {
  const { visible, disable } = AppMenuConfigManager.get(key);
  return { visible, disable };
}

/** The ways to pay for the selection, and what each does. */
export class CarComfirmtionStore {
  /**
   * Shared by both ways to pay and by `paynowPayment`: while one is under way, another press sends
   * nothing.
   */
  private readonly booking = new OneAtATime();

  constructor(readonly rootStore: RootStore) {}

  /**
   * Reads the stores afresh on each call, so the prices are those of the moment. A caller that
   * needs the agreed price must take it before the stores change.
   */
  paymentTypeData(type: CarPaymentType): PaymentOption {
    const { CarSelectedUIStore, CarAddOnUIStore, CarComfirmUIStore } = this.rootStore.CarRootStore;
    const { payNow, payAtCounter } = CarSelectedUIStore.counterSelected ?? {};
    // A missing price counts as 0, which leaves the add-ons alone. With a normal price of 3930 and
    // add-ons of 850 it gives 4780.
    const withAddOns = (price = 0) => CarAddOnUIStore.getBalanceTotal(price);
    const { discount } = CarComfirmUIStore.kudoraPoint;
    switch (type) {
      case 'PAY_NOW':
        // `price` has points and coupon taken off, `fullprice` has not: 3700 beside 4780 when 300
        // points are chosen.
        return {
          ...switchOf('carRental.paymentType.now'),
          text: t('car.rental.payment.type3'),
          subtext: t('car.rental.payment.type4'),
          recommend: true,
          kudora: discount > 0 ? t('carRental.payment.type.kudora', { value: moneyText(discount) }) : '',
          price: CarComfirmUIStore.totalPrice,
          fullprice: withAddOns(payNow?.normal),
          onPress: (describe) => this.payNow(describe),
        };
      case 'PAY_LATER':
        // Both prices leave discounts out, as `reserve` sends none for the counter.
        return {
          ...switchOf('carRental.paymentType.counter'),
          text: t('car.rental.payment11'),
          subtext: t('car.rental.payment2'),
          recommend: false,
          price: withAddOns(payAtCounter?.price),
          fullprice: withAddOns(payAtCounter?.normal),
          onPress: () => this.payAtCounter(),
        };
      case 'PAY_PARTIAL':
        // Has neither a price nor `onPress`, so callers must allow for both being absent.
        return {
          ...switchOf('carRental.paymentType.partial'),
          text: t('car.rental.payment.type1'),
          subtext: t('car.rental.payment.type2'),
          recommend: false,
        };
    }
  }

  /** Hands a booking that waits for its payment to the payment screens. */
  async paynowPayment(payment: CarPayment, describe: DescribePayment): Promise<void> {
    // Only the look-up runs under the guard and the loading state. `open` comes after them, since
    // it may wait for the traveller to answer a question about the price.
    await this.open(await this.booking.run(() => whileBusy(() => this.booked(payment))), describe);
  }

  private async payNow(describe: DescribePayment): Promise<void> {
    const { CarSelectedUIStore, CarComfirmUIStore, CarPaymentedUIStore } = this.rootStore.CarRootStore;
    const payment = await this.reserve('PAY_NOW', async (reservation) => {
      // Taken before the first wait. The stores may be emptied by the time the payment opens, and
      // it must still show what was agreed to.
      const shown = {
        carData: CarSelectedUIStore.carData,
        pricedCar: CarComfirmUIStore.pricedCar,
        fullPrice: this.paymentTypeData('PAY_NOW').fullprice ?? 0,
        contact: reservation.contact,
      };
      try {
        // `made` is undefined when the order turned out to be booked with other details and that
        // booking is already on show. It passes through without an alert, and `open` then does
        // nothing.
        return await whileBusy(async () => {
          const made = await CarPaymentedUIStore.paymentCar(reservation);
          return made && this.booked({ ...shown, bookingId: made.bookingId, paymentRef: made.paymentRef });
        });
      } catch {
        // A rejection of the reservation or of the look-up after it ends here; undefined keeps
        // `open` from leaving the steps, so the traveller can try again.
        CarAlertManager.failure();
        return undefined;
      }
    });
    await this.open(payment, describe);
  }

  private payAtCounter(): Promise<void> {
    const { CarSelectedUIStore, CarPaymentedUIStore } = this.rootStore.CarRootStore;
    // Worked out at the press, before anything is sent: this is the amount that the booked one is
    // compared with.
    const due = { amountDue: this.paymentTypeData('PAY_LATER').price ?? 0, currency: CarSelectedUIStore.currency };
    return this.reserve('PAY_LATER', async (reservation) => {
      // `reserve` has just hidden the centre modal; the wait comes before `setComfirmData`, which
      // navigates and may raise an alert.
      await sheetClosed();
      await CarPaymentedUIStore.setComfirmData(reservation, due);
    });
  }

  /** One reservation at a time, made of what stands at the confirmation. */
  private async reserve<Outcome>(
    paymentKey: CarReservation['paymentKey'],
    send: (reservation: CarReservation) => Promise<Outcome>,
  ): Promise<Outcome | undefined> {
    const { CarSelectedUIStore, CarContactUIStore, CarAddOnUIStore, CarComfirmUIStore } = this.rootStore.CarRootStore;
    const { dataSelected } = CarSelectedUIStore;
    const { contactor: contact, diver: driver } = CarContactUIStore.contactUser;
    // Closes the dialog even when the next line finds nothing to reserve.
    this.rootStore.ModalStore.setVisible('center', false);
    // Without an order and both people nothing is sent, and the caller gets undefined, the same as
    // for a press that is turned away.
    if (!dataSelected || !contact || !driver) return undefined;
    // The counter's price takes nothing off: points or a coupon would be spent for nothing.
    const isDiscounted = paymentKey === 'PAY_NOW';
    // The lists go in whole, with unchosen items at quantity 0. `CarAddOnUIStore` replaces its
    // lists instead of changing them, so a later edit does not reach a reservation that is being
    // sent.
    return this.booking.run(() =>
      send({
        requestKey: dataSelected.requestKey,
        bookingId: dataSelected.bookingId,
        paymentKey,
        contact,
        driver,
        coverages: CarAddOnUIStore.coverages,
        equipments: CarAddOnUIStore.equipments,
        kudoraId: isDiscounted ? CarComfirmUIStore.kudoraPoint.id : -1,
        couponCode: isDiscounted ? CarComfirmUIStore.coupon.code : '',
      }),
    );
  }

  /** The payment at the price that the service has booked, beside the one that was agreed to. */
  private async booked(payment: CarPayment): Promise<AgreedPayment> {
    const { CarViewBookingStore } = this.rootStore.CarRootStore;
    // The surname must be the one that the booking was made with, hence the contact of the payment
    // and not the one in the store.
    await CarViewBookingStore.retrieve(payment.bookingId, payment.contact.familyName);
    const booked = CarViewBookingStore.held(payment.bookingId)?.pricedCar;
    const agreedAmount = payment.pricedCar.total;
    // A booking that is not held, or whose total is 0, leaves the shown price in place.
    return { ...payment, pricedCar: booked?.total ? booked : payment.pricedCar, agreedAmount };
  }

  /** Leaves every step behind, but not before the payment can open: beneath it lies the search form. */
  private async open(payable: AgreedPayment | undefined, describe: DescribePayment): Promise<void> {
    if (!payable) return;
    // `describe` gets the plain payment; the agreed amount is added to its result afterwards, for
    // `toPayment`.
    const { agreedAmount, ...payment } = payable;
    DeeplinkManager.navigation.reset(1, [{ name: MainStack.Home }, { name: MainStack.CarStack }]);
    // Or an alert about a discount takes the place of the question about the price.
    this.rootStore.CarRootStore.CarComfirmUIStore.discounts.clear();
    await toPayment({ ...describe(payment), agreedAmount });
  }
}
