/*
 * Checks the two halves of the home store: which background `init` derives from a configuration
 * text, and what `setupContent` leaves on screen when it is repeated or fails. The store only
 * keeps the root store, so an empty object will do for it.
 */
import { expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { startServices } from '../../../../test/services';
import { WNDHomeUIStore } from './WNDHomeUIStore';

const { world } = await startServices();
const usual = { imageBG: '', imageBGGradient: ColorManager.mainGradient };

test.each([
  ['missing', undefined, usual],
  ['a picture', 'https://x.test/sky.jpg', { imageBG: 'https://x.test/sky.jpg', imageBGGradient: undefined }],
  [
    'a gradient',
    '{"colors":["#000","#fff"],"start":{"x":0,"y":1},"locations":[0,0.5]}',
    { imageBG: '', imageBGGradient: { colors: ['#000', '#fff'], start: { x: 0, y: 1 }, locations: [0, 0.5] } },
  ],
  ['an unsafe picture', 'http://x.test/sky.jpg', usual],
  ['JSON without colours', '{"colors":7}', usual],
])('the background: %s', async (_what, value, expected) => {
  vi.spyOn(ConfigurationManager, 'get').mockReturnValue(value);
  const store = new WNDHomeUIStore({} as RootStore);
  // The background is already set when this resolves; the blocks may still be loading.
  await store.init();
  expect(store).toMatchObject(expected);
});

test('loading the blocks again takes them off the screen first; a failure leaves none', async () => {
  const store = new WNDHomeUIStore({} as RootStore);
  await store.setupContent();
  const first = store.contentController;
  expect(first?.content.length).toBeGreaterThan(0);

  // Not awaited on purpose: the old blocks are cleared before the first pause, so the next line
  // already sees undefined.
  const again = store.setupContent();
  expect(store.contentController).toBeUndefined();
  await again;
  expect(store.contentController).toEqual(first);

  // This request comes second, after the blocks have been stored, so its failure leaves them on
  // screen.
  world.faults.push({ path: '/home-contents', kind: 'cut', times: 1 });
  await store.setupContent();
  expect(store.contentController).toEqual(first);
  // Here the first request fails, and the earlier blocks are gone because they were cleared before
  // it was sent.
  world.faults.push({ path: '/content-contollers', kind: 'cut', times: 1 });
  await store.setupContent();
  expect(store.contentController).toBeUndefined();
});
