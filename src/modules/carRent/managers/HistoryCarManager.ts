/*
 * Keeps the recently chosen places on the device and rebuilds each into a model when it is read.
 */
import { HISTORY_SERACH_CAR } from '@/core/constants';
import { RecentList } from '@/core/device/RecentList';
import { CarAutoCompleteModels } from '../models/search/CarAutoCompleteModels';

/**
 * Stored data may be of any shape. An entry without a key yields undefined, since removal and the
 * match for duplicates both go by key.
 */
function readPlace(stored: unknown): CarAutoCompleteModels | undefined {
  const place = new CarAutoCompleteModels(stored);
  return place.key ? place : undefined;
}

const history = new RecentList(HISTORY_SERACH_CAR, readPlace, 5);

/** The places chosen last on this phone, newest first. */
export const HistoryCarManager = {
  getHistoryCar: () => history.get(),
  setHistoryCar: (place: CarAutoCompleteModels) => history.add(place, (known) => known.key === place.key),
  removeHistoryCar: () => history.clear(),
  removeHistoryHotel: (key: string) => history.remove((place) => place.key === key),
};
