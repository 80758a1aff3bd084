/*
 * Presses "pay" on the confirm screen against a simulated service and checks what was sent, what
 * the service then holds, and what the traveller sees. One offer is searched for at the start and
 * shared; before each test a new root store signs in and puts that offer in the cart as a
 * reservation for two adults. The simulated service lives on through all tests, so its bookings,
 * orders and mails pile up.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { StorageManager } from '@/core/device/StorageManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { KudoraManager } from '@/modules/loyalty/points/managers/KudoraManager';
import { TaxInvoiceManager } from '@/modules/payment/taxInvoice/TaxInvoiceManager';
import { TaxInvoiceModel } from '@/modules/payment/taxInvoice/TaxInvoiceModel';
import { inDays, searchFlights } from '../../../../../test/searchFlights';
import { startServices } from '../../../../../test/services';
import { FlightAlertManager } from '../../managers/FlightAlertManager';
import { ReservationManager } from '../../managers/ReservationManager';
import { SearchManager } from '../../managers/SearchManager';
import type { SearchResult } from '../../models/results/SearchResult';
import type { CartStore } from './CartStore';
import type { ReservationConfirmUIStore } from './ReservationConfirmUIStore';

const { world } = await startServices();
let root: RootStore;
let cart: CartStore;
let store: ReservationConfirmUIStore;
let offer: SearchResult;

beforeAll(async () => {
  world.flights.usualStream.ms = 20;
  const offers = (await searchFlights({ departureDate: inDays(40) })).at(-1)?.readOffers() ?? [];
  // Offers with an availability of 0 are passed over. The `!` only quiets the type checker: with
  // no match `offer` stays undefined.
  offer = offers.findLast(({ availability }) => availability !== 0)!;
  await KudoraManager.fetch();
});

beforeEach(async () => {
  // Emptied in place, since the service outlives a test and an unused fault would hit the next
  // one.
  world.faults.length = 0;
  root = RootStore.create();
  FlightAlertManager.init();
  ({ CartStore: cart, ReservationConfirmUIStore: store } = root.FlightRootStore);
  signIn();
  await hold(2);
});
/**
 * Looked up in the service's records at each call, so it follows the reservation now in the cart.
 */
const held = () => world.flights.reservations.get(cart.reservation!.id)!;
/** A reservation that only waits for the last step. */
async function hold(adults: number) {
  cart.init(adults, 0, 0, 'THB');
  await cart.addItemsToCart([offer]);
  // Written straight into the service's record instead of through the forms. Without a contact the
  // booking is refused, which a test below relies on.
  held().contact = { email: 'demo@example.com' };
  for (const traveller of held().travellers) traveller.details = { lastname: 'Jaidee' };
}
const signIn = () => {
  AuthManager.token = world.members.signIn(world.members.byEmail('demo@example.com')!);
  root.AuthStore.setAuthenticated(true, AuthManager.token);
};
const copy = () => StorageManager.default.getData(ReservationManager.RESERVATION_INFO);
/**
 * Call it before the press: it starts the spying, and the function it returns filters the calls
 * made up to then.
 */
const sent = () => {
  const { calls } = vi.spyOn(globalThis, 'fetch').mock;
  return () =>
    calls.filter(([url]) => String(url).endsWith('/api/reservation')).map(([, call]) => JSON.parse(String(call?.body)));
};

it('books once however often it is pressed, at the price on the screen', async () => {
  await store.init();
  const { discounts } = cart;
  discounts.onCouponChange([{ code: 'FLY300', discount: 300, using: true, availableWithKudora: true }]);
  // The points load on their own after the coupon changes, so the test waits for a list that is
  // not empty.
  await expect.poll(() => discounts.kudoraData.data).not.toEqual([]);
  expect(discounts.hasKudoraPoint).toBe(true);
  const [points] = discounts.kudoraData.data;
  discounts.onKudoraChange(points!);
  // Read before the press, with both discounts chosen, as the price to compare the booking with.
  const { totalPrice, reservation } = cart;

  const calls = sent();
  // Both presses start before either ends, so the second finds the first still running and gives
  // undefined without a request.
  const [booking, second] = await Promise.all([store.onReservePress(), store.onReservePress()]);
  expect(second).toBeUndefined();
  expect(calls()).toEqual([
    { reservationId: reservation!.id, couponCode: 'FLY300', kudoraId: points!.id, taxInvoiceKey: '' },
  ]);
  expect(booking!.reservation.totalAmount).toBe(totalPrice);
  expect(world.paymentOrders.find(booking!.payment.SBPPaymentRef!)?.amount).toBe(totalPrice);
  expect([await copy(), store.isReserving]).toEqual([undefined, false]);
});

it.each([
  [true, 'TAX1'],
  [false, ''],
])('sends a tax invoice only if one is asked for (%s)', async (openTaxInvoice, taxInvoiceKey) => {
  // Both rows get the same stubbed key, so the empty one in the second row comes from not asking.
  vi.spyOn(TaxInvoiceManager, 'createTaxInvoice').mockResolvedValue(new TaxInvoiceModel({ refKey: 'TAX1' }));
  const calls = sent();
  Object.assign(root.TaxInvoiceGlobalStore, { openTaxInvoice, name: 'Mali' });
  await store.onReservePress();
  expect(calls()).toMatchObject([{ taxInvoiceKey }]);
});

it.each([
  {
    name: 'a refusal',
    spoil: () => Object.assign(held(), { contact: undefined }),
    buttons: 1,
    link: expect.stringContaining('flight/search?from='),
  },
  {
    name: 'a lost connection, when the traveller may also stay',
    spoil: () => world.faults.push({ path: '/api/reservation', kind: 'cut', times: 1 }),
    buttons: 2,
    link: undefined,
  },
])('keeps the travellers after $name', async ({ spoil, buttons, link }) => {
  const search = vi.spyOn(SearchManager, 'deeplinkSearch').mockResolvedValue();
  spoil();
  // The failure is swallowed on the way to the screen, so the press gives undefined and does not
  // reject.
  expect(await store.onReservePress()).toBeUndefined();
  expect([store.isReserving, root.AppStore.loading, root.AlertStore.visible]).toEqual([false, false, true]);
  // The copy is removed only after a booking that did not fail, so here it must still be there.
  expect(await copy()).toContain(cart.reservation!.id);
  expect(root.AlertStore.actions).toHaveLength(buttons);
  // The button to stay is put in front, so the last one leads to the search in both cases: one
  // button after a refusal, 1 + 1 = 2 after a lost connection.
  await root.AlertStore.actions?.at(-1)?.onPress();
  expect(search).toHaveBeenCalledWith(link);
});

it.each([
  ['at once', 1],
  ['at the next press, if the line stays down', 2],
])('leads to "my bookings" when only the reply to the booking was lost: %s', async (_name, presses) => {
  const navigate = vi.spyOn(DeeplinkManager.navigation, 'navigate');
  const ask = globalThis.fetch;
  vi.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...call) => {
    // The request does reach the service first, so the booking is made although the caller sees an
    // error.
    await ask(...call);
    // One press gives 1 - 1 = 0 cuts, and the lookup that follows finds the booking. Two presses
    // give 1, so the first lookup is lost too and only the second press finds it.
    world.faults.push({ path: '/api/reservation/', kind: 'cut', times: presses - 1 });
    throw new TypeError('The connection was lost');
  });
  if (presses > 1) await store.onReservePress();
  // Closes the alert left by a failed first press, so that the check at the end speaks of the last
  // press alone.
  root.AlertStore.close();
  expect(await store.onReservePress()).toBeUndefined();
  expect(navigate.mock.calls).toEqual([['MyBookingTab']]);
  expect([held().booking !== undefined, root.AlertStore.visible, await copy()]).toEqual([true, false, undefined]);
});

it('has the booking mailed, and its receipt once it is paid', async () => {
  const { key } = (await store.onReservePress())!;
  world.paymentOrders.pay(held().booking!.payment, 'THAIQR');
  // The newest mail comes first, so the receipt stands before the booking, and the slice leaves
  // out mails of earlier tests.
  expect(world.outbox.slice(0, 2)).toMatchObject([
    { to: 'demo@example.com', subject: `Your receipt for ${key}` },
    { to: 'demo@example.com', subject: `Your booking ${key}` },
  ]);
});
