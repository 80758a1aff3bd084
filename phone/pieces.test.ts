/*
 * Draws single components and small stacks on their own, without the app or its sandbox, and
 * checks what they report to their callers or how they are laid out. Input comes in two ways:
 * through `user` and the tap helpers, which wait for each draw, or through handlers called
 * together in one `act`, where no draw happens in between. Expected values often branch on
 * `Platform.OS`, since the same tests run for both phones. Each test that renders also unmounts
 * its tree at its end, so that the shared `screen` shows one tree at a time.
 */
import { expect, jest, test } from '@jest/globals';
import { createNavigationContainerRef, NavigationContainer, NavigationContext } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native/pure';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ComponentProps, type ComponentType, createElement, useState } from 'react';
import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { getAnimatedStyle } from 'react-native-reanimated';
import type { RootStore } from '@/app/RootStore';
import { DatePicker } from '@/common/components/Base/inputs/DatePicker';
import { PhoneInput } from '@/common/components/Base/inputs/PhoneInput';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { Text } from '@/common/components/Base/Text';
import { ContactBubble } from '@/common/components/UI/contact/ContactBubble';
import { createStack } from '@/common/functions/createStack';
import { AuthManager } from '@/core/auth/AuthManager';
import { setRootStore } from '@/core/rootStore';
import { useGuardedBack } from '@/modules/flight/addons/components/useGuardedBack';
import { OTPCodeInput } from '@/modules/memberAccount/components/OTPCodeInput';
import { Pincode } from '@/modules/memberAccount/components/Pincode';
import { secure } from '@/platform/storage/secure';
import { storage } from '@/platform/storage/storage';
import { keptFromSwipes, tap, tapLabel, user } from './phone';

// Both rows keep the same secret and differ in whether a customer is stored beside it. Without
// one, an iPhone must drop the token, as it was left by an app that is gone; Android keeps it.
test.each([
  ['an app that was deleted', '', Platform.OS === 'ios' ? '' : 'token'], // only an iPhone keeps its secrets
  ['this app', 'm1', 'token'],
])('a start after the first one meets the sign-in of %s', async (_app, customerId, token) => {
  // The customer's entry is written only where there is one, while the locale is there in both
  // rows, so this never looks like a first start.
  await storage.set([['locale', 'th'], ...(customerId ? [['customerId', customerId] as const] : [])]);
  await secure.set('auth_token', 'token');
  await AuthManager.init({ AuthStore: { keep() {} } } as never);
  expect([AuthManager.token, AuthManager.customerId]).toEqual([token, customerId]);
  // Polled, since the secret may be removed only after `init` has returned. A dropped token must
  // be gone from the store too, not just from `AuthManager`.
  await waitFor(async () => expect(await secure.get('auth_token')).toBe(token || undefined));
});

/** What a busy phone does: it hands over all that was touched and typed meanwhile, and only then draws. */
const atOnce = (...events: (() => unknown)[]) =>
  act(() => {
    // One `act` around all the calls holds React's drawing back until the last has run, so a later
    // handler cannot count on what an earlier one would have drawn.
    for (const happen of events) happen();
  });

test.each(['onBlur', 'onSubmitEditing'])('the last letter counts before it is drawn: %s', async (end) => {
  const onChangeText = jest.fn();
  const { unmount } = await render(createElement(TextInput, { editable: true, title: 'Name', onChangeText }));
  const field = () => screen.getByLabelText('Name').props;
  await act(() => field().onFocus());
  await act(() => field().onChangeText('Mal'));
  // Taken before the batch, so both handlers belong to the draw that showed 'Mal'. A field that
  // reported its drawn value at the end would hand over 'Mal' and lose the last letter.
  const drawn = field();
  await atOnce(
    () => drawn.onChangeText('Mali'),
    () => drawn[end](),
  );
  // Exactly one call: letters are not reported while they are typed, only the whole text at the
  // end.
  expect(onChangeText.mock.calls).toEqual([['Mali']]);
  await unmount();
});

/**
 * Holds the value as a parent does: what `onChange` sets comes back to the pincode only with the
 * next draw.
 */
function Entry() {
  const [value, onChange] = useState('');
  return createElement(Pincode, { value, onChange, text: value });
}
/**
 * A navigation that is always in front and whose listeners never fire; `addListener` still has to
 * return a function for unsubscribing.
 */
const inFront = { isFocused: () => true, addListener: () => () => {} } as unknown as ComponentProps<
  typeof NavigationContext
>['value'];
test('two quick touches of the pincode are two digits', async () => {
  const { unmount } = await render(createElement(NavigationContext, { value: inFront }, createElement(Entry)));
  const key = (name: string) => screen.getByRole('button', { name }).props.onClick;
  // The three handlers are looked up before `atOnce` starts, so all come from the draw of an empty
  // code. Adding to the drawn value would leave '3' instead of '123'.
  await atOnce(key('1'), key('2'), key('3'));
  // From '123', erasing gives '12' and the next key '124'. If the second key still went by the
  // drawn value, the result would be '1234'.
  await atOnce(key('pincode.key.erase'), key('4'));
  screen.getByText('124');
  await unmount();
});

// Each row is 01289 in other numerals: Arabic, Persian and Thai. The result is compared as a
// string, so the leading zero must survive.
test.each(['٠١٢٨٩', '۰۱۲۸۹', '๐๑๒๘๙'])('the digits of another keyboard are read: %s', async (typed) => {
  const [onChangeText, getOtp] = [jest.fn(), jest.fn()];
  const { unmount } = await render(
    createElement(
      NavigationContext,
      { value: inFront },
      createElement(TextInput, { editable: true, title: 'Card', keyboardType: 'number-pad', onChangeText }),
      createElement(OTPCodeInput, { pinCount: 6, code: '', getOtp, label: 'Code' }),
    ),
  );
  for (const label of ['Card', 'Code']) await user.paste(screen.getByLabelText(label), typed);
  // The code has room for six digits and gets five, so `getOtp` must report an unfinished code
  // too.
  expect([onChangeText, getOtp].map(({ mock }) => mock.lastCall)).toEqual([['01289'], ['01289']]);
  await unmount();
});

test('a number that the phone fills in whole is kept without the calling code beside it', async () => {
  const onChangeText = jest.fn();
  const { unmount } = await render(createElement(PhoneInput, { title: 'Mobile', phoneISO: 'TH', onChangeText }));
  await user.paste(screen.getByLabelText('Mobile'), '+66 81 234 5678');
  // The calling code +66 gives way to the leading 0 of a number at home: '+66 81 234 5678' is
  // reported as '0812345678'. The dashes are only for display.
  expect(onChangeText).toHaveBeenLastCalledWith('0812345678');
  screen.getByDisplayValue('081-234-5678');
  await unmount();
});

test('an old day is the one that was picked, though clocks were 30 minutes behind then', async () => {
  const BEHIND = 30 * 60_000;
  // Reads a time as a dialog does whose clock is half an hour behind JavaScript's: midnight on the
  // 12th would count as the 11th.
  const dayOf = (time: number) => new Date(time - BEHIND).getDate();
  const opened = jest.fn();
  type Options = Record<'value' | 'minimumDate' | 'maximumDate', number>;
  const open = async ({ value, minimumDate, maximumDate }: Options) => {
    opened([minimumDate, value, maximumDate].map(dayOf));
    const chosen = new Date(value - BEHIND);
    // Picks the 12th by the dialog's clock, then adds the half hour again, because the answer must
    // be a real point in time. `setDate` returns milliseconds.
    return { action: 'dateSetAction', timestamp: chosen.setDate(12) + BEHIND, utcOffset: 0 };
  };
  const dialog = jest.requireMock<{ open: typeof open }>(
    '@react-native-community/datetimepicker/src/specs/NativeModuleDatePicker',
  );
  // On Android the component itself calls this `open`. On an iPhone the test calls it further
  // down, so both go through the same half hour.
  jest.spyOn(dialog, 'open').mockImplementation(open);

  const onChangeText = jest.fn();
  const day = '1975-05-12';
  const field = { title: 'Born', editable: true, date: day, minDate: day, maxDate: '1975-05-13', onChangeText };
  const { unmount } = await render(createElement(DatePicker, field));
  await tapLabel('calendar.select.placeholder');
  if (Platform.OS === 'ios') {
    const [wheels] = screen.container.queryAll(({ type }) => type === 'RNDateTimePicker');
    // The iPhone's wheels name their current value `date`, while the two limits have the names
    // that `open` expects.
    const nativeEvent = await open({ ...(wheels!.props as Options), value: wheels!.props.date });
    await act(() => wheels!.props.onChange({ nativeEvent }));
    await tap('calendar.button.submit');
  }
  await waitFor(() => expect(onChangeText).toHaveBeenCalledWith(day));
  // All three must read as the 12th on the slow clock. That includes the upper limit, although
  // `maxDate` is the 13th, so the 13th itself is not on offer.
  expect(opened).toHaveBeenCalledWith([12, 12, 12]);
  await unmount();
});

/**
 * Joins the plain style with the animated one, since the movement is found only in the latter;
 * where both set a property, the animated value wins.
 */
const styleOf = (view: { props: Record<string, unknown> }) => ({
  ...(StyleSheet.flatten(view.props.style as TextStyle) as { top: number; bottom: number; display?: string }),
  ...(getAnimatedStyle as (view: object) => unknown as (view: object) => { transform?: { translateY?: number }[] })(
    view,
  ),
});
test('the contact bubble and what it fans out get the touches, wherever they have moved', async () => {
  const place = { isOpen: true, isExpanded: true, restingPoint: { x: 300, y: 40 }, onPress() {}, onClose() {} };
  const { unmount } = await render(createElement(GestureHandlerRootView, null, createElement(ContactBubble, place)));
  for (const way of ['tel', 'messenger', 'line']) {
    const ball = screen.getByRole('button', { name: `contact.${way}` }).parent!;
    const { top, bottom } = styleOf(ball.parent!);
    // A touch outside the parent's bounds does not reach a child, so the parent must reach as far
    // both up and down as the ball moves. A `translateY` of -60 needs `top` and `bottom` of -60 or
    // less.
    expect(Math.min(-top, -bottom)).toBeGreaterThanOrEqual(Math.abs(styleOf(ball).transform![0]!.translateY!));
    // What hears the drags has no room but that of its child.
    for (let view = ball; view.parent; view = view.parent)
      if (styleOf(view).transform) expect(styleOf(view.parent).display).not.toBe('contents');
  }
  await unmount();
});

test.each<[string, TextStyle, number]>([
  ['in low lines', { lineHeight: 20 }, 3],
  ['under a margin', { lineHeight: 20, marginTop: 2, marginBottom: 0 }, 3],
  ['in high lines', { lineHeight: 24 }, 0],
  ['in a box of its own height', { lineHeight: 20, height: 34 }, 0],
  ['in a row that goes by baselines', { lineHeight: 20, paddingTop: 0 }, 0],
])('a text %s has room for its tone marks on an iPhone, and stays where it is', async (_where, style, room) => {
  const { unmount } = await render(createElement(Text, { style: { fontSize: 15, ...style } }, 'ที่นี่'));
  const drawn = StyleSheet.flatten(screen.getByText('ที่นี่').props.style);
  // The component may set only `marginVertical`, which then counts as the top margin.
  const { paddingTop = 0, marginTop = drawn.marginVertical } = drawn;
  expect(paddingTop).toBe(Platform.OS === 'ios' ? room : 0);
  // Padding added above is taken back from the margin. In the first row an iPhone has 3 of
  // padding, so the margin must be -2 for the text to stay at 1.
  expect(marginTop + paddingTop).toBe(style.marginTop ?? 1);
  await unmount();
});

const Page = () => null;
/** A stack of these screens, which opens with the first one. */
function stackOf(screens: Record<string, ComponentType<never>>) {
  // Created once for each call, outside the returned component. A navigator made anew at each draw
  // would be another type to React, which would throw the stack's state away.
  const { Navigator, Screen } = createStack();
  const children = Object.entries(screens).map(([name, component]) =>
    createElement(Screen, { key: name, name, component: component as ComponentType }),
  );
  return () => createElement(Navigator, null, children);
}
test('no swipe back, of whatever stack, passes over seats that are not bought yet', async () => {
  const SEAT = observable({ disableButton: true });
  setRootStore({ FlightRootStore: { AddonUIStore: { addonItemUIStore: { SEAT } } } } as unknown as RootStore);
  // As an observer it draws again when `SEAT` changes, and so runs the guard's hook again.
  const Seats = observer(({ navigation }: { navigation: Parameters<typeof useGuardedBack>[0] }) => {
    useGuardedBack(navigation, 'SEAT');
    return null;
  });
  // The seats lie three stacks deep, in Kind, in Extras, in the app. A swipe in any of these
  // stacks would leave them, so all three screens must be guarded together.
  const Extras = stackOf({ List: Page, Kind: stackOf({ Seats, Map: Page }) });
  const App = stackOf({ Booking: Page, Extras, Hotel: Page });
  const container = createNavigationContainerRef();
  const props = { ref: container, children: createElement(App) };
  const { unmount } = await render(createElement(NavigationContainer, props));
  const go = (name: string) => act(() => container.navigate(name as never));
  const back = () => act(() => container.goBack());
  const choose = (isChosen: boolean) => act(() => runInAction(() => Object.assign(SEAT, { disableButton: !isChosen })));
  const isGuarded = (names = keptFromSwipes()) => ['Extras', 'Kind', 'Seats'].map((name) => names.includes(name));

  await go('Extras');
  await go('Kind');
  // Each step goes on from where the last one ended. A page above the seats, in the inner stack
  // (Map) or the outer (Hotel), lifts the guard, and coming back restores it.
  for (const [change, isKept] of [
    [() => choose(true), true],
    [() => go('Map'), false],
    [back, true],
    [() => go('Hotel'), false],
    [back, true],
    [() => choose(false), false],
    [() => choose(true), true],
  ] as const) {
    await change();
    expect(isGuarded()).toEqual(Array(3).fill(isKept || Platform.OS === 'android'));
  }
  // Seats is the first screen of its stack, so going back closes Kind as a whole and shows List.
  // Extras stays open but must lose its guard.
  await back();
  expect(keptFromSwipes().includes('Extras')).toBe(Platform.OS === 'android');
  await unmount();
});
