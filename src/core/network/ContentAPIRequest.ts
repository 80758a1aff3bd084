import type { APIRequest } from './APIRequest';
import type { APIResponse } from './APIResponse';
import { Fields } from './Fields';
import { HTTPMethod } from './HTTPMethod';
import { requiredList } from './required';

/** One page that holds a whole table. */
export const WHOLE_TABLE = { 'pagination[limit]': 100000 };

/** Base of the content service's calls, which need no member and never get a sign-in token. */
export abstract class ContentAPIRequest implements APIRequest {
  readonly method = HTTPMethod.GET;
  abstract readonly url: string;
  makeQuery(): Record<string, unknown> {
    return WHOLE_TABLE;
  }
  makeBody(): undefined {}
  makeHeader() {
    return { Authorization: '' };
  }
}

/** The records of a content table: what each entry of the reply holds under "attributes". Fails without a table. */
export const contentRecords = (reply: APIResponse): unknown[] =>
  requiredList(reply, 'data').map((entry) => new Fields(entry).value('attributes'));
