/*
 * Answers the configuration table with one fixed key and value.
 */
import type { Table } from './table.ts';

export const core: Record<string, Table> = {
  'app-configurations': () => [{ key: 'bu.id', value: '1' }],
};
