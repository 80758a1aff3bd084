/*
 * Takes one shared `ConfigurationManager` through failed fetches to a successful one and then a
 * repeat. The order of the steps matters, since the manager keeps its state between them.
 */
import { expect, test } from 'vitest';
import { tables } from '../../../sandbox/content/tables.ts';
import { startServices } from '../../../test/services';
import { session } from '../session';
import { ConfigurationManager } from './ConfigurationManager';

const { world } = await startServices();

test('the table is asked for until it is there, then never again', async () => {
  tables['app-configurations'] = () => [
    { key: 'bu.id', value: 7 },
    { key: 'app.id', value: '3' },
    { value: 'without a key' },
    { key: 'odd', value: { not: 'a text' } },
    { key: 'twice', value: 'first' },
    { key: 'twice', value: 'last' },
  ];
  const path = '/app-configurations';
  // One fault for each of the next two fetches, so the second shows that a failure does not stop a
  // new attempt.
  world.faults.push({ path, kind: 'refused', times: 1 }, { path, kind: 'cut', times: 1 });
  await expect(ConfigurationManager.fetch()).rejects.toMatchObject({ success: false });
  await expect(ConfigurationManager.fetch()).rejects.toMatchObject({ success: false });

  world.faults.push({ path, kind: 'refused', status: 200, times: 1 }); // an answer without a table
  await expect(ConfigurationManager.fetch()).rejects.toMatchObject({ success: false });

  expect(await ConfigurationManager.fetch()).toBe('success');
  expect(session).toMatchObject({ businessUnitId: '7', appId: '3' });
  // An object as value reads as an empty text, and of two rows with the same key the last wins.
  expect(['odd', 'twice', 'missing'].map((key) => ConfigurationManager.get(key))).toEqual(['', 'last', undefined]);

  // A request would be refused now, so success shows that the loaded table is used.
  world.faults.push({ path, kind: 'refused' });
  expect(await ConfigurationManager.fetch()).toBe('success');
});
