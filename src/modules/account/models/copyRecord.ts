/**
 * A copy that can be edited without changing the record or anything in it. Building a record anew from another one
 * would lose fields: records read the service's names.
 */
export function copyRecord<T>(record: T): T {
  if (Array.isArray(record)) return record.map(copyRecord) as T;
  if (typeof record !== 'object' || record === null) return record;
  const copy = new (record.constructor as new () => T & object)();
  for (const [name, value] of Object.entries(record)) Object.assign(copy, { [name]: copyRecord(value) });
  return copy;
}
