/*
 * Leaves `crypto` with nothing but `getRandomValues`, then checks that ids are well formed and
 * distinct, and that a secret can be stored, read and removed.
 */
import { expect, test, vi } from 'vitest';

test('a browser page that came over plain http, which lacks most of `crypto`, has ids and a store for secrets', async () => {
  const { crypto } = globalThis;
  vi.stubGlobal('crypto', { getRandomValues: crypto.getRandomValues.bind(crypto) });
  // Loaded after the stub, so that even a look at `crypto` during loading meets the reduced one.
  const { uuid } = await import('./device/uuid');
  const ids = Array.from({ length: 50 }, uuid);
  expect(ids.filter((id) => !/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/.test(id))).toEqual([]);
  expect(new Set(ids).size).toBe(50);

  const { secure } = await vi.importActual<typeof import('./storage/secure')>('./storage/secure');
  await secure.set('token', 'secret');
  expect(await secure.get('token')).toBe('secret');
  await secure.remove('token');
  expect(await secure.get('token')).toBeUndefined();
});
