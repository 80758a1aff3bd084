import { core } from './core.ts';
import { labels } from './labels.ts';
import type { Table } from './table.ts';

/** Every table by the name in its address. A feature keeps its own in a file and adds it here. */
export const tables: Record<string, Table> = { 'app-labels': labels, ...core };
