import { configure } from 'mobx';
import { vi } from 'vitest';

// A phone whose stores lie in memory, new for every test file: neither Node nor jsdom has a keychain.
vi.mock('@/platform/storage/secure', () => {
  const kept = new Map<string, string>();
  return {
    secure: {
      get: async (key: string) => kept.get(key),
      set: async (key: string, value: string) => void kept.set(key, value),
      remove: async (key: string) => void kept.delete(key),
    },
  };
});
vi.mock('@/platform/storage/storage', () => {
  const kept = new Map<string, string>();
  return {
    storage: {
      get: async (key: string) => kept.get(key),
      set: async (pairs: [string, string][]) => {
        for (const [key, value] of pairs) kept.set(key, value);
      },
      remove: async (keys: string[]) => {
        for (const key of keys) kept.delete(key);
      },
      keys: async () => [...kept.keys()],
    },
  };
});
// In a browser these libraries come later than the home tab; here they are at hand, as on a phone.
vi.mock('@/platform/kits', () => import('../src/platform/kits.ts'));

// As `App.tsx` sets it: its warnings would hide why a test failed.
configure({ enforceActions: 'never' });
