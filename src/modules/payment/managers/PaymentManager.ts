/*
 * Fetches the layout of the channels, then the state of one payment reference, and joins the two
 * into a reply with channels, order and payment. The layout is kept on the instance, and `default`
 * is the instance that the payment checks share.
 */
import { StorageManager } from '@/core/device/StorageManager';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { requiredRecord } from '@/core/network/required';
import { PaymentChannelRetrieveAPIRequest, PaymentChannelSupoortAPIRequest } from '../api/paymentRequests';
import { PaymentChannelRetrieveResponse } from '../models/PaymentChannelRetrieveResponse';
import { PaymentChannelSupportResponse } from '../models/PaymentChannelSupportResponse';

export type PaymentReply = Pick<PaymentChannelRetrieveResponse, 'channels' | 'order' | 'paid'>;

/** Asks what can be done with a payment reference. */
export class PaymentManager {
  static readonly default = new PaymentManager();

  readonly key = 'PaymentChannelSupoort';
  /**
   * Replaced only by a successful load, so a failed one leaves the layout before it in place.
   */
  paymentChannelSupport = new PaymentChannelSupportResponse();

  /** Fails with the reply of the service that refused. */
  async fetchPaymentChannel({ payment_ref }: { payment_ref: string }): Promise<PaymentReply> {
    // The layout has to come first, as the reply below is read with it; if it cannot be loaded,
    // the reference is not asked about at all.
    await this.fetchPaymentChannelSupoort();
    const { data } = await APIManager.fetch(new PaymentChannelRetrieveAPIRequest(payment_ref));
    const { status, channels, order, paid } = new PaymentChannelRetrieveResponse(data, this.paymentChannelSupport);
    // "404" becomes the number 404; a status that is no number gives undefined.
    if (status !== '200') throw new APIResponse({}, false, Number(status) || undefined);
    return { channels, order, paid };
  }

  /** Asked anew each time: a channel can be switched off at any moment. */
  async fetchPaymentChannelSupoort(): Promise<'success'> {
    try {
      const reply = await APIManager.fetch(new PaymentChannelSupoortAPIRequest());
      this.paymentChannelSupport = new PaymentChannelSupportResponse(requiredRecord(reply, 'data', 'attributes'));
      return 'success';
    } finally {
      // Written after a failure, too. The write is not awaited and its errors are dropped, so it
      // changes neither the result nor the error of the load.
      const note = JSON.stringify({ data: [], updateAt: new Date().toISOString() });
      void StorageManager.default.setData([[this.key, note]]).catch(() => {});
    }
  }

  getDataFromStorage(): Promise<string | undefined> {
    return StorageManager.default.getData(this.key);
  }
}
