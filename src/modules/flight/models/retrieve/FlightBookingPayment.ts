/*
 * Reads the payment part of a booking reply into read-only objects. The payment's constructor
 * takes the flat fields itself and gives the nested price and documents to their own classes. Both
 * are built even when nothing has been paid, so callers check the fields inside them and not the
 * objects.
 */
import { Fields } from '@/core/network/Fields';

/** The addresses of a booking's papers; none before there is one. */
export class PaymentDocuments {
  readonly invoice: string | undefined;
  readonly receipt: string | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.invoice = fields.optionalText('invoice');
    this.receipt = fields.optionalText('receipt');
  }
}

/** What was paid, as the service wrote it. */
export class PaymentPrice {
  /**
   * Only `fee` has a known type; other keys are `unknown` and must be checked before use.
   */
  readonly json: { readonly fee?: number; readonly [more: string]: unknown };

  constructor(reply?: unknown) {
    // Keeps the service's other keys as they came and puts `fee` last, so the value read as a
    // number replaces the raw one. `{ total: 500 }` becomes `{ total: 500, fee: undefined }`. A
    // null reply passes the `typeof` test, but spreading null adds nothing.
    this.json = { ...(typeof reply === 'object' ? reply : {}), fee: new Fields(reply).optionalNumber('fee') };
  }
}

export class FlightBookingPayment {
  readonly paid: boolean;
  readonly status: string | undefined;
  readonly referenceKey: string | undefined;
  readonly channel: string | undefined;
  readonly creditCardLast4Digits: string | undefined;
  readonly creditCardType: string | undefined;
  readonly paymentDate: string | undefined;
  readonly createdAt: string | undefined;
  readonly updatedAt: string | undefined;
  readonly thaiQRRawData: string | undefined;
  readonly thaiQRProviderNameTH: string | undefined;
  readonly thaiQRProviderNameEN: string | undefined;
  readonly confirmedPaymentPrice: PaymentPrice;
  /** Names the payment to the payment screens. */
  readonly SBPPaymentRef: string | undefined;
  readonly paymentDocuments: PaymentDocuments;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    // A plain boolean, unlike the optional texts below, which can be undefined.
    this.paid = fields.flag('paid');
    this.status = fields.optionalText('status');
    this.referenceKey = fields.optionalText('referenceKey');
    this.channel = fields.optionalText('channel');
    this.creditCardLast4Digits = fields.optionalText('creditCardLast4Digits');
    this.creditCardType = fields.optionalText('creditCardType');
    this.paymentDate = fields.optionalText('paymentDate');
    this.createdAt = fields.optionalText('createdAt');
    this.updatedAt = fields.optionalText('updatedAt');
    this.thaiQRRawData = fields.optionalText('thaiQRRawData');
    this.thaiQRProviderNameTH = fields.optionalText('thaiQRProviderNameTH');
    this.thaiQRProviderNameEN = fields.optionalText('thaiQRProviderNameEN');
    // Wrapped without a check of `paid`: an unpaid booking gets a price whose fee may be
    // undefined.
    this.confirmedPaymentPrice = new PaymentPrice(fields.value('confirmedPaymentPrice'));
    this.SBPPaymentRef = fields.optionalText('SBPPaymentRef');
    this.paymentDocuments = new PaymentDocuments(fields.value('paymentDocuments'));
  }
}
