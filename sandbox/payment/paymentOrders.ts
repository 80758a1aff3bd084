import { Refusal } from '../reply.ts';
import type { OpenPayment } from '../world.ts';

/** What a product asks to have paid. */
export interface PaymentOrder {
  readonly product: 'flight' | 'hotel' | 'tour' | 'activities' | 'car';
  readonly bookingNumber: string;
  /** The title on the control page: "Flight BKK-CNX". */
  readonly title: string;
  readonly amount: number;
  readonly currency: string;
  expires: Date;
  /** Turns the booking to paid. */
  readonly onPaid?: (payment: Payment) => void;
}

export interface Payment extends PaymentOrder {
  readonly reference: string;
  /** `channel` is "CREDIT_CARD", "THAIQR", "COUNTER_PAYMENT" or "COUNTER_SERVICE"; `fee` is what it took on top. */
  paid?: { readonly at: Date; readonly channel: string; readonly fee: number; readonly cardType?: string };
}

/** Cards cost two per cent, to the satang; of the two kinds of counters one takes 15 baht. */
export const feeOf = (channel: string, amount: number): number =>
  channel === 'CREDIT_CARD' ? Math.round(amount * 2) / 100 : channel === 'COUNTER_SERVICE' ? 15 : 0;

export const paymentStatus = ({ paid, expires }: Payment): 'open' | 'paid' | 'expired' =>
  paid ? 'paid' : expires.getTime() > Date.now() ? 'open' : 'expired';

/** The payments of all products by their reference: products create them, the payment service settles them. */
export class PaymentOrders {
  private readonly byReference = new Map<string, Payment>();
  private readonly shown: OpenPayment[];
  /** Told of every payment that was settled. */
  readonly listeners = new Set<(payment: Payment) => void>();

  /** `shown` is the control page's list of those that can still be paid. */
  constructor(shown: OpenPayment[]) {
    this.shown = shown;
  }

  create(order: PaymentOrder): Payment {
    const payment: Payment = { ...order, reference: `PAY${String(this.byReference.size + 1).padStart(5, '0')}` };
    this.byReference.set(payment.reference, payment);
    if (paymentStatus(payment) === 'open')
      this.shown.push({
        ...payment,
        ways: {
          'Paid by QR': () => this.pay(payment, 'THAIQR'),
          'Paid at a counter': () => this.pay(payment, 'COUNTER_PAYMENT'),
          'Paid at a service counter': () => this.pay(payment, 'COUNTER_SERVICE'),
          'Expire now': () => this.expire(payment),
        },
      });
    return payment;
  }
  find(reference: string): Payment | undefined {
    return this.byReference.get(reference);
  }

  pay(payment: Payment, channel: string, fee = feeOf(channel, payment.amount), cardType?: string): void {
    const status = paymentStatus(payment);
    this.hide(payment);
    if (status !== 'open') throw new Refusal('PAYMENT', `This payment is ${status}`, 409);
    this.settle(payment, channel, fee, cardType);
  }
  /** Notes what was paid in time, although that may be over by now. */
  settle(payment: Payment, channel: string, fee = feeOf(channel, payment.amount), cardType?: string): void {
    this.hide(payment);
    payment.paid = { at: new Date(), channel, fee, cardType };
    payment.onPaid?.(payment);
    this.tell(payment);
  }
  expire(payment: Payment): void {
    payment.expires = new Date();
    this.hide(payment);
    this.tell(payment);
  }

  private tell(payment: Payment): void {
    for (const listener of this.listeners) listener(payment);
  }

  private hide({ reference }: Payment): void {
    const at = this.shown.findIndex((entry) => entry.reference === reference);
    if (at >= 0) this.shown.splice(at, 1);
  }
}
