import { TOUR_FAVORITE } from '@/core/constants';
import { StorageManager } from '@/core/device/StorageManager';
import { APIManager } from '@/core/network/APIManager';
import { Fields } from '@/core/network/Fields';
import { GetTourFavoriteAPIRequest, SetTourFavoriteAPIRequest } from '../api/favouriteRequests';
import { TourFavourite } from '../models/TourFavourite';

/** The favourites by the tour's id. */
export type TourFavorites = Readonly<Record<string, TourFavourite>>;

const byId = (records: readonly unknown[]): TourFavorites =>
  Object.fromEntries(
    records.map((record) => new TourFavourite(record)).flatMap((tour) => (tour.tourID ? [[tour.tourID, tour]] : [])),
  );

/** The favourites on the phone, which are the same for guests and members. */
export const TourFavoriteManager = {
  /** Fails when what is stored cannot be read. */
  async getTourFavorite(): Promise<TourFavorites> {
    return byId(Object.values(JSON.parse((await StorageManager.default.getData(TOUR_FAVORITE)) || '{}')));
  },
  async setTourFavorite(favorites: TourFavorites): Promise<void> {
    await StorageManager.default.setData([[TOUR_FAVORITE, JSON.stringify(favorites)]]);
  },
  removeHistoryTour: (): Promise<void> => StorageManager.default.removeData([TOUR_FAVORITE]),

  /** The member service's record of them, which is made when the member has none. */
  async getTourFavoriteAPI(): Promise<TourFavorites> {
    const [record] = new Fields((await APIManager.fetch(new GetTourFavoriteAPIRequest())).data).list('data');
    if (!record) await TourFavoriteManager.setTourFavoriteAPI({});
    return byId(new Fields(record).list('attributes.jsonData.dataTour').map((pair) => new Fields(pair).value('1')));
  },
  async setTourFavoriteAPI(favorites: TourFavorites): Promise<void> {
    await APIManager.fetch(new SetTourFavoriteAPIRequest(Object.entries(favorites)));
  },
};
