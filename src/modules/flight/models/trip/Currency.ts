/*
 * Holds a currency's code and name, both read as text from a reply.
 */
import { Fields } from '@/core/network/Fields';

export class Currency {
  readonly code: string;
  readonly name: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.code = fields.text('code');
    this.name = fields.text('name');
  }
}
