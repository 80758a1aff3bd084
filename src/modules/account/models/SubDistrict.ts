/*
 * Adds the parent district's id and the postcode to what `Place` reads from the same reply.
 */
import { makeObservable, observable } from 'mobx';
import { Fields } from '@/core/network/Fields';
import { Place } from './Place';
import { type Id, readId } from './readId';

export class SubDistrict extends Place {
  districtId: Id;
  zipcode: string;

  constructor(reply?: unknown) {
    super(reply);
    const fields = new Fields(reply);
    this.districtId = readId(fields, 'district_id', 'districtId') ?? '';
    this.zipcode = fields.text('zipcode');
    // Names only the fields added here: the constructor of `Place` has already made its own
    // observable.
    makeObservable(this, { districtId: observable, zipcode: observable });
  }
}
