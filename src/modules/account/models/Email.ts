/*
 * Reads one e-mail entry of an account into readonly fields that MobX doesn't watch.
 */
import { Fields } from '@/core/network/Fields';
import { type Id, readId } from './readId';

/** One of the e-mail addresses of an account. */
export class Email {
  readonly id: Id | undefined;
  readonly address: string;
  readonly isVerify: boolean;
  readonly isPrimary: boolean;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = readId(fields, '_id', 'id');
    this.address = fields.text('address');
    // Goes by truthiness: true and 1 both count, and no value gives false.
    this.isVerify = Boolean(fields.value('isverify'));
    this.isPrimary = Boolean(fields.value('isprimary'));
  }
}
