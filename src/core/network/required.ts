import { APIResponse } from './APIResponse';
import { Fields } from './Fields';

// A service in trouble may answer with status 200 too. A reply that lacks what its caller needs fails as a refused call
// does, so that nobody remembers it as an empty table.

export function requiredList({ data }: APIResponse, path: string): readonly unknown[] {
  const list = new Fields(data).value(path);
  if (!Array.isArray(list)) throw new APIResponse(data);
  return list;
}

/** The record at `path`, which must have the field `key`. */
export function requiredRecord({ data }: APIResponse, path: string, key: string): unknown {
  if (!new Fields(data).record(path).value(key)) throw new APIResponse(data);
  return new Fields(data).value(path);
}
