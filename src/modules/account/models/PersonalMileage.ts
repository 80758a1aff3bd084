/*
 * Reads one mileage entry into observable fields; Personal and Family build one for each entry of
 * their lists.
 */
import { makeAutoObservable } from 'mobx';
import { Fields } from '@/core/network/Fields';
import { type Id, readId } from './readId';

/** A person's number in a frequent-flyer programme. */
export class PersonalMileage {
  id: Id | null;
  mileage_airline_id: Id | null;
  mileage_airline_code: string;
  /** The programme's name. */
  mileage_airline_name: string;
  mileage_number: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = readId(fields, '_id', 'id') ?? null;
    this.mileage_airline_id = readId(fields, 'mileage_airline_id') ?? null;
    this.mileage_airline_code = fields.text('mileage_airline_code');
    this.mileage_airline_name = fields.text('mileage_airline_name');
    this.mileage_number = fields.text('mileage_number');
    // Makes each field observable by itself, so an edit of an entry is seen even though Personal
    // watches its list by reference.
    makeAutoObservable(this);
  }
}
