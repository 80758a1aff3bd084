/*
 * Names the shared member list for titles such as Mr.
 */
import { GetTitleNameAPIRequest } from '../api/typeRequests';
import { TitleName } from '../models/TitleName';
import { MemberTypeList } from './MemberTypeList';

class TitleNames extends MemberTypeList<TitleName> {
  get titleName(): readonly TitleName[] {
    return this.entries;
  }
  get titleNameMap(): ReadonlyMap<number, TitleName> {
    return this.entryMap;
  }
  getTitleNameFromId(id?: number): TitleName {
    return this.find(id);
  }
}

/**
 * Titles carry their key as _id where genders use id, hence the function that tells the list which
 * to read.
 */
export const TitleNameManager = new TitleNames(GetTitleNameAPIRequest, TitleName, ({ _id }) => _id);
