import type { HTTPMethod } from './HTTPMethod';

/** One call to a service: where it goes and what it says. `APIManager.fetch` sends it. */
export interface APIRequest {
  readonly method: HTTPMethod;
  /** A base address of `ServiceURLs` and a path; a path alone goes to the flight service. */
  readonly url: string;
  /** Requests of one tag are cancelled together. */
  readonly tag?: string;
  readonly uncancellable?: boolean;
  makeQuery(): Record<string, unknown>;
  /** A record or list to send as JSON, or a form; an empty one sends no body. */
  makeBody(): object | undefined;
  /** Laid over the default headers. */
  makeHeader?(): Record<string, string | undefined> | undefined;
}
