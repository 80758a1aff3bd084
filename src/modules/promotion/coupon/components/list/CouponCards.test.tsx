/*
 * Runs the list against the test services and follows it from empty, through a failed load, to a
 * retry that brings a coupon.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { observer } from 'mobx-react-lite';
import { expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { startServices } from '../../../../../../test/services';
import { CouponCards } from './CouponCards';

const { world } = await startServices();

test('coupons that did not load are not called none, and are asked for again', async () => {
  const { CouponUIStore: store } = RootStore.create().AccountProfileStore;
  // The wrapper is an observer because it reads `newCoupon` itself; without that a reload would
  // not hand the new coupons to the list.
  const List = observer(() => <CouponCards coupons={store.newCoupon} renderCoupon={({ code }) => <p>{code}</p>} />);
  render(<List />);
  screen.getByText('coupon.no.coupon.title');
  // The fault strikes once, so the retry gets through.
  world.faults.push({ path: '/coupon/available', kind: 'cut', times: 1 });
  await store.setupCoupons();
  await screen.findByText('coupon.failed.title');
  expect(screen.queryByText('coupon.no.coupon.title')).toBeNull();
  await userEvent.click(screen.getByRole('button', { name: 'load.failed.again' }));
  await screen.findByText('HELLO500');
});
