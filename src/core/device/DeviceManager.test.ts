/*
 * Takes one shared `DeviceManager` through starts with a working, a slow and a failing secure
 * store. The tests build on each other: the later ones expect a reference that is already there.
 */
import { expect, test, vi } from 'vitest';
import { device } from '@/platform/device/device';
import { tell } from '@/platform/screen/alert';
import { secure } from '@/platform/storage/secure';
import { DeviceManager } from './DeviceManager';

vi.mock('@/platform/screen/alert', () => ({ tell: vi.fn() }));
/**
 * A version 4 uuid: its third group starts with 4, its fourth with 8, 9, a or b.
 */
const uuid = '[\\da-f]{8}-[\\da-f]{4}-4[\\da-f]{3}-[89ab][\\da-f]{3}-[\\da-f]{12}';
const load = () => DeviceManager.loadPreDefinedData();

test('a new phone gets one reference and keeps it', async () => {
  // Two calls at once share one load, so they cannot make two references.
  await Promise.all([load(), load()]);
  const { deviceRef } = DeviceManager;
  expect(deviceRef).toMatch(new RegExp(`^${uuid}\\.${uuid}$`));
  expect(await secure.get('device_ref')).toBe(deviceRef);
  await load();
  expect(DeviceManager.deviceRef).toBe(deviceRef);
});

test('the platform is asked for its id until it gives one, which then stays', async () => {
  const id = vi.spyOn(device, 'id').mockResolvedValueOnce('').mockResolvedValueOnce('first').mockResolvedValue('later');
  const seen: string[] = [];
  for (let start = 0; start < 3; start++) {
    await load();
    seen.push(DeviceManager.getDeviceId());
  }
  // The empty id of the first start counts as missing at the second, which asks again and stores
  // 'first'. The third finds it, hence two calls.
  expect(seen).toEqual(['', 'first', 'first']);
  expect(id).toHaveBeenCalledTimes(2);
});

test('a secure store that opens slowly leaves no phone without its reference', async () => {
  const { deviceRef } = DeviceManager;
  DeviceManager.device_ref = '';
  // One read fails; the second try finds the stored reference, so no message is shown.
  vi.spyOn(secure, 'get').mockRejectedValueOnce(new Error('The phone did not answer'));
  await load();
  expect([DeviceManager.deviceRef, vi.mocked(tell).mock.calls]).toEqual([deviceRef, []]);
});

test('a secure store that fails is told of and does not stop the start', async () => {
  const { deviceRef } = DeviceManager;
  // Here the second try fails too.
  vi.spyOn(secure, 'get').mockRejectedValue(new Error('locked'));
  await load();
  expect(tell).toHaveBeenCalledExactlyOnceWith('locked');
  expect(DeviceManager.deviceRef).toBe(deviceRef);
});
