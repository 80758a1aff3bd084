import { makeObservable, observable } from 'mobx';
import { Fields } from '@/core/network/Fields';
import { session } from '@/core/session';
import { type Id, readId } from './readId';

/** What a country and the parts of a Thai address have in common. */
export abstract class Place {
  /** Empty when no place is chosen. */
  id: Id;
  nameTh: string;
  nameEn: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = readId(fields, '_id', 'id') ?? '';
    this.nameTh = fields.text('name');
    this.nameEn = fields.text('name_en') || fields.text('nameEn');
    makeObservable(this, { id: observable, nameTh: observable, nameEn: observable });
  }

  /** The name in the app's language at this moment. */
  get name(): string {
    return session.locale === 'th' ? this.nameTh : this.nameEn;
  }
  set name(name: string) {
    if (session.locale === 'th') this.nameTh = name;
    else this.nameEn = name;
  }
}
