/*
 * Runs the booking screens in a navigation container and checks that state shared through the
 * stores stays with the right activity, booking or order. Each test creates a root store, puts an
 * activity into the detail store with `hold`, and then opens the selection screen, which reads
 * from there. Other screens are laid over it by `navigate` or by a PUSH action, which can stack a
 * second screen of the same name. Going back must then bring the earlier state back.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { getObserverTree } from 'mobx';
import { afterEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { rootStore } from '@/core/rootStore';
import { ActivitiesBookingStack } from '../../ActivitiesBookingStack';
import { localeSelectPackage } from '../../locale/booking';
import { ActivityDetail } from '../../models/ActivityDetail';
import { Amounts } from '../../models/Amounts';
import type { BookedItem } from '../../models/booking/BookedItem';
import { Activities, type ActivitiesParams } from '../../routes';
import { PersonDraft } from '../../stores/booking/PersonDraft';
import { ActivitiesConfirmationScreen } from './ActivitiesConfirmationScreen';
import { SelectBookingScreen } from './SelectBookingScreen';

const Stack = createStack<ActivitiesParams>();
/**
 * Lets a test navigate from outside the components.
 */
const navigation = createNavigationContainerRef<ActivitiesParams>();
const Blank = () => null;
/**
 * A booked item with the least it needs; the tests spread it and set their own activity.
 */
const item: BookedItem = {
  ...{ key: 'p', packageId: 'p', activityId: '', activityName: '', packageName: 'Ticket', thumbnail: '' },
  ...{ serviceDate: '2031-05-01', showTime: '', rateKey: '', cancellationType: '', duration: 0 },
  ...{ questions: [], visitors: [], totals: { list: 0, guest: 0, member: 0 } },
};
const paxAmounts = [{ ...new Amounts(), paxType: 'ADULT' }];
/**
 * One day with nine places left and an adult price, so that a departure and a person can be
 * chosen.
 */
const operationDates = [{ date: '2031-05-01', operationDetails: [{ allotment: { remain: 9 }, paxAmounts }] }];
// Without this, a fake `setTimeout` would stay in force for the tests that follow.
afterEach(() => void vi.useRealTimers());

/**
 * The detail screen is blank, as it merely has to cover the selection screen for a while.
 */
function open(params: Partial<ActivitiesParams['ActivitiesSelectBooking']>) {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name={Activities.SelectBooking} component={SelectBookingScreen} initialParams={params} />
        <Stack.Screen name={Activities.Detail} component={Blank} />
        <Stack.Screen name={Activities.BookingInfomation} component={ActivitiesBookingStack} />
        <Stack.Screen name={Activities.Confirmation} component={ActivitiesConfirmationScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

// The selection screen is left twice: first a later day is chosen in the meantime, then another
// activity takes its place in the detail store.
test('keeps the day that was chosen over it, and its own package when a link has opened another activity there', async () => {
  const { detailStore, selectBookingStore } = RootStore.create().ActivitiesRootStore;
  const openActivity = (activityId: string) => {
    const packages = [{ packageId: activityId, packageName: `Ticket ${activityId}` }];
    const activityDetails = [{ key: 'included', content: [`Lunch ${activityId}`] }];
    detailStore.hold(new ActivityDetail({ activityId, packages, activityDetails }));
  };
  openActivity('a');
  open({ activitiesId: 'a', packageId: 'a' });
  // Each step has an `act` of its own, so that the change happens while the detail screen is on
  // top and the return is a separate focus.
  const leaveFor = async (change: () => void) => {
    await act(async () => navigation.navigate(Activities.Detail, {}));
    act(change);
    await act(async () => navigation.goBack());
  };
  await leaveFor(() => {
    detailStore.setDetailData('a', [{ date: '2031-05-01' }, { date: '2031-06-01' }]);
    // `Date` counts months from 0, so 5 is June and the expected day is '2031-06-01', not the
    // first day of the list.
    selectBookingStore.selectNewOperationTime({ start: new Date(2031, 5, 1) });
  });
  expect(selectBookingStore.selectedOperationData?.date).toBe('2031-06-01');
  // The detail store holds activity b now, but this screen was opened for a, so a's package and
  // its lunch must return.
  await leaveFor(() => openActivity('b'));
  screen.getByText('Ticket a');
  expect(detailStore.productTypeStore.detail.includes).toEqual(['Lunch a']);
});

test('two quick taps add once, also if the service answers between them', async () => {
  const { ActivitiesRootStore: root, CartGlobalStore: cart } = RootStore.create();
  // Resolves at once, so the second tap comes after the answer; a block that lasted just as long
  // as the request would let it through.
  const add = vi.spyOn(cart, 'addToCart').mockResolvedValue(true);
  root.detailStore.hold(new ActivityDetail({ activityId: 'a', packages: [{ packageId: 'a', operationDates }] }));
  const params = { activitiesId: 'a', packageId: 'a', fromAddtoCart: true };
  open(params);
  // Chooses a departure and a person before each tap, so that the second tap cannot fail for want
  // of a selection. With two selection screens in the tree, the last button belongs to the upper
  // one.
  const tap = async () => {
    act(() => root.selectBookingStore.selectDepartTime(0));
    act(() => root.selectBookingStore.addPerson('adult-[0]'));
    await act(async () => fireEvent.click(screen.getAllByText('activities.add.to.cart.button').at(-1)!));
  };
  // The clock is not moved on, so a wait that began with the first tap is still running at the
  // second.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  await tap();
  await tap();
  expect(add).toHaveBeenCalledOnce();
  // The screen that is opened next does not wait.
  await act(async () => navigation.dispatch({ type: 'PUSH', payload: { name: Activities.SelectBooking, params } }));
  // The upper screen has a wait of its own, hence a second call although no time has passed.
  await tap();
  expect(add).toHaveBeenCalledTimes(2);
});

test('what is typed stays with the booking that two quick taps have opened', async () => {
  const { bookingStore, detailStore, selectBookingStore } = RootStore.create().ActivitiesRootStore;
  // Answers each fetch with an empty success, so that the screens can load without a network.
  vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse({}, true));
  detailStore.hold(new ActivityDetail({ activityId: 'a', packages: [{ packageId: 'a', operationDates }] }));
  open({ activitiesId: 'a', packageId: 'a' });
  act(() => selectBookingStore.selectDepartTime(0));
  act(() => selectBookingStore.addPerson('adult-[0]'));
  // Looked up once, before the first tap: the second one must hit this same button after the
  // booking screen has opened.
  const button = screen.getByText(localeSelectPackage.continueButtonText);
  // A busy phone hands over the second tap when the next screen is already there.
  for (const _tap of [1, 2]) await act(async () => fireEvent.click(button));
  // Reads the party after both taps. Had the second one opened another booking, the name would go
  // to a party that the screen does not show.
  act(() => bookingStore.party.saveContact({ ...new PersonDraft().person, firstName: 'MALI' }));
  screen.getByText(/MALI/);
});

// Bookings a and b are stacked, b is left, c is opened and left, and a must be as it was.
test('a booking comes back with its people and its tax invoice after another one was opened over it', async () => {
  const { bookingStore, detailStore } = RootStore.create().ActivitiesRootStore;
  vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse({}, true));
  detailStore.hold(new ActivityDetail({ activityId: 'a', packages: [{ packageId: 'a' }] }));
  open({ activitiesId: 'a', packageId: 'a' });
  // Opens a booking, checks that it begins without a contact or a tax name, pushes its screen and
  // then fills in both.
  const book = async (activityId: string, firstName: string) => {
    bookingStore.open({ ...item, activityId, activityName: `Activity ${activityId}` });
    expect([bookingStore.party.contact, bookingStore.taxAddress.name]).toEqual([undefined, '']);
    await act(async () => navigation.dispatch({ type: 'PUSH', payload: { name: Activities.BookingInfomation } }));
    act(() => bookingStore.party.saveContact({ ...new PersonDraft().person, firstName }));
    bookingStore.taxAddress.onChange('name', firstName);
  };
  // Counts what observes `departures` in the auth store, to notice bookings that keep listening
  // after they are gone.
  const listeners = () => getObserverTree(rootStore().AuthStore, 'departures').observers?.length;
  await book('a', 'MALI');
  await book('b', 'SUDA');
  const count = listeners();
  await act(async () => navigation.goBack());
  await book('c', 'NAREE');
  // Two bookings were open when the count was taken, and two are open now, c in place of b. A
  // higher number would mean that b still listens.
  expect(listeners()).toBe(count);
  await act(async () => navigation.goBack());
  screen.getByText('Activity a');
  screen.getByText(/MALI/);
  expect([bookingStore.item?.activityId, bookingStore.taxAddress.name]).toEqual(['a', 'MALI']);
  // Clearing the auth store must empty the party on the screen too.
  act(() => rootStore().AuthStore.clear());
  expect(screen.queryByText(/MALI/)).toBeNull();
});

test('a confirmation that opens over another one begins without its coupon', async () => {
  const { AccountProfileStore, ActivitiesRootStore } = RootStore.create();
  const { bookingStore, confirmationStore, detailStore } = ActivitiesRootStore;
  const { discounts } = confirmationStore;
  vi.spyOn(AccountProfileStore.CouponStore, 'getDiscount').mockResolvedValue({ coupons: [] } as never); // it would fit
  vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse({}, true));
  detailStore.hold(new ActivityDetail({ activityId: 'a', packages: [{ packageId: 'a' }] }));
  open({ activitiesId: 'a', packageId: 'a' });
  // Pushes a confirmation for the order and returns the reference and the coupon code that the
  // shared discounts hold afterwards.
  const confirm = async (order_ref: string) => {
    bookingStore.open(item);
    const payload = { name: Activities.Confirmation, params: { order_ref } };
    await act(async () => navigation.dispatch({ type: 'PUSH', payload }));
    return [discounts.order?.orderRef, discounts.couponCode];
  };
  await confirm('A');
  act(() => discounts.onCouponChange([{ code: 'SAVE', discount: 10, using: true, availableWithKudora: true }]));
  // The first confirmation is covered but not removed, so its cleanup has not run; the coupon has
  // to go when B gets focus.
  expect(await confirm('B')).toEqual(['B', '']);
  await act(async () => navigation.goBack());
  // The return gives A focus again, which puts its own order back into the discounts.
  expect(discounts.order?.orderRef).toBe('A');
});
