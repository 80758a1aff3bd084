/*
 * Reads a reply's body through `Fields`, so a body that is no record leaves everything undefined
 * and `success` false.
 */
import { Fields } from './Fields';
import { StatusCode } from './StatusCode';

/** The envelope in which our own services answer, refusals included. */
export class Response {
  readonly status: number | undefined;
  readonly code: string | number | undefined;
  readonly message: string | undefined;
  readonly data: unknown;

  constructor(body?: unknown) {
    const fields = new Fields(body);
    // The casts check nothing at run time: a status sent as the text "200" stays a text and is no
    // success.
    this.status = fields.value('status') as number | undefined;
    this.code = fields.value('code') as string | number | undefined;
    this.message = fields.value('message') as string | undefined;
    this.data = fields.value('data');
  }

  get success(): boolean {
    return this.status === StatusCode.SUCCESS;
  }
}
