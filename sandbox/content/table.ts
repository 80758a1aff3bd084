import type { World } from '../world.ts';

export type Row = Record<string, unknown>;
/** The records of a table in one language ("en", "th"). An `id` is given to those that have none. */
export type Table = (world: World, locale: string) => readonly Row[];

/** A picture field of a record. */
export const picture = (url: string, more: Row = {}) => ({ data: { attributes: { url, ...more } } });
