/*
 * Runs the promotion manager against sandbox services whose promotions table is replaced by three
 * fixed records. The tests share one manager and one `session`, so what a test loads is still
 * there for the next, and tokens are set on `session` before the manager is asked.
 */
import { autorun } from 'mobx';
import { beforeEach, expect, test } from 'vitest';
import { session } from '@/core/session';
import { tables } from '../../../../sandbox/content/tables.ts';
import { startServices } from '../../../../test/services';
import { CustomerPromotionManager } from './CustomerPromotionManager';

const { world } = await startServices();
// Two records share the key `first`: the manager's map is built in order, so the later one, `NEW`,
// wins. The number under `page.size` is filtered out of `data`, and a null `data` becomes an empty
// map.
tables['customer-promotions'] = () => [
  { key: 'first', code: 'OLD' },
  { key: 'first', code: 'NEW', data: { 'page.title': 'title.key', 'page.size': 3 } },
  { key: 'bare', data: null },
];
beforeEach(() => {
  world.faults.length = 0;
});

test('a visitor sees the promotions, and the member service is not asked', async () => {
  // With an empty token the manager skips the member request, so this fault has nothing to hit.
  world.faults.push({ path: '/CMS/promotion', kind: 'refused' });
  expect(await CustomerPromotionManager.init('')).toBe('success');
  expect(CustomerPromotionManager.get('first')).toMatchObject({ code: 'NEW', login: false, banner: '' });
  expect([...(CustomerPromotionManager.get('first')?.data ?? [])]).toEqual([['page.title', 'title.key']]);
  expect(CustomerPromotionManager.getCustomerPromotion('NEW').active).toBe(false);
});

test('a token that has run out does not keep the app from starting; a service out of order does', async () => {
  session.token = 'of last year';
  expect(await CustomerPromotionManager.init(session.token)).toBe('success');
  // Only an unauthorized answer is turned into "no member"; a 503 is thrown on and rejects `init`.
  world.faults.push({ path: '/CMS/promotion', kind: 'refused', status: 503, times: 1 });
  await expect(CustomerPromotionManager.init(session.token)).rejects.toMatchObject({ success: false });
  world.faults.push({ path: '/customer-promotions', kind: 'cut', times: 1 });
  await expect(CustomerPromotionManager.init()).rejects.toMatchObject({ success: false });
  // The failed load threw before the map was replaced, so the earlier promotions remain.
  expect(CustomerPromotionManager.get('first')?.code).toBe('NEW');
});

test('whoever shows a promotion hears of its reload, but not of an answer in the language before', async () => {
  await CustomerPromotionManager.init();
  const seen: unknown[] = [];
  const stop = autorun(() => void seen.push(CustomerPromotionManager.get('first')));
  const { locale } = session;
  const late = CustomerPromotionManager.fetchCMSPromotions();
  session.locale = locale === 'th' ? 'en' : 'th';
  await Promise.all([late, CustomerPromotionManager.fetchCMSPromotions()]);
  session.locale = locale;
  stop();
  // One run when `autorun` starts and one for the reload. The late answer was asked for in the
  // other language and is dropped, because the map is already filled.
  expect(seen).toHaveLength(2);
});

test('an active promotion is shown once, and only to the member who has it', async () => {
  const manager = CustomerPromotionManager;
  const signIn = () => {
    // The token must be on `session` first: the manager notes it as the owner of the promotions it
    // loads.
    session.token = world.members.signIn(world.members.byEmail('demo@example.com')!);
    return manager.init(session.token);
  };
  await signIn();
  expect([manager.haveSeen('FIRSTTRIP'), manager.haveSeen('OTHER')]).toEqual([false, true]);
  const saving = manager.setSawPromotion('FIRSTTRIP', 'POPUP');
  // Checked before the save is awaited, since the mark is kept in memory ahead of the storage
  // write.
  expect(manager.haveSeen('FIRSTTRIP')).toBe(true);
  await saving;
  await signIn();
  expect(manager.haveSeen('FIRSTTRIP')).toBe(true);

  await manager.clear();
  await signIn();
  expect(manager.haveSeen('FIRSTTRIP')).toBe(false);
  // No `clear` here: the changed token alone makes the loaded member promotions count for nobody.
  session.token = '';
  expect(manager.promotionActive('FIRSTTRIP')).toBe(false);
});
