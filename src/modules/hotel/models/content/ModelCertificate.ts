/*
 * Reads the heading, name and description of a certificate from a raw reply, which may be left
 * out.
 */
import { Fields } from '@/core/network/Fields';

export class ModelCertificate {
  readonly headingText: string;
  readonly name: string;
  readonly description: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.headingText = fields.text('headingText');
    this.name = fields.text('name');
    this.description = fields.text('description');
  }
}
