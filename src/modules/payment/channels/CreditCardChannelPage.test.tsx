/*
 * Drives the card form from typing to the bank's screen and back, inside a real navigator with a
 * real payment store. The page needs both: it reads its route's params and puts its pay button
 * into the store. Each test starts with a new order, with cards chosen and the form on screen. The
 * tests cover the hand-over of the card, when the form is emptied, and how expiry dates are read.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { observer } from 'mobx-react-lite';
import { beforeEach, expect, test } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { AlertStore } from '@/app/stores/AlertStore';
import { createStack } from '@/common/functions/createStack';
import { setRootStore } from '@/core/rootStore';
import { startServices } from '../../../../test/services';
import { takeCard } from '../bank/cardAtHand';
import type { PaymentParams } from '../routes';
import { PaymentUIStore } from '../stores/PaymentUIStore';
import { CreditCardChannelPage } from './CreditCardChannelPage';

const { world } = await startServices();
const Stack = createStack<PaymentParams>();
/**
 * Lets the tests navigate and read the current route from outside the React tree.
 */
const container = createNavigationContainerRef<PaymentParams>();
let store: PaymentUIStore;

/**
 * The pay button is not part of the page's own output: the page stores it in
 * `ChildrenFixBottomView`. It has to be rendered here, or the tests would find no button.
 */
const Main = observer(function Main() {
  const { indexMethodPayment, paymentChannels, ChildrenFixBottomView } = store;
  return (
    <>
      <CreditCardChannelPage index={indexMethodPayment} routes={paymentChannels.channels} />
      {ChildrenFixBottomView}
    </>
  );
});

beforeEach(async () => {
  const root = {} as RootStore;
  store = new PaymentUIStore(root);
  setRootStore(Object.assign(root, { AlertStore: new AlertStore(root), PaymentUIStore: store }));
  const { reference } = world.paymentOrders.create({
    product: 'flight',
    bookingNumber: 'WF1',
    title: 'Flight',
    amount: 1000,
    currency: 'THB',
    expires: new Date(Date.now() + 600_000),
  });
  await store.init({ payment_ref: reference });
  // Must be the place of the card channel in `channels`, as the page compares the key at this
  // index. Set before rendering, so the form counts as chosen from the start and focuses its first
  // field.
  store.indexMethodPayment = 1;
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="PaymentMain" component={Main} initialParams={{ payment_ref: reference }} />
        <Stack.Screen name="BankProcessWebView" component={() => null} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

const field = (name: string) => screen.getByLabelText<HTMLInputElement>(`payment.creadit.file.${name}`);
/**
 * In the order in which Enter moves through the form; the values typed and expected below follow
 * the same order.
 */
const names = ['cardNumer', 'name', 'expiry', 'CVV'];
const payButton = () => screen.getByRole('button', { name: 'payment.channel.pay' });
/**
 * The bank's screen opens only after the payment request has been answered, so the route has to be
 * waited for.
 */
const atBank = () => waitFor(() => expect(container.getCurrentRoute()?.name).toBe('BankProcessWebView'));

test('takes a card, hands it over once, and is empty for the next', async () => {
  await waitFor(() => expect(document.activeElement).toBe(field('cardNumer')));
  // The number is one digit short on purpose. In `329` the 3 cannot begin a two-digit month, so it
  // is read as 03 and the rest as the year, giving `03 / 29`.
  await userEvent.keyboard('411111111111111{Enter}Mali Jaidee{Enter}329{Enter}737');
  expect(names.map((name) => field(name).value)).toEqual(['4111 1111 1111 111', 'MALI JAIDEE', '03 / 29', '737']);
  expect(screen.getAllByRole('alert').map(({ textContent }) => textContent)).toEqual([
    'payment.creadit.file.cardNumer.error',
  ]);
  expect(payButton()).toHaveProperty('ariaDisabled', 'true');
  // The sixteenth digit completes the number, which clears the last error.
  await userEvent.type(field('cardNumer'), '1');
  expect(screen.queryByRole('alert')).toBeNull();

  // The element is kept because its text changes once paying starts. The second click follows
  // without waiting, so it falls while the first is still under way.
  const button = payButton();
  fireEvent.click(button);
  fireEvent.click(button);
  expect(button.textContent).toBe('payment.card.wait');
  await atBank();
  const { ref1 } = store.paymentChannels.order!;
  const { action_url, success_url, fail_url } = store.PaymentCreditcardUIStore.channels!;
  // The form's texts arrive converted: the spaces are gone from the number, `03` is the month 3
  // and `29` the year 2029.
  expect(takeCard()).toEqual({
    cardNo: '4111111111111111',
    epMonth: 3,
    epYear: 2029,
    securityCode: '737',
    cardHolder: 'MALI JAIDEE',
    brandIdentifier: 'wendora',
    productIdentifier: 'flight',
    action_url,
    orderRef: ref1,
    successCallback: success_url,
    failCallback: fail_url,
    success_url,
  });

  // Plays the return from the bank with a request for another card: `isResetFrom` empties the form
  // and `isActiveFrom` puts the cursor back into it.
  act(() => {
    store.activeInput = true;
    const callback = { isResetFrom: true, isActiveFrom: true, isUnanswered: false };
    container.navigate('PaymentMain', { payment_ref: 'PAY', callback });
  });
  expect(names.map((name) => field(name).value)).toEqual(['', '', '', '']);
  expect(store.activeInput).toBe(false);
  await waitFor(() => expect(document.activeElement).toBe(field('cardNumer')));
  // Both flags must be lowered after use: the page reacts when `isResetFrom` turns true, so a flag
  // left up would hide the next request.
  const callback = { isResetFrom: false, isActiveFrom: false, isUnanswered: false };
  expect(container.getCurrentRoute()?.params).toEqual({ payment_ref: 'PAY', callback });
  await userEvent.keyboard('5');
  expect(field('cardNumer').value).toBe('5');
});

test('the button that pays goes with the card page', () => {
  expect(payButton()).toBeDefined();
  // The page stays mounted and only the choice changes, so it is the effect's cleanup that has to
  // take the button away.
  act(() => {
    store.indexMethodPayment = 0;
  });
  expect(store.ChildrenFixBottomView).toBeUndefined();
});

test('a card that the phone has filled in can be paid with, and is gone once its bank has approved', async () => {
  const texts = ['4111111111111111', 'MALI JAIDEE', '1230', '737'];
  // Sets each field in one go, without focus or key presses, as autofill does. `1230` has no
  // separator and must be read as December 2030.
  for (const [n, name] of names.entries()) fireEvent.change(field(name), { target: { value: texts[n] } });
  await waitFor(() => expect(payButton().ariaDisabled).not.toBe('true'));
  // Cuts off one request only, so the first attempt ends in an alert and the second, with the same
  // card still in the form, gets through.
  world.faults.push({ path: '/payment/channel/retrieve', kind: 'cut', times: 1 });
  fireEvent.click(payButton());
  await waitFor(() => expect(store.rootStore.AlertStore.visible).toBe(true));
  expect(field('CVV').value).toBe('737'); // no answer: the card stays here
  store.rootStore.AlertStore.close();
  fireEvent.click(payButton());
  await atBank();
  expect(takeCard()).toMatchObject({ epMonth: 12, epYear: 2030 });
  act(() => container.goBack());

  // Going back carries no `callback`, so the reset flags play no part; it is the approval noted in
  // the store that empties the form.
  act(() => store.noteApproval());
  await waitFor(() => expect(names.map((name) => field(name).value)).toEqual(['', '', '', '']));
});

// A slash closes a one-digit month, so `1/` becomes `01 / `, and a four-digit year is shortened to
// its last two digits. In the last row three backspaces turn `12 / 29` into `1`: the separator
// needs no backspace of its own.
test.each([
  ['12/29', '12 / 29'],
  ['1/2029', '01 / 2029'],
  ['12 / 29', '12 / 29'],
  ['12/29{Backspace>3/}', '1'],
])('an expiry date typed as %s reads %s', async (keys, shown) => {
  // The page focuses the card number after a delay; typing earlier would let that focus pull the
  // cursor out of the expiry field.
  await waitFor(() => expect(document.activeElement).toBe(field('cardNumer'))); // the form has come to rest
  await userEvent.type(field('expiry'), keys);
  expect(field('expiry').value).toBe(shown);
});
