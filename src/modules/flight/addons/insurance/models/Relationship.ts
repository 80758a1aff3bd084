import { Fields } from '@/core/network/Fields';

/** What a beneficiary is to the insured person. */
export class Relationship {
  readonly id: string;
  /** A label; `name` stands in where it has no text. */
  readonly key: string;
  readonly name: string;
  /** What the insurer stores. */
  readonly code: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.text('id');
    this.key = fields.text('key');
    this.name = fields.text('name');
    this.code = fields.text('code');
  }
}

/** None is chosen. */
export const defaultRelationship = new Relationship();
