/*
 * Expands the head counts of a query into one passenger type per traveller, sends these with the
 * booking keys, and labels the fares that come back. A traveller's position in that array is the
 * only link between request and reply.
 */
import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { CheckoutAPIRequest } from '../api/CheckoutAPIRequest';
import type { QuotationURLQuery } from '../api/QuotationURLQuery';
import { QuotationResponse } from '../models/booking/QuotationResponse';

const { ADULT, CHILD, INFANT } = PassengerTypeEnum;

export const QuotationManager = {
  /** Prices offers for the travellers. The flight service makes a new reservation of them each time. */
  async fetchQuotation(query: QuotationURLQuery): Promise<QuotationResponse> {
    const { bookingKeys, adultCount, childCount, infantCount, currency } = query;
    // Has to finish before `typeOf` is asked below.
    await PassengerManager.init();
    // The order fixes the indexes: with two adults and one infant, index 2 is the infant.
    const travellers = [
      ...Array<PassengerTypeEnum>(adultCount).fill(ADULT),
      ...Array<PassengerTypeEnum>(childCount).fill(CHILD),
      ...Array<PassengerTypeEnum>(infantCount).fill(INFANT),
    ];
    const types = travellers.map((kind) => PassengerManager.typeOf(kind));
    const reply = await APIManager.fetch(new CheckoutAPIRequest(bookingKeys, types, currency));
    const quotation = new QuotationResponse(new Fields(reply.data).value('data'));
    for (const fare of quotation.fares) {
      const traveller = types[fare.passengerIndex];
      // One index outside the array rejects the whole quotation rather than leaving a fare without
      // a type.
      if (!traveller) throw new Error('A fare of the quotation belongs to nobody');
      fare.passengerType = traveller.type;
    }
    return quotation;
  },
};
