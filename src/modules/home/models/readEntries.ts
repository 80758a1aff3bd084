import type { Fields } from '@/core/network/Fields';

/**
 * Builds a record from each entry of a list. A field that holds anything else fails the whole record: a block without
 * its items is better not shown.
 */
export function readEntries<Entry>(fields: Fields, path: string, entry: new (reply: unknown) => Entry) {
  const entries = fields.value(path) || [];
  if (!Array.isArray(entries)) throw new TypeError(`"${path}" is no list`);
  return entries.map((reply) => new entry(reply)) as readonly Entry[];
}
