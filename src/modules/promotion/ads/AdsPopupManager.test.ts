/*
 * Checks, against a sandbox content service, when a screen's advertisement appears. Each start()
 * loads the app's modules afresh, and the function it returns visits a screen and tells whether
 * the popup flag went up.
 */
import { expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { storage } from '@/platform/storage/storage';
import { tables } from '../../../../sandbox/content/tables.ts';
import { startServices } from '../../../../test/services';

const { world } = await startServices();
const AppStore = { adsPopup: false, contentAds: undefined as unknown };
// Two entries share a screen: the manager keys popups by screen, so the later one replaces the
// first.
tables['ads-popups'] = () => [
  { id: 1, screen_name: 'Once', deeplink: 'first' },
  { id: 2, screen_name: 'Once', deeplink: 'later' },
  { id: 3, screen_name: 'Always', is_every_time: true },
];

/** A new run of the app on the same phone. */
async function start() {
  // Drops the manager's memory of this run, while the marks in the phone's storage remain.
  vi.resetModules();
  (await import('@/core/rootStore')).setRootStore({ AppStore } as RootStore);
  const { APIManager } = await import('@/core/network/APIManager');
  const { ServiceURLs } = await import('@/core/network/ServiceURLs');
  Object.assign(ServiceURLs, { cmsContent: `${world.origin}/api` });
  APIManager.init();
  const { AdsPopupManager } = await import('./AdsPopupManager');
  await AdsPopupManager.fetch();
  return async (screen: string) => {
    Object.assign(AppStore, { adsPopup: false, contentAds: undefined });
    vi.useFakeTimers();
    const check = AdsPopupManager.checkPopupShow(screen);
    // The manager waits 1000 ms before it raises the flag; the fake clock skips that wait.
    await vi.advanceTimersByTimeAsync(1000);
    await check;
    vi.useRealTimers();
    return AppStore.adsPopup;
  };
}

test('a screen shows its advertisement once a phone, or once a run', async () => {
  let shows = await start();
  expect([await shows('Once'), AppStore.contentAds]).toEqual([true, expect.objectContaining({ deeplink: 'later' })]);
  expect([await shows('Once'), await shows('Always'), await shows('Always')]).toEqual([false, true, false]);
  expect(await shows('Elsewhere')).toBe(false);
  shows = await start();
  expect([await shows('Once'), await shows('Always')]).toEqual([false, true]);
  // The popup for every run is marked too, though its mark is not consulted.
  expect(await storage.keys()).toEqual(['ADS_POPUP2', 'ADS_POPUP3']);
});
