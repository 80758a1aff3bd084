/*
 * Checks that a fetch fills in a version and a readable date, and that a refused call rejects but
 * keeps the earlier version, because the fields are assigned only after a reply.
 */
import { expect, test } from 'vitest';
import { startServices } from '../../../test/services';
import { VersionAPIManager } from './VersionAPIManager';

const { world } = await startServices();

test('the version of the member service', async () => {
  await VersionAPIManager.fetch();
  const { version, deploy_date } = VersionAPIManager;
  expect(version).toMatch(/^\d+\.\d+/);
  expect(Date.parse(deploy_date ?? '')).not.toBeNaN();
  world.faults.push({ path: '/api/version', kind: 'refused' });
  await expect(VersionAPIManager.fetch()).rejects.toMatchObject({ success: false });
  expect(VersionAPIManager.version).toBe(version);
});
