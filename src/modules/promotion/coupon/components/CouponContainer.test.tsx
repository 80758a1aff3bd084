/*
 * Drives the coupon container through a small checkout, with the real coupon screen, navigation
 * and a sandbox service behind it. Checkout plays the owner: it stores what the container reports
 * and passes it back as props. Each report is also recorded, and the tests compare the latest
 * discount, code or codes, and whether points are allowed.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { navigationHandle } from '@/app/navigation/navigationHandle';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { type Coupon, coupons, findCoupon } from '../../../../../sandbox/promotion/coupons.ts';
import { startServices } from '../../../../../test/services';
import type { AppliedCoupon } from '../models/AppliedCoupon';
import { CouponsScreen } from '../screens/CouponsScreen';
import { CouponContainer } from './CouponContainer';

const { world } = await startServices();

const report = vi.fn();
function Checkout({ price }: { price: number }) {
  // Undefined at first, so the container falls back to its own empty list.
  const [applied, setApplied] = useState<{ coupons?: readonly AppliedCoupon[]; code?: string | readonly string[] }>();
  return (
    <CouponContainer
      {...applied}
      price={price}
      productID={1}
      onCouponChange={(list, discount, code, allowsPoints) => {
        report(discount, code, allowsPoints);
        setApplied({ coupons: list, code });
      }}
    />
  );
}

function open(price: number) {
  // Removes the reports of an earlier test, which could otherwise satisfy a wait too soon.
  report.mockClear();
  RootStore.create();
  const Stack = createStack();
  const container = createNavigationContainerRef<Record<string, object | undefined>>();
  // The container opens the coupon screen through this manager, so it needs the handle before the
  // first press.
  DeeplinkManager.init(navigationHandle(container), () => {});
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Checkout">{() => <Checkout price={price} />}</Stack.Screen>
        <Stack.Screen name="Coupons" getComponent={() => CouponsScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));
async function enter(code: string) {
  // Emptied first, because a refused code may still be in the field.
  await userEvent.clear(await screen.findByRole('textbox'));
  await userEvent.paste(code);
  await press('coupon.apply.code.button');
}
async function add(code: string) {
  // Counted before the press, so the wait ends with exactly one new report and the next step finds
  // the checkout updated.
  const reports = report.mock.calls.length;
  await press('coupon.component.add.more.coupon');
  await enter(code);
  await waitFor(() => expect(report).toHaveBeenCalledTimes(reports + 1));
}
const removeFirst = async () =>
  userEvent.click((await screen.findAllByRole('button', { name: 'coupon.component.remove' }))[0]!);
const expectReport = (...values: unknown[]) => waitFor(() => expect(report).toHaveBeenLastCalledWith(...values));

test('coupons that fit go together in a checkout, until they are taken back', async () => {
  open(7000);
  await add('family');
  await expectReport(500, 'family', false);
  await press('coupon.component.add.more.coupon');
  // The same code in capitals is refused as well.
  await enter('FAMILY');
  await screen.findByText('coupon.use.code.error');
  expect(document.activeElement).toBe(screen.getByRole('textbox')); // the button that had the focus is gone
  await enter('HELLO500');
  // 500 + 500 = 1000, and one coupon that allows points is enough for the whole checkout.
  await expectReport(1000, ['family', 'HELLO500'], true);
  await removeFirst();
  // A single remaining code is reported as a string again, not as a list of one.
  await expectReport(500, 'HELLO500', true);
  await removeFirst();
  await expectReport(0, '', true);
});

test.each([
  ['what is left takes off its own amount', false, 300],
  ['the old amount stays when the service does not answer', true, 100],
])('when the first of two coupons goes, %s', async (_, isCut, discount) => {
  // At a price of 600, A takes 500 and leaves 100 for B, though B is worth 300: together 600. With
  // A gone, B takes 300 if it can be checked again and keeps its 100 if not.
  const fixed = { ...findCoupon('HELLO500')!, minimumSpending: 0 };
  (coupons as Coupon[]).push(
    { ...fixed, code: 'A', unlisted: true },
    { ...fixed, code: 'B', discount: 300, unlisted: true },
  );
  open(600);
  await add('A');
  await add('B');
  await expectReport(600, ['A', 'B'], true);
  // Added after both coupons are in, so that it hits the check made by the removal.
  if (isCut) world.faults.push({ path: '/checkdiscount', kind: 'cut', times: 1 });
  await removeFirst();
  await expectReport(discount, 'B', true);
});
