import { expect, test, vi } from 'vitest';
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
