/*
 * Reads a district as a Place that also keeps the id of its city.
 */
import { makeObservable, observable } from 'mobx';
import { Fields } from '@/core/network/Fields';
import { Place } from './Place';
import { type Id, readId } from './readId';

export class District extends Place {
  /** The `City` it lies in. */
  stateId: Id;

  constructor(reply?: unknown) {
    super(reply);
    this.stateId = readId(new Fields(reply), 'state_id', 'stateId') ?? '';
    // makeAutoObservable refuses subclasses, so the added field is listed by hand.
    makeObservable(this, { stateId: observable });
  }
}
