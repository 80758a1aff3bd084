import { session } from '../session';
import type { APIRequest } from './APIRequest';
import type { HTTPMethod } from './HTTPMethod';

/** "Bearer " and the sign-in token; empty for a visitor. */
export const bearer = (): string => (session.token ? `Bearer ${session.token}` : '');

/** Base of the member service's calls that name no content type. */
export abstract class BasicCMSAPIRequest implements APIRequest {
  abstract readonly method: HTTPMethod;
  abstract readonly url: string;
  readonly tag: string = 'CMS';
  makeQuery(): Record<string, unknown> {
    return {};
  }
  makeBody(): object | undefined {
    return undefined;
  }
  makeHeader(): Record<string, string> {
    return { Authorization: bearer(), 'x-language': session.locale };
  }
}
