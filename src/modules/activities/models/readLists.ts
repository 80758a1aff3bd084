import { Fields } from '@/core/network/Fields';

/** The entries of a reply that is a list itself; anything else has none. */
export const entriesOf = (reply: unknown): readonly unknown[] => (Array.isArray(reply) ? reply : []);

export const textsOf = (fields: Fields, path: string): readonly string[] =>
  fields.list(path).filter((entry) => typeof entry === 'string');

export const recordsOf = (fields: Fields, path: string): readonly Fields[] =>
  fields.list(path).map((entry) => new Fields(entry));
