import { APIManager } from './APIManager';
import type { APIRequest } from './APIRequest';
import { Fields } from './Fields';
import { Response } from './Response';

export const ask = async (request: APIRequest) => new Response((await APIManager.fetch(request)).data);

/** Whether the service took a change. */
export const accepts = (request: APIRequest): Promise<boolean> =>
  ask(request).then(
    ({ success }) => success,
    () => false,
  );

/** A change that is one call. */
export const change =
  <Values extends readonly unknown[]>(Request: new (...values: Values) => APIRequest) =>
  (...values: Values): Promise<boolean> =>
    accepts(new Request(...values));

/** What a successful answer holds, or nothing. */
export const load = (request: APIRequest): Promise<unknown> =>
  ask(request).then(
    ({ success, data }) => (success ? data : undefined),
    () => undefined,
  );

/** The token that a successful answer holds: of the code just sent, or of a code that was right. */
export const askToken = async (
  request: APIRequest,
  name: 'otp_token' | 'otp_confirmed_token' = 'otp_token',
): Promise<string | null> => new Fields(await load(request)).text(name) || null;

/** A record of an answer, or nothing where the answer lacks it. */
export async function loadRecord<T>(request: APIRequest, key: string, Record: new (reply: unknown) => T) {
  const found = new Fields(await load(request)).value(key);
  return found ? new Record(found) : undefined;
}
export async function loadList<T>(request: APIRequest, key: string, Record: new (reply: unknown) => T) {
  const found = new Fields(await load(request)).value(key);
  return Array.isArray(found) ? found.map((entry) => new Record(entry)) : undefined;
}
