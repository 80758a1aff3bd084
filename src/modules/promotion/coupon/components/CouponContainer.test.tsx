import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { navigationHandle } from '@/app/navigation/navigationHandle';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { startServices } from '../../../../../test/services';
import { CouponsScreen } from '../screens/CouponsScreen';
import { type AppliedCoupon, CouponContainer } from './CouponContainer';

await startServices();

const report = vi.fn();
function Checkout() {
  const [applied, setApplied] = useState<{ coupons?: readonly AppliedCoupon[]; code?: string | readonly string[] }>();
  return (
    <CouponContainer
      {...applied}
      price={7000}
      productID={1}
      onCouponChange={(coupons, discount, code, allowsPoints) => {
        report(discount, code, allowsPoints);
        setApplied({ coupons, code });
      }}
    />
  );
}

test('coupons that fit go together in a checkout, until they are taken back', async () => {
  RootStore.create();
  const Stack = createStack();
  const container = createNavigationContainerRef<Record<string, object | undefined>>();
  DeeplinkManager.init(navigationHandle(container), () => {});
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Checkout" component={Checkout} />
        <Stack.Screen name="Coupons" getComponent={() => CouponsScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));
  const enter = async (code: string) => {
    await userEvent.clear(await screen.findByRole('textbox'));
    await userEvent.paste(code);
    await press('coupon.apply.code.button');
  };
  await press('coupon.component.add.more.coupon');
  await enter('nonsense');
  await screen.findByText('coupon.use.code.error');
  await enter('family');
  await waitFor(() => expect(report).toHaveBeenLastCalledWith(500, 'FAMILY', false));
  await press('coupon.component.add.more.coupon');
  await enter('family');
  await screen.findByText('coupon.use.code.error');
  await enter('hello500');
  await waitFor(() => expect(report).toHaveBeenLastCalledWith(1000, ['FAMILY', 'HELLO500'], true));
  const [first, second] = await screen.findAllByRole('button', { name: 'coupon.component.remove' });
  await userEvent.click(first!);
  expect(report).toHaveBeenLastCalledWith(500, 'HELLO500', true);
  await userEvent.click(second!);
  expect(report).toHaveBeenLastCalledWith(0, '', true);
});
