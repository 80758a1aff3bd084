/*
 * Takes the cart through its checkout, and one cart item through its editor, against services
 * started once for all tests here. A checkout test goes from `add` over `fill` to `checkOut`,
 * whose order `submit` then books. `watch` and the spies sit on `APIManager.fetch`, so a test can
 * follow, replace or hold back single requests. The service's world outlives a test, while the
 * stores are made anew before each one.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { NationalityManager } from '@/core/lookups/NationalityManager';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { createActivityForAddToCart } from '@/modules/activities/models/booking/bodies';
import type { Payable } from '@/modules/activities/stores/booking/ActivitiesConfirmationStore';
import { PersonDraft } from '@/modules/activities/stores/booking/PersonDraft';
import { PaymentManager } from '@/modules/payment/managers/PaymentManager';
import { chooseActivity } from '../../../../test/chooseActivity';
import { loseAnswer } from '../../../../test/loseAnswer';
import { startServices } from '../../../../test/services';
import { GetCartActivities } from '../api/cartRequests';
import { CartManager } from '../managers/CartManager';
import { PRODUCTS } from '../models/PRODUCTS';
import type { CartBookingRootStore } from './CartBookingRootStore';
import type { CartGlobalStore } from './CartGlobalStore';
import { CartItemEditor } from './CartItemEditor';

const { world } = await startServices();
let root: RootStore;
let cart: CartGlobalStore;
let booking: CartBookingRootStore;
beforeEach(async () => {
  // Spies on `APIManager.fetch` would otherwise reach into the next test, and the requests below
  // would meet them.
  vi.restoreAllMocks();
  AuthManager.token = '';
  world.activities.carts.clear();
  // The manager is shared beyond one `RootStore`: with the old id left in it, the new store would
  // ask for the last test's cart.
  await CartManager.default.removeCartId();
  root = RootStore.create();
  cart = root.CartGlobalStore;
  booking = cart.bookingRoot;
  await booking.party.prepare();
});

async function add(id = 'skyview-deck', visitors = ['adult-[0]']) {
  const { choice } = await chooseActivity(root, id, visitors);
  // The outcome is not looked at here, so a failed add shows up later as a missing item.
  await cart.addToCart(PRODUCTS.Activities, createActivityForAddToCart(choice!));
}
function person(firstName: string) {
  const draft = new PersonDraft();
  const nationality = NationalityManager.nationality.find(({ code }) => code === 'TH');
  draft.change({ title: draft.titleList[0], firstName, lastName: 'DEE', email: 'mana@example.com', nationality });
  // Typed as 0812345678, the number is expected in the booking as (+66) 081-234-5678.
  draft.changePhone({ value: '0812345678' });
  return draft.person;
}
/** Selects everything, and names everybody. */
function fill(answers: Record<string, string> = { 'HOTEL NAME': 'Riverside', DIET: 'None' }) {
  // Selecting comes first because `init` copies the selection of that moment, and naming comes
  // last because `init` opens the party with nobody named.
  cart.selectAllItem();
  booking.init();
  const { party } = booking;
  party.saveContact(person('MANA'));
  for (const item of party.items) {
    // Visitors are called PITI and the contact MANA, so that a request shows whose name went
    // where.
    for (const position of item.visitors.keys()) party.saveVisitor(item, position, person('PITI'));
    party.saveAnswers(item, answers);
  }
}
/** Records the calls; one whose address ends so is answered with `reply` in the service's place. */
function watch(ending = '', reply?: APIResponse) {
  // Taken before the spy is set: looked up inside the mock, `fetch` would be the mock itself and
  // call itself without end.
  const send = APIManager.fetch.bind(APIManager);
  const calls: { path: string; body: unknown }[] = [];
  vi.spyOn(APIManager, 'fetch').mockImplementation(async (request) => {
    calls.push({ path: request.url.split('/').at(-1) ?? '', body: request.makeBody() });
    // An empty ending lets everything through, which makes `watch()` a mere recorder.
    if (!ending || !request.url.endsWith(ending)) return send(request);
    // Without a `reply` the request fails by rejecting, unlike a reply that arrives but holds
    // nothing usable.
    return reply ?? Promise.reject(new APIResponse(undefined, false));
  });
  return calls;
}
async function submit(order: Parameters<CartBookingRootStore['submit']>[0] | undefined) {
  const paid: Payable[] = [];
  // Two presses at once: the second must not start a run, so `paid` gets one entry at most. An
  // undefined order makes `submit` reject, which fails the test.
  await Promise.all([1, 2].map(() => booking.submit(order!, async (payable) => void paid.push(payable))));
  return paid;
}

describe('the checkout', () => {
  it('books the typed names and answers once, and hands over what the cart no longer holds', async () => {
    await add();
    await add('thai-cooking-class');
    fill();
    const calls = watch();
    // Both presses come before the first has an answer, so the second finds `ordering` busy and
    // gives nothing.
    const [order, second] = await Promise.all([booking.checkOut(), booking.checkOut()]);
    expect(second).toBeUndefined();
    const paid = await submit(order);

    // One `modify` goes out for each of the two items. The calls are cut at five because `submit`
    // starts a reading of the cart afterwards, without waiting for it.
    const paths = ['modify', 'modify', 'checkout', 'order-ref', 'preconfirm'];
    expect(calls.slice(0, 5).map(({ path }) => path)).toEqual(paths);
    const paxes = [{ name: 'PITI', nationality: 'TH', phones: ['(+66) 081-234-5678'] }];
    // Mail and phone are not among the answers that `fill` gives; they come from the person's
    // details. The deck, added first, has no answers at all.
    const answers = ['mana@example.com', '(+66) 081-234-5678', 'Riverside', 'None'].map((answer) => ({ answer }));
    const activities = [
      { paxes, answers: undefined },
      { paxes, answers },
    ];
    // The order reference and the booking must tell the same activities, in the order of their
    // adding.
    expect(calls.slice(3, 5)).toMatchObject([
      { body: { activities } },
      { body: { activities, coupon: '', kudora: null, bookingHolder: { name: 'MANA', nationality: 'Thailand' } } },
    ]);
    // `submit` does not wait for the new reading of the cart, hence the polling. The payable still
    // has both items, since it takes them from the party and not from the cart.
    await expect.poll(() => cart.hasItem).toBe(false);
    expect(paid).toMatchObject([{ mail: 'mana@example.com', items: [{ activityId: 'skyview-deck' }, {}] }]);
  });

  it('wants an answer to the optional questions too', async () => {
    await add('thai-cooking-class');
    // DIET is left out, so the party may not go on to the confirmation and `checkOut` returns
    // before it asks the service anything.
    fill({ 'HOTEL NAME': 'Riverside' });
    expect(await booking.checkOut()).toBeUndefined();
  });

  // The last two cases are answered as successes, but without a usable content or with an empty
  // reference. They must count as failures just like a rejected request.
  it.each([
    ['modify', undefined],
    ['checkout', undefined],
    ['checkout', new APIResponse({}, true)],
    ['order-ref', new APIResponse({ order_ref: '' }, true)],
  ])('stops at a failed %s, says so and keeps the forms', async (step, reply) => {
    await add();
    fill();
    const toast = vi.spyOn(root.StickyStore, 'show');
    const calls = watch(step, reply);
    expect(await booking.checkOut()).toBeUndefined();
    // The failed step is the last request: nothing is sent after it, and one notice is shown for
    // the whole checkout.
    expect(calls.at(-1)?.path).toBe(step);
    expect(toast.mock.calls).toMatchObject([[{ success: false }]]);
    expect(booking.party.canGotoConfirmStep).toBe(true);
  });

  it('goes on when the names are taken with another good status', async () => {
    await add();
    fill();
    const send = APIManager.fetch.bind(APIManager);
    vi.spyOn(APIManager, 'fetch').mockImplementation(async (request) => {
      const reply = await send(request);
      // The answer is rebuilt from its data alone, without the success flag that the other replies
      // here pass, and the checkout must still reach its order.
      return request.url.endsWith('/modify') ? new APIResponse(reply.data) : reply;
    });
    expect(await booking.checkOut()).toBeDefined();
  });

  it('leads to the one booking whose answer was lost, also after a way back', async () => {
    await add();
    fill();
    const order = await booking.checkOut();
    // Bookings of earlier tests are still in the world, so the count is compared with this one and
    // not with zero.
    const { size } = world.activities.bookings;
    loseAnswer('/preconfirm');
    // The service has booked, but nobody is led to the payment. The store now remembers this order
    // together with the content it was sent for.
    expect(await submit(order)).toEqual([]);
    // The service's cart holds nothing more to check out.
    booking.party.saveContact({ ...person('MANA'), email: 'corrected@example.com' });
    // Another mail makes another content, so the remembered order does not fit and a new one is
    // asked for. That fails on the emptied cart, and makes the store read the cart again.
    expect(await booking.checkOut()).toBeUndefined();
    await expect.poll(() => cart.hasItem).toBe(false);
    booking.party.saveContact(person('MANA'));
    // With the first contact back, the content equals the remembered one and `checkOut` returns
    // the old order without a request. The items are still there because `init` copied them.
    expect(await submit(await booking.checkOut())).toHaveLength(1);
    expect(world.activities.bookings.size).toBe(size + 1);
  });

  it('tells what it costs beside what was agreed to, when the sign-in has ended elsewhere', async () => {
    await add();
    const member = world.members.add();
    AuthManager.token = world.members.signIn(member);
    root.AuthStore.setAuthenticated(true, AuthManager.token);
    // Waits for a reading as the member before `fill` selects, since the sign-in itself starts one
    // that nobody waits for.
    await cart.invalidate();
    fill();
    // The app still takes the person for signed in and shows the member's 400, while the service
    // now counts 500 less 50, which is 450.
    world.members.signOutEverywhere(member);
    const order = await booking.checkOut();
    // Spied on after the checkout, so that what `checkOut` hides is not counted.
    const [hide, readPrices] = [
      vi.spyOn(root.AppStore, 'hide'),
      vi.spyOn(PaymentManager.default, 'fetchPaymentChannel'),
    ];
    const [payable] = await submit(order);
    expect(payable).toMatchObject({ agreedTotal: 400, prices: { totalBase: 500, WNDdiscount: 50, total: 450 } });
    // Nothing can be pressed in between.
    expect(hide).toHaveBeenCalledOnce();
    // The view that blocks the screen goes only after the payment channels have been asked for.
    expect(hide).toHaveBeenCalledAfter(readPrices);
  });

  it("takes a member's points once, at the member's price", async () => {
    await add();
    const member = world.members.add({ points: { balance: 600, max_transfer: 0 } });
    AuthManager.token = world.members.signIn(member);
    root.AuthStore.setAuthenticated(true, AuthManager.token);
    await cart.invalidate();
    fill();
    const order = await booking.checkOut();
    await booking.discounts.open({ orderRef: order?.orderRef, totalAmount: 400 });
    const option = booking.discounts.kudoraData.data[0]!;
    booking.discounts.onKudoraChange(option);
    expect(await submit(order)).toMatchObject([{ prices: { total: 400 - option.discount } }]);
    // `submit` presses twice, so a second booking would show here as points taken twice from the
    // 600.
    expect(member.points.balance).toBe(600 - option.pointToUse);
  });

  // A coupon of exactly the price leaves 0, but one of 900, which would lead to 450 - 900 = -450,
  // leaves 1.
  it.each([
    [450, 0],
    [900, 1],
  ])('takes a coupon worth %i off a price of 450, which leaves %i to pay', async (discount, total) => {
    await add();
    fill();
    const order = await booking.checkOut();
    booking.discounts.onCouponChange([{ code: 'BIG', discount, using: true, availableWithKudora: false }]);
    // The reply holds just the `paymentRef` that `submit` looks for, so the service need not know
    // the coupon.
    watch('preconfirm', new APIResponse({ data: { bookingResult: { paymentRef: 'P' } } }, true));
    expect(await submit(order)).toMatchObject([{ prices: { total } }]);
  });

  it('opens the payment while the cart is still being read', async () => {
    await add();
    fill();
    const order = await booking.checkOut();
    const send = APIManager.fetch.bind(APIManager);
    // The reading never ends. If `submit` waited for it before calling `onBooked`, this test would
    // run into its time limit.
    vi.spyOn(APIManager, 'fetch').mockImplementation((request) =>
      request instanceof GetCartActivities ? new Promise(() => {}) : send(request),
    );
    expect(await submit(order)).toHaveLength(1);
  });

  it('empties a saved tax invoice that is cancelled', () => {
    const tax = booking.taxAddress;
    tax.toggleNeeded();
    for (const field of ['numbers', 'name', 'address'] as const) tax.onChange(field, '0105551234567');
    tax.taxSubmit();
    // The first call saves the form and the second cancels it: the fields are emptied, while
    // `needed` stays on.
    tax.taxSubmit();
    expect(tax).toMatchObject({ needed: true, taxSaved: false, numbers: '', name: '', address: '' });
  });

  it("copies the contact into a child's form but for the title, and empties it at the second press", () => {
    const draft = new PersonDraft({ type: 'child', contact: person('MANA'), secondPressEmpties: true });
    draft.onToggleSameAsContact();
    // The title stays unset, and the form does not count as the same as the contact although the
    // name was copied.
    expect([draft.fields.firstName, draft.fields.title, draft.isSameAsContact]).toEqual(['MANA', undefined, false]);
    draft.onToggleSameAsContact();
    expect(draft.fields.firstName).toBe('');
  });
});

describe('the editor', () => {
  async function edit() {
    // The first entry gets this key in each test, because the carts are cleared before it.
    const editor = new CartItemEditor(root, 'Activities-1');
    const close = editor.open('en');
    await expect.poll(() => editor.selection.isLoading).toBe(false);
    return { editor, selection: editor.selection, close };
  }

  it('opens a market with its counts and saves one more, while the calendar follows the item', async () => {
    await add('royal-heritage-museum', ['adult-[0]-th', 'adult-[0]-th']);
    // Puts another activity into the calendar, so that opening and closing the editor can be seen
    // to change it and to give it back.
    await chooseActivity(root, 'skyview-deck');
    cart.selectAllItem();
    const offered = () => root.ActivitiesRootStore.operationDateSource.detailStore.detailData;
    const { editor, selection, close } = await edit();
    expect(offered()).toMatchObject({ activityId: 'royal-heritage-museum' });
    selection.addPerson('adult-[0]-th');
    await editor.onEditSave();
    // Two visitors and one more come to 810. Saving also takes the item out of the selection made
    // above.
    expect([cart.getItemByKey('Activities-1')?.totalPrice(), cart.selectedItemCart]).toEqual([810, []]);
    close();
    expect(offered()).toMatchObject({ activityId: 'skyview-deck' });
  });

  it('says that an item is updated when only the answer was lost', async () => {
    await add();
    const { editor, selection } = await edit();
    const toast = vi.spyOn(root.StickyStore, 'show');
    selection.addPerson('adult-[0]');
    loseAnswer('/cart/modify');
    await editor.onEditSave();
    selection.addPerson('adult-[0]');
    // This time the service refuses the change, so the same press must end in a failure notice.
    world.faults.push({ path: '/cart/modify', kind: 'refused', times: 1 });
    await editor.onEditSave();
    expect(toast.mock.calls).toMatchObject([[{ success: true }], [{ success: false }]]);
  });

  it('updates neither to nobody nor to another time, which can only be added', async () => {
    await add('old-town-walk');
    const { editor, selection } = await edit();
    const calls = watch();
    selection.subtractPerson('adult-[0]');
    await editor.onEditSave();
    // With the adult back, the time is all that differs from the saved item, and that alone must
    // keep `onEditSave` from sending anything.
    selection.selectTime('13:00');
    selection.addPerson('adult-[0]');
    await editor.onEditSave();
    expect(calls).toEqual([]);
    await editor.onAddToCart();
    // The old entry keeps 09:00, and the new time stands beside it as an entry of its own.
    expect([...cart.items.values()]).toMatchObject(
      ['09:00 EN', '13:00 EN'].map((showTime) => ({ booked: { showTime } })),
    );
  });

  it('adds once at two quick taps, also if the first is answered between them', async () => {
    await add();
    const { editor } = await edit();
    await editor.onAddToCart();
    // The first add has been answered by now, yet `adding` is still running and swallows this tap:
    // one item from `add` and one from the editor make 2.
    await editor.onAddToCart();
    expect(cart.totolCount).toBe(2);
    await expect.poll(() => editor.adding.isRunning).toBe(false);
    await editor.onAddToCart();
    expect(cart.totolCount).toBe(3);
  });
});
