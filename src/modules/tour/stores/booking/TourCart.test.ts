/*
 * Drives a cart from a real RootStore with short strings of presses, and checks the headcounts,
 * the totals and the traveller slots that follow. The prices come from the period given to
 * cartAfter. Without one the counting cases run on an empty period, since the room rules need no
 * price.
 */
import { expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { travelerSlots } from '../../models/booking/travelerSlots';
import { TourPeriod } from '../../models/detail/TourPeriod';
import { type OccupancyCode, occupancyCodes, type Variant } from '../../models/occupancy';

const codes: Record<string, OccupancyCode> = {
  twin: '1ATwin',
  single: '1ASingle',
  triple: '3A',
  bed: '2A1Cbed',
  nobed: '2A1CNobed',
};

/** "+twin -bed:NT" */
function cartAfter(presses: string, period: object = {}) {
  const cart = RootStore.create().TourRootStore.TourCart;
  cart.init(new TourPeriod(period));
  for (const press of presses.split(' ')) {
    // The sign is cut off first, and a press without a colon means HT: "-bed" takes a bed child
    // from HT, "-bed:NT" from NT.
    const [name = '', variant = 'HT'] = press.slice(1).split(':');
    cart[press.startsWith('+') ? 'add' : 'subtract'](codes[name]!, variant as Variant);
  }
  return cart;
}

// Counts are people, not rooms: a twin adds 2, a triple 3. One twin admits one child, so "+twin
// +bed +nobed +bed" ends with a single bed child. Children also depend on twins of their own
// variant: an NT twin admits no HT child.
test.each([
  ['+twin +single +triple +triple', [2, 1, 6, 0, 0]],
  ['-twin -single -triple -bed', [0, 0, 0, 0, 0]],
  ['+single +triple +bed', [0, 1, 3, 0, 0]],
  ['+twin +bed +nobed +bed', [2, 0, 0, 1, 0]],
  ['+twin +twin +bed +nobed -twin', [2, 0, 0, 0, 0]],
  ['+twin +twin +bed -twin', [2, 0, 0, 1, 0]],
  ['+twin +nobed -twin', [0, 0, 0, 0, 0]],
  ['+twin:NT +bed', [0, 0, 0, 0, 0]],
])('%s leaves %j with flights', (presses, counts) => {
  const cart = cartAfter(presses);
  expect(occupancyCodes.map((code) => cart.count(code, 'HT'))).toEqual(counts);
});

test('totals run over both variants, and a discount never swallows a price', () => {
  // Two twins at 900 and one single at 500 make 2300. The discount of 500 counts twice for the
  // twins but not for the single, whose whole price it would take, hence 1000 and not 1500.
  const cart = cartAfter('+twin +single:NT', { dcUpdatePrice: 500, price_1ATwin_HT: 900, price_1ASingle_NT: 500 });
  expect([cart.totalAmount, cart.totalDiscountAmount, cart.totalSellingAmount]).toEqual([2300, 1000, 1300]);
  expect(cart.items.get('price_3A_HT')).toMatchObject({ price: 0, discount: 0 });
});

test('twins with and without flights each have a slot of their own', () => {
  // Slot keys do not name the variant, so the four twin travellers are numbered through from 0 to
  // 3.
  const slots = travelerSlots(cartAfter('+twin:NT +bed:NT +single +twin').items);
  expect(slots.map(({ key }) => key).join(' ')).toBe('1ATwin-0 1ATwin-1 1ATwin-2 1ATwin-3 1ASingle-0 2A1Cbed-0');
});
