/*
 * Tries a join through the real request code against the sandbox's services, with the reply faked
 * or its answer lost, and compares the result with the toast and the reset of the navigation.
 */
import { expect, test, vi } from 'vitest';
import { loseAnswer } from '../../../../test/loseAnswer';
import { withPoints } from '../../../../test/loyalty';
import { startServices } from '../../../../test/services';
import { CustomerPromotion } from './CustomerPromotion';
import { joinPromotion } from './joinPromotion';

const { world } = await startServices();

test.each([
  ['a Wi-Fi login page joins no promotion', '<html>', false],
  ['a reply that says nothing has joined it', '', true],
])('%s', async (_name, body, hasJoined) => {
  const { toast, navigation } = await withPoints(world);
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(body));
  expect(await joinPromotion(new CustomerPromotion({ code: 'FIRSTTRIP' }), 'FIRSTTRIP')).toBe(hasJoined);
  expect([toast.success, navigation.reset.mock.calls.length]).toEqual([hasJoined, hasJoined ? 1 : 0]);
});

test.each([
  ['at once', 1],
  ['at the next try, if the line stays down', 2],
])('a promotion whose answer was lost is told as joined: %s', async (_, answers) => {
  const { toast } = await withPoints(world);
  const promotion = new CustomerPromotion({ code: 'FIRSTTRIP' });
  loseAnswer('/promotion', answers);
  // The typed 'firsttrip ' matches once trimmed and put in upper case, so after a lost answer the
  // member's promotions are read and decide.
  expect(await joinPromotion(promotion, 'firsttrip ')).toBe(answers === 1);
  expect([await joinPromotion(promotion, 'FIRSTTRIP'), toast.success]).toEqual([true, true]);
  // Another code must fail although the member has FIRSTTRIP: its refusal is thrown on before the
  // promotions are read.
  expect(await joinPromotion(promotion, 'LASTTRIP')).toBe(false);
});
