import { expect, test, vi } from 'vitest';
import { withPoints } from '../../../../test/loyalty';
import { startServices } from '../../../../test/services';
import { CustomerPromotion } from './CustomerPromotion';
import { joinPromotion } from './joinPromotion';

const { world } = await startServices();

test.each(['<html>', '{}', '{"status":409}'])('the reply %s joins no promotion', async (body) => {
  const { toast, navigation } = await withPoints(world);
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(body));
  expect(await joinPromotion(new CustomerPromotion({ code: 'FIRSTTRIP' }), 'FIRSTTRIP')).toBe(false);
  expect([toast.success, navigation.reset.mock.calls]).toEqual([false, []]);
});
