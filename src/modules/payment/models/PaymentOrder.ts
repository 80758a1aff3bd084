/*
 * Reads the order that comes with a payment reference into typed fields. Its values are copied one
 * by one through Fields, except for `payload`, which arrives as JSON text and is parsed on its
 * own.
 */
import { Fields } from '@/core/network/Fields';

interface PaymentRedirects {
  readonly failRedirect: string;
  readonly successRedirect: string;
}

/** The order behind a payment reference. */
export class PaymentOrder {
  readonly amount: number;
  /** The transaction, as its receipt names it. */
  readonly order_ref: string;
  readonly time_expire: string;
  readonly lang_code: string;
  readonly redirect_url: string;
  /** Names the order to the bank's page. */
  readonly ref1: string;
  /** The booking number. */
  readonly ref2: string;
  readonly secure_hash: string;
  /**
   * Undefined when the text could not be read, so users of the redirects must check for it first.
   */
  readonly payload?: PaymentRedirects;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.amount = fields.number('amount');
    this.order_ref = fields.text('order_ref');
    this.time_expire = fields.text('time_expire');
    this.lang_code = fields.text('lang_code');
    this.redirect_url = fields.text('redirect_url');
    this.ref1 = fields.text('ref1');
    this.ref2 = fields.text('ref2');
    this.secure_hash = fields.text('secure_hash');
    this.payload = this.getPayload(fields.text('payload'));
  }

  /**
   * Parses the text and takes both redirects from its `callback` record.
   */
  private getPayload(text: string): PaymentRedirects | undefined {
    try {
      const callback = new Fields(JSON.parse(text)).record('callback');
      return {
        failRedirect: callback.text('payment_fail_web_redirect'),
        successRedirect: callback.text('payment_success_web_redirect'),
      };
    } catch {
      // JSON.parse throws on malformed and on empty text; catching it here keeps the rest of the
      // order usable.
      return undefined;
    }
  }
}
