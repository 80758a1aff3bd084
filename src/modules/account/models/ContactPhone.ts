import { makeAutoObservable } from 'mobx';
import { Fields } from '@/core/network/Fields';
import { type Id, readId } from './readId';

export class ContactPhone {
  type: string;
  id: Id;
  /** The calling code, with or without "+". */
  ccode: string;
  number: string;
  /** The whole number as the service writes it, "+6681-234-5678": what screens show. */
  cnumber: string;
  isVerify: boolean;
  isPrimary: boolean;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.type = fields.text('type', 'DEFAULT');
    this.id = readId(fields, '_id', 'id') ?? '';
    this.ccode = fields.text('ccode');
    this.number = fields.text('number');
    this.cnumber = fields.text('cnumber');
    this.isVerify = Boolean(fields.value('isverify'));
    this.isPrimary = Boolean(fields.value('isprimary'));
    makeAutoObservable(this);
  }
}
