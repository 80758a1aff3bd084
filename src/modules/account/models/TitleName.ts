import { Fields } from '@/core/network/Fields';
import { localName } from './localName';

/** A form of address: "Mr". */
export class TitleName {
  /** -1 when there is no title. */
  readonly _id: number;
  readonly name: string | undefined;
  readonly name_en: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this._id = fields.number('_id') || -1;
    this.name = localName(fields);
    this.name_en = fields.text('name_en');
  }
}
