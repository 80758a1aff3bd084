import { expect, inject, test } from 'vitest';
import { lateScreens, startModules } from '../scripts/startModules.mjs';

test('the first files hold the home tab and no screen of another feature', async () => {
  const modules = await startModules(inject('url'));
  expect(modules.filter((path) => path.endsWith('/HomeScreen.tsx'))).toHaveLength(1);
  expect(lateScreens(modules)).toEqual([]);
});
