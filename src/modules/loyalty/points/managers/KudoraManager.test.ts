/*
 * Checks that a tab's index counts only the tabs on show, with one tab switched off and the
 * sign-in state changing midway.
 */
import { expect, test } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { setRootStore } from '@/core/rootStore';
import { tables } from '../../../../../sandbox/content/tables.ts';
import { startServices } from '../../../../../test/services';
import { KudoraManager } from './KudoraManager';

await startServices();

test('a tab is found among those that the visitor or member sees', async () => {
  tables['app-menus'] = () =>
    ['main', 'earn', 'redeem', 'tier'].map((tab) => ({ key: `kudora.menu.${tab}.tab`, visible: tab !== 'earn' }));
  await AppMenuConfigManager.fetch();
  // Kept in a variable because the test changes it later; the manager reads the root store afresh
  // on each call.
  const AuthStore = { isAuthenticated: false };
  setRootStore({ AuthStore } as RootStore);
  const places = () =>
    (['main', 'earn', 'redeem', 'tier'] as const).map((tab) => KudoraManager.getKudoraTabIndexCheckAuthen(tab));
  // A visitor lacks `main`, and `earn` is off, so `redeem` moves up to 0 and `tier` to 1.
  expect(places()).toEqual([-1, -1, 0, 1]);
  AuthStore.isAuthenticated = true;
  expect(places()).toEqual([0, -1, 1, 2]);
});
