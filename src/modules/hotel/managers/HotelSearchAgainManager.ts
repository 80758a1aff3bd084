import { HOTEL_SEARCH_AGAIN } from '@/core/constants';
import { RecentList } from '@/core/device/RecentList';
import { Fields } from '@/core/network/Fields';
import { HotelAPIManager } from '../api/HotelAPIManager';
import { readStay } from '../models/DataSearchHotel';
import { criteriaOf, type HotelSearchCriteria, placeOf } from '../models/search/HotelSearchCriteria';
import { HotelDefaultValueManager } from './HotelDefaultValueManager';

export interface SearchAgainRecord extends HotelSearchCriteria {
  readonly searchId: string;
  /** The minute since 1970 in which the id was made. */
  readonly createAt: number;
}

const DAY = 86_400_000;
const thisMinute = () => Math.floor(Date.now() / 60_000);

/** A search can be run again until 24 hours before its check-in day begins in UTC. */
const isLiveStay = (checkIn: string): boolean => Date.parse(`${checkIn}T00:00:00Z`) - Date.now() >= DAY;

function readLive(stored: unknown): SearchAgainRecord | undefined {
  const fields = new Fields(stored);
  const searchId = fields.text('searchId');
  if (!searchId || !isLiveStay(fields.text('checkIn'))) return undefined;
  const criteria = criteriaOf(placeOf(stored as Partial<HotelSearchCriteria>), readStay(stored));
  return { ...criteria, searchId, createAt: fields.number('createAt') };
}

const records = new RecentList(HOTEL_SEARCH_AGAIN, readLive);
const keyFind = (search: HotelSearchCriteria) => JSON.stringify([search.placeName, readStay(search)]);
const isSame = (a: HotelSearchCriteria, b: HotelSearchCriteria) => keyFind(a) === keyFind(b);

/** The searches that were made on this phone, newest first. */
export const HotelSearchAgainManager = {
  keyFind,
  getHotelSearchAgain: () => records.get(),

  /** A search that is known already comes to the front with the id that it has. */
  async setHotelSearchAgainManager(searchId: string, criteria: HotelSearchCriteria) {
    const record = readLive({ ...criteria, searchId, createAt: thisMinute() });
    return record ? records.add(record, isSame) : records.get();
  },

  /** Asks for a new id when the stored one is old; nothing for a search that is not stored. */
  async getSearchId(record: SearchAgainRecord): Promise<string | undefined> {
    const stored = (await records.get()).find((each) => isSame(each, record));
    if (!stored || thisMinute() - stored.createAt <= HotelDefaultValueManager.expiredSearchIdMinutes())
      return stored?.searchId;
    const { searchId } = await HotelAPIManager.createSearchId(record);
    const renew = (each: SearchAgainRecord) =>
      isSame(each, record) ? { ...each, searchId, createAt: thisMinute() } : each;
    await records.update(renew).catch(() => {}); // the search runs all the same
    return searchId;
  },

  removeHistorySearchHotel: (searchId: string) => records.remove((each) => each.searchId === searchId),
  removeHistorySearchHotelAll: (): Promise<readonly SearchAgainRecord[]> => records.clear().then(() => []),
};
