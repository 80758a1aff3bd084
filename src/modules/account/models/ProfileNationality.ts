/*
 * Holds a nationality as an observable record that can be edited after it is built from a reply.
 */
import { makeAutoObservable } from 'mobx';
import { Fields } from '@/core/network/Fields';
import { type Id, readId } from './readId';

export class ProfileNationality {
  id: Id | undefined;
  name: string | undefined;
  nameEn: string | undefined;
  type: string | undefined;
  value: string | undefined;
  details: string | undefined;
  /** Two letters: "TH". */
  code: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    // `id` goes first here and `_id` is the fallback, the other way round than in `Place`.
    this.id = readId(fields, 'id', '_id');
    this.name = fields.optionalText('name');
    this.nameEn = fields.optionalText('name_en');
    this.type = fields.optionalText('type');
    this.value = fields.optionalText('value');
    this.details = fields.optionalText('details');
    this.code = fields.text('code');
    // Comes after the assignments, so that the filled fields are what becomes observable.
    makeAutoObservable(this);
  }
}
