/*
 * Checks that the grouped price rows of a reservation show the right amounts and sum up to its
 * total. The reservation runs through bookedPrices and priceGroups as real code, with nothing
 * mocked.
 */
import { expect, it } from 'vitest';
import { Translations } from '@/core/locale/Translations';
import { Reservation } from '../../models/booking/Reservation';
import { bookedPrices } from '../../stores/booking/bookedPrices';
import { priceGroups } from './priceGroups';

const bag = (price: number, weight: number) => ({ category: 'BAGGAGE', name: '', price, weight });
/**
 * Every fare sells for 100 less than its full price, so two journeys give the 200 off, and two
 * taxes of 50 give the 100.
 */
const info = (fare: number, purchasedSSRs: object[] = []) => ({
  passenger: { uuid: 'a', type: 'adult' },
  charges: [
    { category: 'FARE', sellingPrice: fare - 100, fullPrice: fare },
    { category: 'TAX', sellingPrice: 50, fullPrice: 50 },
  ],
  purchasedSSRs,
  purchasedSSRsSellingPrice: 0,
});
const meal = { category: 'MEAL', name: 'Rice', price: 90 };
/**
 * The total comes to 4,890.
 */
const reservation = new Reservation({
  currency: { code: 'THB' },
  reserved: true,
  // 1,000 + 2,000, 20 kg for 600 out and 700 back, 30 kg for 900, a meal for 90, taxes, less 200 and a coupon
  totalAmount: 1000 + 2000 + 600 + 700 + 900 + 90 + 100 - 200 - 300,
  couponDiscount: { code: ['FLY300', 'MORE'], discountedAmount: 300 },
  journeys: [
    { bookingKey: '1', bookingInfo: [info(1000, [meal, bag(600, 20)])] },
    { bookingKey: '2', bookingInfo: [info(2000, [bag(700, 20), bag(900, 30)])] },
  ],
});

Translations.addResource({
  lng: 'en',
  ns: 'translation',
  resources: { 'add.on.purchased.list.type.baggage': '{{value}} kg' },
});

// The two 20 kg bags share a row, 600 + 700 = 1,300, though they belong to different journeys; the
// 30 kg bag has its own.
it('lists real prices that add up to the total, also of the same bag at two prices', () => {
  const prices = bookedPrices(reservation);
  // The 25 is an extra fee outside the reservation, hence the + 25 at the end: 4,915.
  const groups = priceGroups(prices, 25);
  const amounts = groups.map(({ rows }) => rows.map(({ value }) => value.replace(' THB', '')));
  expect(amounts).toEqual([
    ['1,000', '2,000'],
    ['1,300', '900', '90'],
    ['100', '25'],
    ['-200', '-300'],
  ]);
  expect(groups[1]?.rows.map(({ title }) => title)).toEqual(['2 x ', '1 x ', '1 x ']);
  // Removes one comma for each amount, which is enough below a million.
  const sum = amounts.flat().reduce((total, amount) => total + Number(amount.replace(',', '')), 0);
  expect(sum).toBe(prices.totalPrice + 25);
});
