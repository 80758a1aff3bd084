import type { Fields, Id } from '@/core/network/Fields';

export type { Id };

/** The id under the first of the keys that holds one. To the member service 0 is none. */
export function readId(fields: Fields, ...keys: readonly string[]): Id | undefined {
  for (const key of keys) {
    const id = fields.id(key);
    if (id) return id;
  }
}
