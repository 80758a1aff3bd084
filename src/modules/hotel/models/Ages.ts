import { Fields } from '@/core/network/Fields';

/** A child's age. */
export interface Ages {
  readonly age: number;
}

/** The services send records; a link may hold bare numbers. */
export const readAges = (list: readonly unknown[]): Ages[] =>
  list.map((entry) => ({ age: new Fields(typeof entry === 'object' ? entry : { age: entry }).number('age') }));
