import { expect, test, vi } from 'vitest';
import { withPoints } from '../../../../test/loyalty';
import { startServices } from '../../../../test/services';
import { CustomerPromotion } from './CustomerPromotion';
import { joinPromotion } from './joinPromotion';

const { world } = await startServices();

test('a Wi-Fi login page joins no promotion', async () => {
  const { toast, navigation } = await withPoints(world);
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('<html>'));
  expect(await joinPromotion(new CustomerPromotion({ code: 'FIRSTTRIP' }), 'FIRSTTRIP')).toBe(false);
  expect([toast.success, navigation.reset.mock.calls]).toEqual([false, []]);
});
