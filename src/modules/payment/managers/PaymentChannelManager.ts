import { APIManager } from '@/core/network/APIManager';
import { contentRecords } from '@/core/network/ContentAPIRequest';
import { PaymentCounterPaysAPIRequest, PaymentCreditCardsAPIRequest } from '../api/paymentRequests';
import { type CardTypeLayout, readCardTypes } from '../models/CardTypeLayout';
import type { ChannelImage } from '../models/ChannelImage';
import { type ProviderLogo, readProviderLogos } from '../models/PaymentChannelSupportResponse';

/** The card types and counters that payments know, in their order; absent until they have loaded. */
class PaymentChannels {
  TYPECREDITCARD?: readonly CardTypeLayout[];
  TYPECOUNTERPAY?: readonly ProviderLogo[];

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
    this.TYPECOUNTERPAY ??= readProviderLogos(records);
    return 'success';
  }

  /** How a payment was made: its channel and, for a card, the logo of its type. */
  getIconTypePayment(key: string, cardType?: string): { type: string; iconType?: ChannelImage } {
    const type = cardType?.toLowerCase();
    return { type: key, iconType: this.TYPECREDITCARD?.find((card) => type && card.key === type)?.icon };
  }
}

export const PaymentChannelManager = new PaymentChannels();
