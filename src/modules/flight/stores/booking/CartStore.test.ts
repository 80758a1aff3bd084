/*
 * Drives the cart of a whole RootStore against a test service, `world`, and checks quotes,
 * discounts, late answers and member prices. The offers are searched for once and shared, while
 * the root, the cart, the token and the planned faults are renewed before each test. A test steers
 * the service by pushing entries to `world.faults` ahead of the call they should meet, and then
 * compares the cart with what it held before. Where the cart follows up on its own, the checks
 * poll until the expected state is there.
 */
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { StorageManager } from '@/core/device/StorageManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import type { Navigation } from '@/core/navigation/Navigation';
import { hasSeats, searchFlights } from '../../../../../test/searchFlights';
import { startServices } from '../../../../../test/services';
import { FlightAlertManager } from '../../managers/FlightAlertManager';
import { ReservationManager } from '../../managers/ReservationManager';
import { Reservation } from '../../models/booking/Reservation';
import { SearchResult } from '../../models/results/SearchResult';
import type { CartStore } from './CartStore';

const { world } = await startServices();
let root: RootStore;
let cart: CartStore;
let there: SearchResult;
let other: SearchResult;
let back: SearchResult;

beforeAll(async () => {
  world.flights.usualStream.ms = 20;
  const offers = async (from: string, to: string) => {
    // The last result of the search is the one read. Without any result the list is empty, and the
    // shared offers stay undefined.
    const found = (await searchFlights({ from, to })).at(-1)?.readOffers().filter(hasSeats) ?? [];
    // The cast promises two offers but does not check them. BKK to CNX must yield at least two
    // discounted ones, or `other` is undefined; the member tests need the discount too.
    return found.filter(({ fareDetail }) => fareDetail.routeFare.hasKudoraDiscount) as [SearchResult, SearchResult];
  };
  [there, other] = await offers('BKK', 'CNX');
  [back] = await offers('CNX', 'BKK');
});
beforeEach(async () => {
  // A fault pushed without `times` would otherwise go on into the next test.
  world.faults.length = 0;
  // Cleared before the root is created, so that a member signed in by an earlier test does not own
  // the new cart.
  AuthManager.token = '';
  root = RootStore.create();
  FlightAlertManager.init();
  cart = root.FlightRootStore.CartStore;
  // Three travellers in two groups: the counts 3 and [2, 1] expected further down come from here.
  cart.init(2, 1, 0, 'THB');
});

/**
 * Call it before the requests that matter. What it returns reads the recorded calls only when
 * invoked, so requests sent in between are included.
 */
const quotations = () => {
  const calls = vi.spyOn(globalThis, 'fetch').mock.calls;
  return () => calls.filter(([url]) => String(url).endsWith('/checkout')).map(([, options]) => String(options?.body));
};
const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));
/**
 * Only one matching request is held up, so a later one to the same path can overtake it.
 */
const slow = (path: string, ms = 80) => world.faults.push({ path, kind: 'slow', ms, times: 1 });
/** A reservation as the service may answer it; `total` is what it costs. */
const reply = (id: string, total: number, rest: object = {}) => new Reservation({ id, totalAmount: total, ...rest });

describe('chosen offers', () => {
  it('are priced and held: the reservation costs what was quoted', async () => {
    await cart.addItemsToCart([there, back]);
    const { quotation, reservation } = cart;
    expect(reservation?.id).toBe(quotation?.reservationId);
    expect(cart).toMatchObject({ visibleSummary: true, isPricing: false, passengerCount: 3, isSplitFlight: false });
    expect(cart.totalPrice).toBe(quotation?.totalSellingPrice);
    expect(cart.totalPrice).toBe(cart.sellingPriceWithSSR);
    expect(cart.cartModels.map(({ from, to, direction }) => [from, to, direction])).toEqual([
      ['BKK', 'CNX', 'departure'],
      ['CNX', 'BKK', 'return'],
    ]);
    expect(cart.getTicketByJourney.map(({ title, subTitle }) => title + subTitle)).toEqual([
      '3 x flight.ticket.price.per.journey.title (BKK-CNX)',
      '3 x flight.ticket.price.per.journey.title (CNX-BKK)',
    ]);
    // The third count given to `init` was 0, and an empty group gets no line.
    expect(cart.getTicketGroupByType.map(({ quantity }) => quantity)).toEqual([2, 1]);
  });

  it('one fare for both ways is quoted for each of them', async () => {
    const sent = quotations();
    // Copied onto a new SearchResult, because `there` is shared: changing its `flightType` in
    // place would reach the other tests.
    await cart.addItemsToCart([Object.assign(new SearchResult(), there, { flightType: 'RT' })]);
    const { journeys } = JSON.parse(sent()[0] ?? '');
    // One chosen item becomes two journeys in the request, both with the same key.
    expect(journeys.map(({ bookingKey }: { bookingKey: string }) => bookingKey)).toEqual(
      Array(2).fill(there.bookingKey),
    );
    expect(cart.isSplitFlight).toBe(true);
    // A single line covers both ways here, where two separate offers get a line each.
    expect(cart.getTicketByJourney.map(({ subTitle }) => subTitle)).toEqual([
      'flight.ticket.price.per.journey.title (BKK-CNX-CNX)',
    ]);
  });

  it('are priced once, however often the button is tapped, and another choice wins', async () => {
    const sent = quotations();
    slow('/checkout');
    const first = cart.addItemsToCart([there]);
    // `toBe` asks for the very same promise: a repeated tap joins the pricing under way instead of
    // starting another.
    expect(cart.addItemsToCart([there])).toBe(first);
    // Gives the first request time to leave and take the delay, so that the quote for `other` is
    // back before it.
    await wait(20);
    await cart.addItemsToCart([other]);
    // Kept before the slow answer is awaited, to show afterwards that this answer replaced
    // nothing.
    const { reservation } = cart;
    await first;
    // One request for `there` and one for `other`; the second tap added none.
    expect(sent()).toHaveLength(2);
    expect(cart.reservation).toBe(reservation);
    expect(reservation?.journeys[0]?.bookingKey).toBe(other.bookingKey);
    expect(cart.isPricing).toBe(false);
  });

  it('are forgotten when a new search starts meanwhile', async () => {
    slow('/checkout', 40);
    const priced = cart.addItemsToCart([there]);
    // Runs while the quote is still awaited, so the answer finds a cart that has moved on.
    cart.init(1, 0, 0, 'THB');
    await priced;
    expect(cart).toMatchObject({ reservation: undefined, visibleSummary: false });
  });

  // The last value is the number of travellers expected: `init` sets it to 1, while `clean` leaves
  // the 3 from the setup.
  it.each([
    ['for the travellers of a new search', () => cart.init(1, 0, 0, 'THB'), 1],
    ['when their list has closed meanwhile', () => cart.clean(), 3],
  ])('are priced anew %s', async (_name, change, travellers) => {
    slow('/checkout');
    const dropped = cart.addItemsToCart([there]);
    change();
    // The same offer is chosen again, but must not join the dropped pricing. Waiting for both
    // gives the late answer its chance to do harm before the cart is checked.
    await Promise.all([dropped, cart.addItemsToCart([there])]);
    expect(cart).toMatchObject({ visibleSummary: true, passengerCount: travellers });
    expect(cart.reservation?.passengers).toHaveLength(travellers);
  });

  it.each([
    ['are sold out', 409, 'flight.alert.quotation.header'],
    ['get no answer', 503, 'flight.alert.quotation.failed'],
  ])('that %s leave what was held, and the traveller is told why', async (_name, status, header) => {
    await cart.addItemsToCart([there]);
    const { reservation, quotation } = cart;
    world.faults.push({ path: '/checkout', kind: 'refused', status });
    await cart.addItemsToCart([other]);
    // The failed choice of `other` leaves both the quotation and the reservation of `there`, so
    // the two still belong together.
    expect(cart).toMatchObject({ reservation, quotation, isPricing: false });
    expect(root.AlertStore).toMatchObject({ visible: true, header });
  });
});

describe('what there is to pay', () => {
  const coupon = (discount: number) => [{ code: 'FLY', discount, using: true, availableWithKudora: true }];
  const points = (discount: number) => ({ id: 3, discount, pointToUse: discount, using: true });
  beforeEach(() => {
    // Set directly, without a quote, so that the sums below start from a round 1000.
    cart.reservation = reply('a', 1000);
  });

  // Discounts that meet the price exactly make it free: 300 + 700 leaves 0. Discounts that exceed
  // it leave 1 to pay, as 300 + 800 and 1200 alone do.
  it.each([
    [0, 0, 1000],
    [300, 0, 700],
    [300, 700, 0],
    [300, 800, 1],
    [1200, 0, 1],
  ])('with a coupon for %i and points for %i', (byCoupon, byPoints, total) => {
    cart.discounts.onCouponChange(coupon(byCoupon));
    cart.discounts.onKudoraChange(points(byPoints));
    expect(cart.totalPrice).toBe(total);
    // Choosing a coupon, even the same one, takes the points back, so points have to be chosen
    // after the coupon.
    cart.discounts.onCouponChange(coupon(byCoupon));
    expect(cart.kudoraPoint).toEqual({ id: -1, discount: 0, pointToUse: 0, using: false });
  });

  it('is told to the satang', () => {
    cart.reservation = reply('a', 1030.5);
    expect(cart.priceBarMetadata?.totalPrice).toBe('1,030.50');
  });

  it('a saved traveller does not lose the coupon, nor does another total that it fits', async () => {
    cart.discounts.onCouponChange(coupon(300));
    cart.discounts.onKudoraChange(points(100));
    // An answer that names no discount. As long as the reservation is not `reserved`, this does
    // not undo what the traveller chose: 1000 - 300 - 100 stays 600.
    const none = { couponDiscount: { code: '', discountedAmount: 0 }, kudoraDiscount: { id: -1 } };
    cart.reservation = reply('a', 1000, none);
    expect(cart).toMatchObject({ totalPrice: 600, coupon: { code: 'FLY' }, kudoraPoint: { id: 3 } });
    // The new coupon removes the points and starts with a discount of 300. Once the total changes
    // to 900 its worth is found anew as 150, hence 750.
    cart.discounts.onCouponChange([{ ...coupon(300)[0]!, code: 'WEEKEND150' }]);
    cart.reservation = reply('a', 900, none);
    await expect.poll(() => cart).toMatchObject({ totalPrice: 750, coupon: { code: 'WEEKEND150', discount: 150 } });
    // The coupon does not fit a total of 400 and is dropped, which leaves the full 400 to pay.
    cart.reservation = reply('a', 400, none);
    await expect.poll(() => cart).toMatchObject({ totalPrice: 400, coupon: { code: '' } });
  });

  it('a booking costs the same each time it is read: its discounts are off already', () => {
    const reductions = {
      couponDiscount: { code: 'FLY', discountedAmount: 200 },
      kudoraDiscount: { id: 'P100', discountedAmount: 100, usedPoint: 100 },
    };
    // The 700 is what remains after 200 and 100 were taken off. Subtracting them again would give
    // 400, and a second reading would show a sum that keeps shrinking.
    for (const _read of ['first', 'second']) {
      cart.reservation = reply('b', 700, { ...reductions, reserved: true });
      expect(cart.totalPrice).toBe(700);
      expect(cart).toMatchObject({
        coupon: { code: 'FLY', discount: 200 },
        kudoraPoint: { id: 'P100', pointToUse: 100 },
      });
    }
    // A booking without discounts also clears those shown for the booking before it.
    cart.reservation = reply('c', 500, { reserved: true });
    expect(cart).toMatchObject({ totalPrice: 500, coupon: { discount: 0 }, kudoraPoint: { discount: 0 } });
  });
});

describe('a late answer', () => {
  it.each([
    ['the cart was emptied', () => cart.clean(), undefined],
    ['another reservation came', () => Object.assign(cart, { reservation: reply('b', 1) }), 'b'],
  ])('does not count when %s', async (_name, change, id) => {
    await cart.addItemsToCart([there]);
    slow('/reservation/', 30);
    const read = cart.refetchReservation();
    // The change comes between question and answer; the answer may then neither refill an emptied
    // cart nor replace reservation `b`.
    change();
    await read;
    expect(cart.reservation?.id).toBe(id);
    slow('/reservation/', 30);
    world.faults.push({ path: '/reservation/', kind: 'refused' });
    const refused = cart.refetchReservation();
    cart.clean();
    await refused;
    // A failure nobody waits for any more stays silent too.
    expect(root.AlertStore.visible).toBe(false);
  });

  it('can be asked for again when it fails', async () => {
    await cart.addItemsToCart([there]);
    const { reservation } = cart;
    // Cut once only, so the retry from the alert gets through.
    world.faults.push({ path: '/reservation/', kind: 'cut', times: 1 });
    await cart.refetchReservation();
    expect(cart.reservation).toBe(reservation);
    await root.AlertStore.actions?.[0]?.onPress();
    // A new object with the same id proves that the reservation was read again and not merely
    // kept.
    await expect.poll(() => cart.reservation).not.toBe(reservation);
    expect([cart.reservation?.id, root.AlertStore.visible]).toEqual([reservation?.id, false]);
  });
});

describe('members', () => {
  const signIn = () => {
    AuthManager.token = world.members.signIn(world.members.byEmail('demo@example.com')!);
    root.AuthStore.setAuthenticated(true, AuthManager.token);
  };
  it('pay less: a guest is told by how much, and comes back after signing in', async () => {
    const navigate = vi.fn();
    const here = { name: 'BookingInformation', params: { reservationId: 'a' } };
    DeeplinkManager.navigation = { navigate, getCurrentRoute: () => here } as unknown as Navigation;
    await cart.addItemsToCart([there]);
    const { totalPrice, totalKudoraDiscount, promotionMetadata } = cart;
    const saved = `-${totalKudoraDiscount.toLocaleString('en')}`;
    expect(promotionMetadata).toMatchObject({ type: 'inactive', value: saved });
    promotionMetadata?.onPress?.(true);
    // Takes the callback out of the first navigation and runs it by hand, as if signing in had
    // succeeded; it must lead back to the route the guest left, with its params.
    const [[, { params }]] = navigate.mock.calls as [[string, { params: { callback: () => void } }]];
    params.callback();
    expect(navigate).toHaveBeenLastCalledWith(here.name, here.params);

    signIn();
    // Polled, because the member price arrives some time after the sign-in itself.
    await expect.poll(() => cart.totalPrice).toBe(totalPrice - totalKudoraDiscount);
    const before = totalPrice.toLocaleString('en');
    expect(cart.promotionMetadata).toMatchObject({
      type: 'active',
      value: saved,
      subValue: `common.from.price ${before}`,
    });
  });

  it('are promised their price as guests, but not beside a coupon that may no longer fit it', async () => {
    await cart.addItemsToCart([there]);
    const { totalPrice, totalKudoraDiscount, promotionMetadata } = cart;
    const price = (totalPrice - totalKudoraDiscount).toLocaleString('en');
    expect(promotionMetadata?.subValue).toBe(`${price} THB`);
    cart.discounts.onCouponChange([{ code: 'WEEKEND150', discount: 150, using: true, availableWithKudora: true }]);
    // With a coupon chosen the member price can't be promised, so only `subValue` goes; the saving
    // is still shown.
    expect(cart.promotionMetadata).toEqual({ ...promotionMetadata, subValue: undefined });

    signIn();
    // `totalPrice` was read before the coupon was chosen, so the earlier price is shown without
    // the coupon's 150 taken off.
    const before = `common.from.price ${totalPrice.toLocaleString('en')}`;
    await expect.poll(() => [cart.coupon.code, cart.promotionMetadata?.subValue]).toEqual(['WEEKEND150', before]);
  });

  describe('leave no names behind', () => {
    // Reads the storage itself, so the stored copy is checked apart from the one
    // ReservationManager holds in memory.
    const copy = () => StorageManager.default.getData(ReservationManager.RESERVATION_INFO);
    // Ends the sign-in at the service only; the app learns of it with its next call.
    const endElsewhere = async () => world.members.signOutEverywhere(world.members.byEmail('demo@example.com')!);
    const loseProfile = async () => void world.faults.push({ path: '/profile/get', kind: 'cut' });
    const restart = async () => {
      root = RootStore.create();
      await AuthManager.init(root);
      await root.ProfileStore.setupProfile();
    };

    it.each([
      ['they sign out', () => AuthManager.clear()],
      ['a call shows that their sign-in has ended', () => endElsewhere().then(() => root.ProfileStore.setupMileage())],
      ['it has ended while the app was closed', () => endElsewhere().then(restart)],
      ['their profile does not load', () => loseProfile().then(restart)],
    ])('when %s', async (_name, end) => {
      await cart.addItemsToCart([there]);
      // Saved while still a guest, so the test also shows that signing in does not remove the
      // copy.
      await ReservationManager.saveReservationToStorage(cart.reservation!);
      signIn();
      await AuthManager.init(root);
      expect(await copy()).toContain(cart.reservation?.id); // a guest who signs in keeps it
      await end();
      expect(ReservationManager.reservationStorage?.id).toBeUndefined();
      // The copy in memory must be gone at once, while the stored one may take a moment longer.
      await expect.poll(copy).toBeUndefined();
    });
  });
});
