/*
 * Runs the payment stack inside a real navigation container with real stores, against a test world
 * of services, while the bank's page, the event stream, the announcer and the tabs with the ways
 * to pay are replaced. A test opens an order through toPayment, presses pay through payByCard, and
 * then plays the bank by handing an address to the captured page, or the service by changing the
 * order in the world. Results are read from the nested routes, the text on screen and what was
 * announced. The stores and the record of the bank's page are renewed before each test.
 */
import { createNavigationContainerRef, NavigationContainer, useNavigation } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { when } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationHandle } from '@/app/navigation/navigationHandle';
import type { RootStore } from '@/app/RootStore';
import { AlertStore } from '@/app/stores/AlertStore';
import { HotelModelStore } from '@/app/stores/HotelModelStore';
import { createStack } from '@/common/functions/createStack';
import { AuthManager } from '@/core/auth/AuthManager';
import { ACTIVITY_BUY_PRODUCTS } from '@/core/constants';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { rootStore, setRootStore } from '@/core/rootStore';
import { openStream } from '@/platform/network/sse';
import { announce } from '@/platform/screen/announce';
import { storage } from '@/platform/storage/storage';
import type { PostedPageProps } from '@/platform/views/PostedPage.types';
import { startServices } from '../../../test/services';
import { payByCard, takeCard } from './bank/cardAtHand';
import { toPayment } from './hooks/useNavigateToPayment';
import { PaymentManager } from './managers/PaymentManager';
import { PaymentResponseCodeManager } from './managers/PaymentResponseCodeManager';
import { PaymentStack } from './PaymentStack';
import type { PaymentHandOver, PaymentScreenProps } from './routes';
import { PaymentUIStore } from './stores/PaymentUIStore';

/**
 * Mock factories are lifted above the imports, so what they share with the tests has to be hoisted
 * as well. Here posts counts how often the bank's page was mounted, and page holds its latest
 * props.
 */
const bank = vi.hoisted(() => ({ posts: 0, page: undefined as PostedPageProps | undefined }));
const main = vi.hoisted(() => ({ navigation: undefined as unknown }));
vi.mock('@/platform/views/PostedPage', async () => {
  const { useEffect } = await import('react');
  const PostedPage = (props: PostedPageProps) => {
    bank.page = props;
    // The empty dependency list counts mounts and not renders, so a card that was posted twice
    // would show as 2.
    useEffect(() => {
      bank.posts++;
    }, []);
    return null;
  };
  return { PostedPage };
});
// The module's real exports are kept; only the phone's variant is pointed at the general one.
vi.mock('@/common/functions/hook/useAnnounced', async (load) => {
  const real = await load<{ useAnnounced: unknown }>();
  return { ...real, useAnnouncedOnPhone: real.useAnnounced }; // as on a phone
});
vi.mock('@/platform/screen/announce', () => ({ announce: vi.fn() }));
const said = () => vi.mocked(announce).mock.calls.map(([text]) => text);
const lastSaid = () => said().at(-1);
// No stream delivers anything by itself. The tests take the handlers from the last call and fire
// them by hand, which also lets them leave an event out.
vi.mock('@/platform/network/sse', () => ({ openStream: vi.fn(() => () => {}) }));
// In place of the tabs there is only a component that records the navigation of the screen around
// it, which pressPay then hands to payByCard.
vi.mock('./components/ChannelTabContainer', () => ({
  ChannelTabContainer: () => {
    main.navigation = useNavigation();
    return null;
  },
}));

const { world } = await startServices();
const Stack = createStack();
const Empty = () => null;
const container = createNavigationContainerRef<Record<string, object | undefined>>();
/**
 * The routes inside the topmost root screen, such as ['PaymentMain']. The list is empty when that
 * screen has no navigator of its own, as with Home.
 */
const routes = (): string[] => {
  const state = container.getRootState()?.routes.at(-1)?.state;
  return state?.routes.map(({ name }) => name) ?? [];
};
const notice = () => screen.queryByText('payment.bank.unanswered');
let store: PaymentUIStore;

beforeEach(() => {
  // Emptied in place, so that whoever holds this array sees the change. A fault that one test left
  // unused would otherwise hit the next.
  world.faults.length = 0;
  Object.assign(bank, { posts: 0, page: undefined });
  vi.mocked(announce).mockClear();
  // The stores are built on a root that is still empty and is filled afterwards. It stays the same
  // object, so they find one another through it later.
  const root = {} as RootStore;
  store = new PaymentUIStore(root);
  const others = { AlertStore: new AlertStore(root) };
  setRootStore(Object.assign(root, others, { PaymentUIStore: store, ModalStore: new HotelModelStore(root) }));
  DeeplinkManager.init(navigationHandle(container), () => {});
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Empty} />
        <Stack.Screen name="PaymentStack" component={PaymentStack} />
        <Stack.Screen name="ConfirmPincode" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

/**
 * The booking number carries the amount, so 1000 becomes WF1000, and open can tell by that text
 * which payment is on screen. Each order can be paid for one minute.
 */
const order = (amount: number) =>
  world.paymentOrders.create({
    product: 'flight',
    bookingNumber: `WF${amount}`,
    title: 'Flight',
    amount,
    currency: 'THB',
    expires: new Date(Date.now() + 60_000),
  });
const steps = { currentStep: 3, steps: ['one', 'two', 'three', 'four'] };
/**
 * Resolves once the booking is on screen, and returns the order so that the test can change it in
 * the world. The overrides are spread last and win over the defaults, the total included.
 */
async function open(amount: number, more?: Partial<PaymentHandOver>) {
  const payment = order(amount);
  await toPayment({ payment_ref: payment.reference, totalAmount: amount, mail: 'mali@example.com', steps, ...more });
  await screen.findByText(`WF${amount}`);
  return payment;
}
const succeeds = () => screen.findByText('payment.channel.success.title');
/**
 * Only Date is faked, one minute ahead, which is at or past the expiry of any order made before.
 * Real timers go on running, so polling and waiting still work.
 */
const endCountdown = () => vi.useFakeTimers({ now: Date.now() + 60_000, toFake: ['Date'] });
type Stream = Parameters<typeof openStream>[1];
const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));

const card = { cardNo: '4111111111111111', securityCode: '737', cardHolder: 'MALI', epMonth: 3, epYear: 2029 };
/** Presses twice, as an impatient traveller does. */
function pressPay() {
  // The channels must have been loaded, so a payment has to be open before this is called.
  const channel = store.PaymentCreditcardUIStore.channels!;
  const { action_url, success_url, fail_url, brand_identifier, product_identifier } = channel;
  const form = {
    ...card,
    action_url,
    success_url,
    successCallback: success_url,
    failCallback: fail_url,
    brandIdentifier: brand_identifier,
    productIdentifier: product_identifier,
    orderRef: 'PAY',
  };
  const navigation = main.navigation as PaymentScreenProps<'PaymentMain'>['navigation'];
  // The second call starts before the first one's answer is in, which is the case that must not
  // lead to a second post.
  const presses = [payByCard(navigation, form, steps), payByCard(navigation, form, steps)];
  // The addresses at which the bank can end: a success with its codes, the bare success address, a
  // failure without a result code, and a failure with code 05. The answer settles when both
  // presses are done.
  return {
    approved: `${success_url}?code=00&resultCode=00&secure_key=a`,
    plainSuccess: success_url ?? '',
    unnamed: `${fail_url}?secure_key=c`,
    refused: `${fail_url}?resultCode=05&secure_key=b`,
    answer: Promise.all(presses),
  };
}
/**
 * Waits for the bank's page to be rendered. A page left from an earlier press would satisfy this
 * at once, so a test that pays again clears bank.page first.
 */
async function payWithCard() {
  const ends = pressPay();
  await waitFor(() => expect(bank.page).toBeDefined());
  return ends;
}

test('a card is posted once and lies nowhere else; refused, it leads back to the same payment', async () => {
  const payment = await open(1000);
  const { approved, refused } = await payWithCard();
  expect([bank.posts, bank.page?.body]).toEqual([1, expect.stringContaining('cardNo=4111111111111111')]);
  // Gathers the places where a card could be left behind: navigation state, storage, the address
  // bar and the payment store. None may hold its number or its security code.
  const kept = await Promise.all((await storage.keys()).map((key) => storage.get(key)));
  const traces = JSON.stringify([container.getRootState(), kept, location.href, store.paymentChannels, store.propMain]);
  expect(traces).not.toMatch(/411111|\b737\b/); // a port may hold the same digits
  expect(takeCard()).toBeUndefined();

  // The reasons are loaded before the refusal arrives, so that code 05 can be told in words.
  await PaymentResponseCodeManager.init();
  bank.page?.onAddress(refused);
  await screen.findByText(/^Your bank did not approve/);
  await press('payment.channel.try.another.card');
  expect(routes()).toEqual(['PaymentMain']);
  expect([store.activeInput, store.paymentChannels.channels.length]).toEqual([true, 3]);
  expect(container.getCurrentRoute()?.params).toMatchObject({ callback: { isResetFrom: true, isActiveFrom: true } });

  bank.page = undefined;
  await payWithCard();
  world.paymentOrders.pay(payment, 'CREDIT_CARD');
  bank.page!.onAddress(approved);
  // The order of 1000 with the 2 percent that a card adds: 1000 + 20 = 1,020.
  await screen.findByText('1,020 THB');
  await waitFor(() => expect(routes()).toEqual(['PaymentSuccessful']));
  expect(said()).not.toContain('payment.bank.unanswered');
  // The result has replaced the ways to pay and the bank's page, so one step back leaves the
  // payment altogether.
  container.goBack();
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('Home'));
});

test('a card goes to its bank only over a connection, and for what can still be paid', async () => {
  const { AlertStore } = store.rootStore;
  await open(1100);
  world.faults.push({ path: '/payment/channel/retrieve', kind: 'cut', times: 1 });
  await pressPay().answer;
  expect([AlertStore.header, bank.page, takeCard()]).toEqual(['payment.card.offline.header', undefined, undefined]);
  AlertStore.close();

  world.faults.push({ path: '/payment/channel/retrieve', kind: 'refused', status: 404, times: 1 }); // an answer, too
  await payWithCard();
  // One post for both rounds together: the round without a connection opened no page.
  expect([AlertStore.visible, bank.posts]).toEqual([false, 1]);
});

test('a question that gets no answer at all does not keep the button for itself', async () => {
  await open(1150);
  // This promise never settles, so only a time limit in the code under test can free the button.
  vi.spyOn(PaymentManager.default, 'fetchPaymentChannel').mockReturnValue(new Promise(() => {}));
  // Faked only after the payment is open, because opening it waits on real time.
  vi.useFakeTimers();
  void pressPay();
  await act(() => vi.advanceTimersByTimeAsync(30_000));
  const { AlertStore } = store.rootStore;
  expect([store.paying.isRunning, AlertStore.header, bank.page]).toEqual([
    false,
    'payment.card.offline.header',
    undefined,
  ]);
});

// The third column names the method that changes the order. The press itself has to discover the
// change, since it asks the service before it opens the bank.
test.each([
  ['paid', 'payment.channel.success.title', 'pay' as const],
  ['expired', 'payment.channel.tryAgain', 'expire' as const],
])('a payment that was %s meanwhile is shown so in place of the bank', async (_name, text, change) => {
  const payment = await open(1200);
  world.paymentOrders[change](payment, 'THAIQR'); // no event is heard
  await pressPay().answer;
  await screen.findByText(text);
  expect([store.rootStore.AlertStore.visible, bank.page]).toEqual([false, undefined]);
});

test.each([
  ['the payment was left', async () => container.goBack()],
  ['another payment was opened', async () => void (await open(1400))],
  ['the countdown ended', async () => store.noteDeadline()],
  ['another way to pay was chosen', async () => store.setIndexMethodPayment(0)],
  ['the way out was pressed', () => userEvent.click(screen.getByText('payment.channel.my.booking'))],
])('an answer that comes after %s opens no bank and says nothing', async (_name, leave) => {
  await open(1300);
  const question = { path: '/payment/channel/retrieve', kind: 'slow' as const, ms: 300, times: 1 };
  world.faults.push(question);
  const { answer } = pressPay();
  // The fault's count falls to 0 when the question has been taken up. Its reply is held back for
  // 300 ms, so the leaving below falls between question and answer.
  await waitFor(() => expect(question.times).toBe(0));
  await act(leave);
  await answer;
  expect(bank.page).toBeUndefined();
  // Only this header is ruled out, because pressing the way out brings up an alert of its own.
  expect(store.rootStore.AlertStore.header).not.toBe('payment.card.offline.header');
});

test.each([
  ['no answer', 'refused' as const, 'approved' as const],
  ['an approval that the payment service has not heard of', undefined, 'approved' as const],
  ['the plain address of success', undefined, 'plainSuccess' as const],
])('nobody is told to pay again after %s', async (_name, kind, end) => {
  const payment = await open(2000);
  const ends = await payWithCard();
  // Pushed after the press, since the press asks at the same path and would have used up the
  // single fault.
  if (kind) world.faults.push({ path: '/payment/channel/retrieve', kind, times: 1 });
  bank.page?.onAddress(ends[end]);
  await waitFor(() => expect(routes()).toEqual(['PaymentMain']));
  await store.getPaymentChannel(false); // the service says "unpaid"
  expect(notice()).not.toBeNull();
  expect(lastSaid()).toBe('payment.bank.unanswered');
  world.paymentOrders.pay(payment, 'CREDIT_CARD'); // the service sends no event
  await succeeds();
});

test('who goes back while an approval is being checked is told to wait', async () => {
  await open(2100);
  const { approved } = await payWithCard();
  world.faults.push({ path: '/payment/channel/retrieve', kind: 'slow', ms: 500, times: 1 });
  bank.page?.onAddress(approved);
  // Leaves directly after the approval was reported, while the slow reply still has 500 ms to go.
  container.goBack();
  await waitFor(() => expect(routes()).toEqual(['PaymentMain']));
  expect(notice()).not.toBeNull();
});

test('after an approval only a refusal with a known reason is told', async () => {
  await PaymentResponseCodeManager.init();
  await open(2110);
  const end = async (how: 'approved' | 'unnamed' | 'refused') => {
    bank.page = undefined;
    const ends = await payWithCard();
    bank.page!.onAddress(ends[how]);
  };
  // Neither an approval that the service does not confirm nor a failure without a code may be told
  // as a refusal: both lead back to the ways to pay with the notice up. The refusal comes last, to
  // show that it is told even after these.
  for (const how of ['approved', 'unnamed'] as const) {
    await end(how);
    // Waits until the bank's page has left the stack; only then does the check below say something
    // about where the traveller ended.
    await waitFor(() => expect(routes()).toHaveLength(1));
    expect([routes(), notice()]).toEqual([['PaymentMain'], expect.anything()]);
  }
  await end('refused');
  await screen.findByText(/^Your bank did not approve/);
});

test('a payment whose bank ended at a page of its own is found on going back, and asked for once', async () => {
  const payment = await open(2120);
  await payWithCard();
  world.paymentOrders.pay(payment, 'CREDIT_CARD'); // no event is heard
  container.goBack();
  await succeeds();

  await open(2130);
  bank.page = undefined;
  await payWithCard();
  // Spied on after the press, so that the press's own question is not counted.
  const ask = vi.spyOn(PaymentManager.default, 'fetchPaymentChannel');
  container.goBack();
  await waitFor(() => expect(ask).toHaveBeenCalled());
  // The count is taken once the waiting is over, so that a second question asked during it would
  // be noticed.
  await waitFor(() => expect(store.awaited).toBeUndefined());
  expect(ask).toHaveBeenCalledOnce();
});

test('a payment that the service knows of long after its event is found', async () => {
  const payment = await open(2140);
  // Real replies are fetched before and after the payment, so that the spy can go on giving the
  // old one although the order is already paid.
  const reply = () => PaymentManager.default.fetchPaymentChannel({ payment_ref: payment.reference });
  const unpaid = await reply();
  world.paymentOrders.pay(payment, 'THAIQR');
  const paid = await reply();
  const ask = vi.spyOn(PaymentManager.default, 'fetchPaymentChannel').mockResolvedValue(unpaid);
  // Faked before the event, so that the questions it sets off are scheduled on this clock.
  vi.useFakeTimers();
  vi.mocked(openStream).mock.lastCall![1].onEvent({ data: '{}', event: undefined, id: undefined });
  const asked = async (seconds: number) => {
    await act(() => vi.advanceTimersByTimeAsync(seconds * 1000));
    return ask.mock.calls.length;
  };
  // The counts add up over time: one question by 4 s, a second by 11 s and none further by 26 s.
  // The paid reply is then found within the next 5 s, so a later question must fall between 26 and
  // 31 s.
  expect([await asked(4), await asked(7), await asked(15)]).toEqual([1, 2, 2]);
  ask.mockResolvedValue(paid);
  await asked(5);
  expect(routes()).toEqual(['PaymentSuccessful']);
});

test.each([
  ['an event', (stream: Stream) => stream.onEvent({ data: '{}', event: undefined, id: undefined })],
  ['the return of the stream', (stream: Stream) => stream.onReturn?.()],
])('%s finds a payment, and the question whether to leave it goes', async (_name, hear) => {
  const payment = await open(2200);
  await userEvent.click(screen.getByText('payment.channel.my.booking'));
  expect(store.rootStore.AlertStore.visible).toBe(true);
  world.paymentOrders.pay(payment, 'THAIQR');
  // The last call to openStream belongs to the payment on screen, so these are the handlers that
  // are listening now.
  hear(vi.mocked(openStream).mock.lastCall![1]);
  await succeeds();
  expect(store.rootStore.AlertStore.visible).toBe(false);
});

test('a screen reader hears a total that rises with the way to pay, and how the payment went', async () => {
  const payment = await open(2500);
  store.setIndexMethodPayment(store.paymentChannels.channels.findIndex(({ key }) => key === 'CREDIT_CARD'));
  // The order of 2500 with the card's 2 percent: 2500 + 50 = 2,550.
  await waitFor(() => expect(lastSaid()).toBe('payment.channel.totalAmount: THB 2,550'));
  world.paymentOrders.pay(payment, 'THAIQR');
  window.dispatchEvent(new Event('online'));
  await succeeds();
  // The announcement may come later than the text, so the wait is longer than the default of one
  // second.
  await waitFor(() => expect(lastSaid()).toBe('payment.channel.success.title'), { timeout: 3000 });
});

test.each(['the ways to pay', "the bank's page"])(
  'a payment made in another app is found on coming back to %s',
  async (place) => {
    const payment = await open(2250);
    // The bank is opened before the outage is set up, because its press would otherwise meet the
    // fault.
    if (place === "the bank's page") await payWithCard();
    const outage = { path: '/payment/channel/retrieve', kind: 'cut' as const, times: 1 };
    world.faults.push(outage); // a phone comes back before its connection does
    world.paymentOrders.pay(payment, 'THAIQR'); // no event is heard
    window.dispatchEvent(new Event('online'));
    await succeeds();
    // A count of 0 shows that a question was cut off. The payment was found all the same after a
    // single online event, so the question was asked again.
    expect([outage.times, routes()]).toEqual([0, ['PaymentSuccessful']]);
  },
);

test('a payment that is found beneath another screen closes nothing, and has its result on the way back', async () => {
  const payment = await open(2270);
  act(() => DeeplinkManager.openAbove('ConfirmPincode')); // a message, or the booking that it tells of
  world.paymentOrders.pay(payment, 'THAIQR');
  window.dispatchEvent(new Event('online'));
  // The text is found although another screen lies on top, because the stack beneath stays
  // mounted.
  await succeeds();
  expect(container.getCurrentRoute()?.name).toBe('ConfirmPincode');
  act(() => container.goBack());
  expect(routes()).toEqual(['PaymentSuccessful']);
});

test('a card that was approved as the time to pay ran out is waited for, and nobody is told to book again', async () => {
  const payment = await open(2290);
  const { approved } = await payWithCard();
  world.paymentOrders.expire(payment);
  // The expiry is learned while the bank's page is still open. The approval that follows has to
  // take the time limit off the screen again and put the notice in its place.
  await store.getPaymentChannel(false);
  await screen.findByText('payment.channel.timeLimit');
  bank.page?.onAddress(approved);
  await waitFor(() => expect(routes()).toEqual(['PaymentMain']));
  expect(notice()).not.toBeNull();
  expect(screen.queryByText('payment.channel.timeLimit')).toBeNull();
  expect(screen.queryByText('payment.channel.tryAgain')).toBeNull();
  // The order gets another minute, so that it is no longer past its time when the payment reaches
  // the service.
  payment.expires = new Date(Date.now() + 60_000);
  world.paymentOrders.pay(payment, 'CREDIT_CARD');
  await succeeds();
});

test('at the end of the countdown the service is asked until it answers, and nobody is told to book again', async () => {
  const payment = await open(2300);
  world.paymentOrders.pay(payment, 'THAIQR');
  const outage = { path: '/payment/channel/retrieve', kind: 'cut' as const, times: 1 };
  world.faults.push(outage);
  const expiry = vi.fn();
  // Catches even a short moment in which the store counts the payment as expired; a look at the
  // end alone would miss it. The calls must stay empty.
  const stop = when(() => store.isExpiration, expiry);
  endCountdown();
  await succeeds();
  stop();
  expect([outage.times, expiry.mock.calls]).toEqual([0, []]);
});

test.each([
  {
    of: 'a booking',
    price: 'payment.channel.bookingpPrice',
    over: 'payment.channel.timeLimit',
    leave: 'payment.channel.tryAgain',
    to: 'onBookingAgain',
  },
  {
    of: 'an instalment',
    price: 'payment.instalment.price',
    over: 'payment.instalment.timeLimit',
    leave: 'payment.instalment.back',
    to: 'onMyBooking',
  },
])('a payment that the service calls unpaid at the end of the countdown is over: $of', async (words) => {
  const ways = { onBookingAgain: vi.fn(), onMyBooking: vi.fn() };
  await open(2400, { isInstalment: words.to === 'onMyBooking', ...ways });
  screen.getByText(words.price);
  endCountdown();
  await screen.findByText(words.leave);
  expect(lastSaid()).toBe(words.over);
  await press(words.leave);
  // Lists the name of a way once per call, so a single comparison shows that the right one was
  // taken once and the other not at all. For the instalment that is ['onMyBooking'].
  const taken = Object.entries(ways).flatMap(([way, { mock }]) => mock.calls.map(() => way));
  expect(taken).toEqual([words.to]);
});

test('a payment opens only after a booked price that is not the agreed one is accepted', async () => {
  await open(700, { agreedAmount: 800, totalAmount: 0 }); // the reply told no total
  // Not awaited here: it cannot resolve until the alert is accepted, since 900 was booked where
  // 800 had been agreed.
  const opened = open(900, { agreedAmount: 800 });
  const { AlertStore } = rootStore();
  expect([AlertStore.visible, screen.queryByText('WF900')]).toEqual([true, null]);
  AlertStore.actions?.[0]?.onPress();
  await opened;
});

test('a payment handed over during another one takes its place whole', async () => {
  await open(300);
  const { approved } = await payWithCard();
  // Kept aside because the record may change when the next payment opens, while the late approval
  // has to come through the first payment's page.
  const oldPage = bank.page;
  await open(400);
  expect(routes()).toEqual(['PaymentMain']);
  oldPage?.onAddress(approved);
  // Nothing should happen, so there is no change to wait for; the late approval gets 100 ms in
  // which it could do harm.
  await new Promise((next) => setTimeout(next, 100));
  expect([routes(), notice()]).toEqual([['PaymentMain'], null]);
  expect([store.propMain?.totalAmount, store.paymentChannels.order?.ref2]).toEqual([400, 'WF400']);
});

test('a member who locked buying is asked for the pincode first', async () => {
  vi.spyOn(AuthManager, 'isActiveSecurity').mockReturnValue(true);
  await AuthManager.setActivity(ACTIVITY_BUY_PRODUCTS);
  // Called directly and not through open, which would wait for a booking that stays hidden behind
  // the pincode.
  await toPayment({ payment_ref: order(500).reference });
  const route = container.getCurrentRoute()!;
  expect(route.name).toBe('ConfirmPincode');
  // The pincode screen is an empty component here, so the test itself calls the function that was
  // handed to it, and the payment opens.
  (route.params as { callFunction: () => void }).callFunction();
  await screen.findByText('WF500');
});
