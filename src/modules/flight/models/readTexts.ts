import type { Fields } from '@/core/network/Fields';

/** A list of texts, without what is none. */
export const readTexts = (fields: Fields, path: string): readonly string[] =>
  fields.list(path).filter((entry) => typeof entry === 'string');
