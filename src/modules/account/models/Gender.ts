/*
 * Reads a gender into readonly fields, its name through localName.
 */
import { Fields } from '@/core/network/Fields';
import { localName } from './localName';

export class Gender {
  /** 1 is male, 2 female, -1 none. */
  readonly id: number;
  readonly name: string | undefined;
  readonly name_en: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    // `||` and not `??`, so an id of 0 becomes -1 as well.
    this.id = fields.number('_id') || -1;
    this.name = localName(fields);
    this.name_en = fields.text('name_en');
  }
}
