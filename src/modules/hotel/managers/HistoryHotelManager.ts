import { HISTORY_SERACH_HOTEL } from '@/core/constants';
import { RecentList } from '@/core/device/RecentList';
import { type HotelPlace, readPlace } from '../models/search/HotelPlace';

const places = new RecentList(HISTORY_SERACH_HOTEL, (stored) => (stored ? readPlace(stored) : undefined));
const keyFind = ({ name, featuresType = '', id }: HotelPlace) => `${name}-${featuresType}-${id}`;

/** The places that were chosen on this phone, newest first. Every operation gives the list that it leaves. */
export const HistoryHotelManager = {
  keyFind,
  getHistoryHotel: () => places.get(),
  setHistoryHotel: (place: HotelPlace) => places.add(place, (a, b) => keyFind(a) === keyFind(b)),
  removeHistoryHotel: (id: HotelPlace['id']) => places.remove((place) => place.id === id),
  removeHistoryHotels: (): Promise<readonly HotelPlace[]> => places.clear().then(() => []),
};
