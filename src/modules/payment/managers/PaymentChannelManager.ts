import { ContentAPIRequest } from '@/core/network/ContentAPIRequest';
import { ContentTable } from '@/core/network/ContentTable';
import { Fields } from '@/core/network/Fields';
import { ServiceURLs } from '@/core/network/ServiceURLs';

export class PaymentCreditCardsAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/payment-credit-cards`;
  override makeQuery() {
    return { populate: '*' };
  }
}

export class PaymentCounterPaysAPIRequest extends ContentAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/payment-counter-pays`;
  override makeQuery() {
    return { populate: '*' };
  }
}

class PaymentChannel {
  readonly key: string;
  readonly icon: string;
  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.key = fields.text('key');
    this.icon = fields.text('icon.data.attributes.url') || fields.text('logo.data.attributes.url');
  }
}

/** The card types and counters that payments know. */
class PaymentChannels {
  readonly TYPECREDITCARD = new ContentTable(PaymentCreditCardsAPIRequest, PaymentChannel);
  readonly TYPECOUNTERPAY = new ContentTable(PaymentCounterPaysAPIRequest, PaymentChannel);

  /** Nobody waits for the tables: a payment works without their logos. */
  init(): void {
    for (const table of [this.TYPECOUNTERPAY, this.TYPECREDITCARD]) table.fetch().catch(() => {});
  }
}

export const PaymentChannelManager = new PaymentChannels();
