/*
 * Renders both coupon cards and checks their buttons by status and props, then how they behave
 * when collecting is refused. The expected texts are translation keys, since that is what the
 * cards show here.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { Coupon } from '../../models/Coupon';
import { CouponComponent } from './CouponComponent';
import { CouponStampCard } from './CouponStampCard';

/**
 * The minimum of 1500 is what the prices in the table play against: 1500 is enough, while 1499 is
 * 1 short and disables the use button.
 */
const coupon = (status: string) => new Coupon({ status, unit: 'BAHT', discount: 300, minimumSpending: 1500 });
const collect = async () => true;

test.each([
  ['get', { onPressGetCoupon: collect, price: 1000 }, ['coupon.button.get', false]],
  ['get', {}, []],
  ['kept', {}, ['coupon.button.use', false]],
  ['available', { price: 1500, selected: true }, ['coupon.button.cancel', false]],
  ['available', { price: 1499 }, ['coupon.button.use', true]],
  ['available', { renderStatus: true }, []],
  ['Used', {}, []],
])('the button of a coupon that is "%s", with %j', (status, props, expected) => {
  render(<CouponComponent data={coupon(status)} {...props} />);
  const buttons = screen.queryAllByRole('button');
  // Each button adds its text and whether it is disabled, so an empty list means that there is no
  // button.
  expect(buttons.flatMap((button) => [button.textContent, button.getAttribute('aria-disabled') === 'true'])).toEqual(
    expected,
  );
});

test('a card says at once that it is collected, and takes that back after a refusal', async () => {
  let answer = (_isCollected: boolean) => {};
  const asked = () =>
    new Promise<boolean>((give) => {
      // Keeping the resolver leaves the request open, so the test can look at the card between the
      // press and the answer.
      answer = give;
    });
  render(<CouponComponent data={coupon('get')} onPressGetCoupon={asked} />);
  await userEvent.click(screen.getByText('coupon.button.get'));
  screen.getByText('coupon.already');
  answer(false);
  await screen.findByText('coupon.button.get');
  expect(screen.queryByText('coupon.already')).toBeNull();
});

test('so does the card with a stamp', async () => {
  const { CouponUIStore: store } = RootStore.create().AccountProfileStore;
  // The first press is refused and the second accepted. The list ends up empty only if both
  // presses reached the store.
  const answers = [false, true];
  Object.assign(store.rootStore.AccountProfileStore.CouponStore, {
    collectCoupon: async () => answers.shift(),
    setupCoupons: async () => {},
  });
  render(<CouponStampCard coupon={coupon('get')} mode="able_to_keep" />);
  await userEvent.click(screen.getByText('my.coupon.button.get'));
  await userEvent.click(await screen.findByText('my.coupon.button.get'));
  await screen.findByText('my.coupon.stemp.saved');
  expect(answers).toEqual([]);
});
