/*
 * Tests `HomeManager` against locally started services whose answers come from the `tables`
 * object. The tests change that shared object, the session's locale and the list of faults in
 * `world`, so they depend on running in order and on cleaning up after themselves. They cover the
 * content in two languages, the choice of the right promotions, the lists that survive failed
 * calls, and the difference between a missing section and a broken one.
 */
import { expect, test, vi } from 'vitest';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { session } from '@/core/session';
import type { Row } from '../../../../sandbox/content/table.ts';
import { tables } from '../../../../sandbox/content/tables.ts';
import { startServices } from '../../../../test/services';
import { HomeManager } from './HomeManager';

const { world } = await startServices();
/**
 * A shallow copy is enough, because the tests replace whole entries of `tables` and do not change
 * what an entry returns in place.
 */
const original = { ...tables };

test('each section comes with its items, in the language of the moment', async () => {
  session.locale = 'th';
  const sale = await HomeManager.fetchContentFlashSale();
  expect(sale?.title).toBe('แฟลชเซล');
  expect(sale?.content[0]).toMatchObject({
    title: 'ภูเก็ต',
    type: 'flight',
    startPrice: expect.any(Number),
    currency: 'THB',
  });
  // The locale is switched only after the Thai answer has been awaited, so the two languages
  // cannot mix. The requests below can run together because they all want English.
  session.locale = 'en';
  const [promotion, hotel, blog, help, coupon, special, member] = await Promise.all([
    HomeManager.fetchContentPromotion(),
    HomeManager.fetchContentHotel(),
    HomeManager.fetchContentBlog(),
    HomeManager.fetchContentHelp(),
    HomeManager.fetchContentCoupon(),
    HomeManager.fetchContentCouponSpecial(),
    HomeManager.fetchContentMember(),
  ]);
  expect(promotion?.content[0]?.deeplink).toContain('flight/search?from=BKK');
  expect(hotel?.content[0]).toMatchObject({ title: 'Baan Haad Samui', rate: 4.5, refID: 'h100001' });
  expect(blog?.content[0]).toMatchObject({ title: 'Krabi in three easy days', nameWriter: 'Ploy' });
  expect(help).toMatchObject({ title: 'Can we help?', subTitle: 'Answers to what travellers ask most' });
  expect(help?.content[0]?.icon).toContain('/pictures/emoji/');
  expect(coupon?.content.length).toBeGreaterThan(1);
  // Exactly one, since the special coupon block draws its picture for a single item and no other
  // count.
  expect(special?.content.length).toBe(1);
  const banner = member?.content[0];
  // The first check shows that the picture depends on the language, the second that it depends on
  // the sign-in state within one language.
  expect(banner?.imageActiveLocale('th')).not.toBe(banner?.imageActiveLocale('en'));
  expect(banner?.imageActiveLocale('en')).not.toBe(banner?.imageInactiveLocale('en'));
});

test('only the promotions of the home screen are asked for', async () => {
  const promotions = (key: string, title: string): Row => ({ title, key: { data: { attributes: { key } } } });
  // Two rows come back, and the one with the home key must win. Neither has content, which is
  // expected to become an empty list and not undefined. This replacement stays in place until the
  // last test restores the tables.
  tables['content-promotions'] = () => [
    promotions('Home.Content.Promotion', 'home'),
    promotions('hotel.content.detail', 'hotels'),
  ];
  expect(await HomeManager.fetchContentPromotion()).toMatchObject({ title: 'home', content: [] });
});

test('lists that arrived stay when a later call fails', async () => {
  await Promise.all([HomeManager.init(), HomeManager.fetchContent()]);
  // Taken before anything fails, as the state that the final assertion compares with.
  const { contentController, contents } = HomeManager;
  expect(contentController[0]?.content.map(({ key }) => key)).toContain('home.content.flight.popular');
  const deals = contents.find(({ key }) => key === 'home.content.hot_deals')?.content;
  expect(deals?.[0]).toMatchObject({ type: 'flight', image: expect.stringContaining('/pictures/banner/') });

  world.faults.push(
    { path: '/home-contents', kind: 'refused', times: 1 },
    { path: '/content-contollers', kind: 'cut' },
  );
  await expect(HomeManager.fetchContent()).rejects.toMatchObject({ success: false });
  await expect(HomeManager.init()).rejects.toMatchObject({ success: false });
  // Empties the same array that `world` holds, so that the next round fails because of the
  // response bodies and not because of leftover faults.
  world.faults.length = 0;
  const fetch = vi.spyOn(APIManager, 'fetch');
  // Both bodies arrive marked as successful: one is a page of HTML in place of data, the other an
  // object without the expected lists. Each must be rejected, not stored as empty content.
  for (const body of ['<html>Sign in to the Wi-Fi</html>', {}]) {
    fetch.mockResolvedValue(new APIResponse(body, true));
    await expect(HomeManager.fetchContent()).rejects.toBeInstanceOf(APIResponse);
    await expect(HomeManager.init()).rejects.toBeInstanceOf(APIResponse);
  }
  // Puts the real `fetch` back; otherwise the next test would receive the last mocked body.
  fetch.mockRestore();
  expect(HomeManager).toMatchObject({ contentController, contents });
});

test('a section that is missing is nothing, a faulty one fails', async () => {
  // No rows means there is no section, which resolves to undefined. A row whose `Content` is an
  // object instead of a list rejects, so the two cases can be told apart.
  tables['content-members'] = () => [];
  expect(await HomeManager.fetchContentMember()).toBeUndefined();
  tables['content-members'] = () => [{ title: 'Members', Content: { not: 'a list' } }];
  await expect(HomeManager.fetchContentMember()).rejects.toThrow();
  // Writes the original entries back into the shared object, as the imported binding itself cannot
  // be reassigned. The next rejection then comes from the refused request and not from the
  // malformed row.
  Object.assign(tables, original);
  world.faults.push({ path: '/content-members', kind: 'refused', status: 202, times: 1 });
  // Here the rejection value is an empty array and not an `Error`, so it is compared by value.
  await expect(HomeManager.fetchContentMember()).rejects.toEqual([]);
});
