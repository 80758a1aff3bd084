import type { World } from '../world.ts';

export type Row = Record<string, unknown>;
/** The records of a table in one language ("en", "th"). An `id` is given to those that have none. */
export type Table = (world: World, locale: string) => readonly Row[];

/** A picture field of a record. */
export const picture = (url: string, more: Row = {}) => ({ data: { attributes: { url, ...more } } });

/** A picture field with one picture a language: the app chooses by the end of the file name. */
export const pictures = (urls: { th: string; en: string }) => ({
  data: Object.entries(urls).map(([locale, url], n) => ({
    id: n + 1,
    attributes: { name: `picture_${locale}.svg`, url },
  })),
});
