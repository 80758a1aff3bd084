import { Fields } from '@/core/network/Fields';

/** Each record of a list, as `read` makes it. */
export const readList = <Entry>(fields: Fields, path: string, read: (entry: Fields) => Entry): readonly Entry[] =>
  fields.list(path).map((entry) => read(new Fields(entry)));
