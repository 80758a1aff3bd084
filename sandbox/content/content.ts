import { Refusal } from '../reply.ts';
import type { Service } from '../services.ts';
import type { World } from '../world.ts';
import { tables } from './tables.ts';

export type Query = Record<string, string | undefined>;
type Row = Record<string, unknown>;

/** A field of a record; a related record keeps its own fields under "data.attributes". */
function read(value: unknown, path: readonly string[]): unknown {
  const [field, ...rest] = path;
  if (field === undefined) return value;
  const record = (value as { data?: { attributes?: Row } } | undefined)?.data?.attributes ?? (value as Row | undefined);
  return read(record?.[field], rest);
}

/** "filters[tag][$eq]=x" and its kin: for the field of a related record, and inside "$and" groups. */
function passes(row: Row, query: Query): boolean {
  return Object.entries(query).every(([name, wanted = '']) => {
    const [, path, operator] = /^filters(?:\[\$and\]\[\d+\])?((?:\[\w+\])+)(?:\[\$(\w+)\])?$/.exec(name) ?? [];
    if (!path) return true;
    const value = String(read(row, path.slice(1, -1).split('][')) ?? '');
    if (operator === 'eqi') return value.toLowerCase() === wanted.toLowerCase();
    if (operator === 'contains') return value.includes(wanted);
    return operator === 'ne' ? value !== wanted : value === wanted;
  });
}

/** The order of "sort=order:ASC" or "sort[0]=order:asc". */
function sorted(rows: readonly Row[], query: Query): readonly Row[] {
  const [field = '', direction = 'asc'] = (query.sort ?? query['sort[0]'] ?? '').split(':');
  if (!field) return rows;
  const sign = direction.toLowerCase() === 'desc' ? -1 : 1;
  const compare = new Intl.Collator('en', { numeric: true }).compare;
  return rows.toSorted((a, b) => sign * compare(String(a[field] ?? ''), String(b[field] ?? '')));
}

/** Related records and pictures lie under "data"; what is built from components has a name with a capital letter. */
const isRelated = (name: string, value: unknown) =>
  typeof value === 'object' && value !== null && (/^[A-Z]/.test(name) || 'data' in value);

/** What a record holds, and of its related records only those that are named: "Content.image" lies within "Content". */
function withRelated(value: unknown, names: readonly string[]): unknown {
  if (Array.isArray(value)) return value.map((each) => withRelated(each, names));
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).flatMap(([name, field]) => {
    if (name === 'data' || name === 'attributes') return [[name, withRelated(field, names)]];
    if (!isRelated(name, field)) return [[name, field]];
    const inner = names.filter((each) => each.startsWith(`${name}.`)).map((each) => each.slice(name.length + 1));
    return inner.length || names.includes(name) || names.includes('*') ? [[name, withRelated(field, inner)]] : [];
  });
  return Object.fromEntries(fields);
}

/** A record as a query asks for it: "populate=icon,Content.image", "populate[0]=icon". */
export function populated(record: Row, query: Query): unknown {
  const lists = Object.entries(query).filter(([name]) => name.startsWith('populate'));
  const names = lists.flatMap(([, list = '']) => list.split(',').map((name) => name.trim()));
  return names.includes('deep') ? record : withRelated(record, names);
}

/** Answers in the language that the query names, or else in that of the app. */
function answerTable(name: string, query: Query, world: World, appLanguage = 'en') {
  const table = Object.hasOwn(tables, name) && tables[name];
  if (!table) throw new Refusal(404, `No table ${name}`, 404);
  return answerRows(table(world, query.locale ?? appLanguage), query);
}

/** The records that a query asks for, as every store of tables answers. */
export function answerRows(records: readonly Row[], query: Query) {
  const rows = records.map((row, n) => ({ id: n + 1, ...row }));
  const found = sorted(
    rows.filter((row) => passes(row, query)),
    query,
  );
  const shown = found.slice(0, Number(query['pagination[limit]'] ?? 25));
  return {
    data: shown.map(({ id, ...attributes }) => ({ id, attributes: populated(attributes, query) })),
    meta: { pagination: { total: found.length } },
  };
}

/** The content service: tables of records, whose fields lie under "attributes". */
export const content: Service = (app, world) => {
  for (const base of ['/api', '/web/api'])
    app.get<{ Params: { table: string }; Querystring: Query }>(`${base}/:table`, async ({ params, query, headers }) =>
      answerTable(params.table, query, world, headers.lang?.toString()),
    );
};
