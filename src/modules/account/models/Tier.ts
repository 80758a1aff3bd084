import { Fields } from '@/core/network/Fields';
import { type Id, readId } from './readId';

/** A step of the points programme. */
export class Tier {
  readonly id: Id | undefined;
  readonly name: string | undefined;
  /** The name in small letters: "silver". */
  readonly nameEn: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = readId(fields, '_id');
    this.name = fields.optionalText('name');
    this.nameEn = fields.text('name_en').toLowerCase();
  }
}
