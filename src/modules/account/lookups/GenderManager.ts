/*
 * Names the shared member list for genders, keyed by their id.
 */
import { GetGenderAPIRequest } from '../api/typeRequests';
import { Gender } from '../models/Gender';
import { MemberTypeList } from './MemberTypeList';

class Genders extends MemberTypeList<Gender> {
  get Gender(): readonly Gender[] {
    return this.entries;
  }
  get GenderMap(): ReadonlyMap<number, Gender> {
    return this.entryMap;
  }
  /**
   * Gives an empty record for a missing or unknown id, so callers can read its fields without a
   * check.
   */
  getGenderFromId(id?: number): Gender {
    return this.find(id);
  }
}

export const GenderManager = new Genders(GetGenderAPIRequest, Gender, ({ id }) => id);
