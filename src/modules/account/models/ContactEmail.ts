import { Fields } from '@/core/network/Fields';
import { type Id, readId } from './readId';

/** The main e-mail address of a member. Its flags come as 1, while those of the address list are true or false. */
export class ContactEmail {
  readonly id: Id | undefined;
  readonly name: string | undefined;
  readonly address: string | undefined;
  readonly details: string | undefined;
  readonly isVerify: boolean;
  readonly isPrimary: boolean;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = readId(fields, '_id');
    this.name = fields.optionalText('name');
    this.address = fields.optionalText('address');
    this.details = fields.optionalText('details');
    this.isVerify = fields.text('isverify') === '1';
    this.isPrimary = fields.text('isprimary') === '1';
  }
}
