import { APIManager } from '@/core/network/APIManager';
import { ContentAPIRequest, contentRecords } from '@/core/network/ContentAPIRequest';
import { Fields } from '@/core/network/Fields';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { type CardTypeLayout, readCardTypes } from '../models/CardTypeLayout';
import { ChannelImage } from '../models/ChannelImage';
import { orderOf } from '../models/orderOf';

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

class CounterEntry {
  readonly key: string;
  readonly icon: ChannelImage;
  readonly order: number;
  constructor(attributes: unknown) {
    const fields = new Fields(attributes);
    this.key = fields.text('key');
    this.icon = new ChannelImage(fields.value('logo'));
    this.order = orderOf(fields);
  }
}

/** The card types and counters that payments know, in their order; absent until they have loaded. */
class PaymentChannels {
  TYPECREDITCARD?: readonly CardTypeLayout[];
  TYPECOUNTERPAY?: readonly CounterEntry[];

  /** Nobody waits for the tables: a payment works without their logos. */
  init(): void {
    for (const load of [this.fetchCounter(), this.fetchCreaditCard()]) load.catch(() => {});
  }

  async fetchCreaditCard(): Promise<'success'> {
    const records = contentRecords(await APIManager.fetch(new PaymentCreditCardsAPIRequest()));
    this.TYPECREDITCARD ??= readCardTypes(records);
    return 'success';
  }
  async fetchCounter(): Promise<'success'> {
    const records = contentRecords(await APIManager.fetch(new PaymentCounterPaysAPIRequest()));
    this.TYPECOUNTERPAY ??= records.map((record) => new CounterEntry(record)).sort((a, b) => a.order - b.order);
    return 'success';
  }

  /** How a payment was made: its channel and, for a card, the logo of its type. */
  getIconTypePayment(key: string, cardType?: string): { type: string; iconType?: ChannelImage } {
    const type = cardType?.toLowerCase();
    return { type: key, iconType: this.TYPECREDITCARD?.find((card) => type && card.key === type)?.icon };
  }
}

export const PaymentChannelManager = new PaymentChannels();
