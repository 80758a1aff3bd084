/*
 * Offers the genders of the member service as a list, as a map by id and by single lookup, with
 * MemberTypeList holding the entries built from this request and model.
 */
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { Gender } from '../models/Gender';
import { MemberTypeAPIRequest, MemberTypeList } from './MemberTypeList';

export class GetGenderAPIRequest extends MemberTypeAPIRequest {
  readonly url = `${ServiceURLs.authen}/type/Gender`;
}

class Genders extends MemberTypeList<Gender> {
  get Gender(): readonly Gender[] {
    return this.entries;
  }
  get GenderMap(): ReadonlyMap<number, Gender> {
    return this.entryMap;
  }
  getGenderFromId(id?: number): Gender {
    return this.find(id);
  }
}

export const GenderManager = new Genders(GetGenderAPIRequest, Gender, ({ id }) => id);
