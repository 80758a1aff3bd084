/*
 * Offers one shared list of name titles, with its request, typed names for the list and map, and
 * lookup by id; the work itself is done in MemberTypeList.
 */
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { TitleName } from '../models/TitleName';
import { MemberTypeAPIRequest, MemberTypeList } from './MemberTypeList';

export class GetTitleNameAPIRequest extends MemberTypeAPIRequest {
  readonly url = `${ServiceURLs.authen}/type/titleName`;
}

class TitleNames extends MemberTypeList<TitleName> {
  get titleName(): readonly TitleName[] {
    return this.entries;
  }
  get titleNameMap(): ReadonlyMap<number, TitleName> {
    return this.entryMap;
  }
  /**
   * The id may be undefined, as Personal passes it.
   */
  getTitleNameFromId(id?: number): TitleName {
    return this.find(id);
  }
}

export const TitleNameManager = new TitleNames(GetTitleNameAPIRequest, TitleName, ({ _id }) => _id);
