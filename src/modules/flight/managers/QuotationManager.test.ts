/*
 * Covers the path from a query to a priced quotation with a stubbed `fetch`, and then the sums and
 * validity rules of the two models on their own. The passenger types are loaded once up front and
 * shared by the tests, so a test that removes one has to bring it back.
 */
import { expect, it, vi } from 'vitest';
import { PassengerManager } from '@/modules/checkout/managers/PassengerManager';
import { PassengerTypeEnum } from '@/modules/checkout/models/PassengerTypeEnum';
import { startServices } from '../../../../test/services';
import { QuotationURLQuery } from '../api/QuotationURLQuery';
import { QuotationResponse } from '../models/booking/QuotationResponse';
import { QuotationManager } from './QuotationManager';

await startServices();
await PassengerManager.init();

const fare = (passengerIndex: number, rest: object = {}) => ({ passengerIndex, journeyIndex: 0, ...rest });
/**
 * Builds a new Response for each call, because a body can be read only once.
 */
const answer = (...data_list: object[]) =>
  vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ data: { reservationId: 7, data_list } }));
const query = (values = {}) =>
  new QuotationURLQuery({ bookingKeys: ['a', 'a'], adultCount: 2, infantCount: 1, currency: 'THB', ...values });

it('names every traveller on every journey, adults first', async () => {
  // The reply names traveller 2 before traveller 0, while the quotation is expected to list 0
  // first.
  const { calls } = answer(fare(2), fare(0)).mock;
  const quotation = await QuotationManager.fetchQuotation(query());
  // Two adults and one infant make indexes 0 to 2. The repeated key stays two journeys, and each
  // one names all three travellers.
  const bookingInformation = [0, 1, 2].map((passengerIndex) => ({ passengerIndex, ancillaryKeys: [] }));
  expect(JSON.parse(String(calls[0]?.[1]?.body))).toEqual({
    currency: 'THB',
    passengers: [{ typeId: 1 }, { typeId: 1 }, { typeId: 3 }],
    journeys: [
      { bookingKey: 'a', bookingInformation },
      { bookingKey: 'a', bookingInformation },
    ],
  });
  expect(quotation.reservationId).toBe('7');
  expect(quotation.fares.map(({ passengerType }) => passengerType)).toEqual(['adult', 'infant']);
});

it('leaves nobody out whose kind the service has not named, and asks for it again', async () => {
  PassengerManager.passengerTypesDictinary.delete(PassengerTypeEnum.INFANT);
  const ask = answer(fare(0));
  // The types are looked up before the request is built, so a missing one rejects before anything
  // is sent.
  await expect(QuotationManager.fetchQuotation(query())).rejects.toThrow();
  expect(ask).not.toHaveBeenCalled();
  // The stub answers any request with a quotation, so it has to go before the types are loaded
  // again.
  ask.mockRestore();
  await PassengerManager.init();
  expect(PassengerManager.typeOf(PassengerTypeEnum.INFANT).id).toBe('3');
});

it('refuses a price that belongs to nobody', async () => {
  // The query has three travellers, so index 3 is one past the last.
  answer(fare(3));
  await expect(QuotationManager.fetchQuotation(query())).rejects.toThrow();
});

it('adds up the price lines', () => {
  const line = (category: string, sellingPrice: number, rest = {}) => ({
    category,
    sellingPrice,
    fullPrice: sellingPrice,
    ...rest,
  });
  // The selling prices add up to 1000 + 100 + 20 + 40 + 60 = 1220, the total that this traveller's
  // fare states.
  const amounts = [
    line('FARE', 1000, { fullPrice: 1300, kudoraPrice: 950, customerSellingPrice: 950 }),
    ...[line('TAX', 100), line('FEE', 20), line('APP_SERVICE_FEE', 40), line('FUEL', 60)],
  ];
  const guest = { totalSellingPrice: 1220, totalCustomerSellingPrice: 0, refundable: true };
  const quotation = new QuotationResponse({
    data_list: [fare(1, { ...guest, totalSellingPrice: 900 }), fare(0, { ...guest, amounts, changable: true })],
  });
  // The total is 900 + 1220 = 2120. The discount of 50 is the fare line's 1000 less the customer's
  // 950.
  expect(quotation).toMatchObject({
    totalSellingPrice: 2120,
    standardPrice: 1220,
    totalDiscount: 50,
    refundable: true,
  });
  // Tax is 100 + 20, and the service fee of 40 brings it to 160; fuel is in neither. The discount
  // here starts from the full price: 1300 - 950 = 350.
  expect(quotation.fares[0]).toMatchObject({ tax: 120, taxAndFee: 160, sellingPrice: 1220, totalDiscount: 350 });
  // One traveller's fare cannot be changed, so the whole quotation cannot.
  expect(quotation.changable).toBe(false);
  expect(quotation.getConditions(0)).toEqual({ refundable: true, changable: true });
  // No fare belongs to journey 1, which grants nothing.
  expect(quotation.getConditions(1)).toEqual({ refundable: false, changable: false });
});

// The second case lacks a currency and the third an adult count, and either one makes the query
// invalid. Keys given as one string are split at the commas.
it.each([
  [{ adultCount: 1, currency: 'THB' }, [''], true],
  [{ bookingKeys: 'a,b', adultCount: 1 }, ['a', 'b'], false],
  [{ bookingKeys: 'a', currency: 'THB' }, ['a'], false],
])('the question %j', (values, bookingKeys, isValid) => {
  expect(new QuotationURLQuery(values)).toMatchObject({ bookingKeys, isValid });
});
