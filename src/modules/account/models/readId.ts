import type { Fields } from '@/core/network/Fields';

/** An id as the member service sent it, a text or a number: ids are compared strictly, and sent back. */
export type Id = string | number;

/** The id under the first of the keys that holds one; an empty text and 0 are none. */
export function readId(fields: Fields, ...keys: readonly string[]): Id | undefined {
  for (const key of keys) {
    const id = fields.value(key);
    if (id && (typeof id === 'string' || typeof id === 'number')) return id;
  }
}
