import { HOTEL_FAVORITE } from '@/core/constants';
import { readJson } from '@/core/device/readJson';
import { StorageManager } from '@/core/device/StorageManager';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { Fields } from '@/core/network/Fields';
import { session } from '@/core/session';
import { InTurn } from '@/core/state/InTurn';
import { AddFavorite, DeleteFavorite, GetFavorite } from '../api/favouriteRequests';
import { Favorite } from '../models/favourites/Favorite';
import { type Favourites, HotelData, type HotelFavEntry } from '../models/favourites/HotelData';
import { dayText } from '../models/stayDays';

function searchOf(entry: unknown) {
  const fields = new Fields(entry);
  return { searchId: fields.optionalText('searchId'), checkIn: fields.optionalText('checkIn') };
}

/** The search to open a favourite with: the one that it was seen in, until the first day of its stay is over. */
export const liveSearchId = ({ searchId, checkIn = '' }: HotelFavEntry): string | undefined =>
  checkIn >= dayText(new Date()) ? searchId : undefined;

/** Keeps the favourite hotels: a guest's on the phone, a member's in one record of the member service. */
class HotelFavourites {
  /** Told when a guest's favourites have joined the member's. */
  onMoved?: () => void;
  private readonly turns = new InTurn();
  /** The member whose work is running, told by the token: the customer id comes only with the profile. */
  private token?: string;

  /** The favourites of whoever is signed in, or of the guest. */
  load(): Promise<Favourites> {
    return this.queue(() => this.read());
  }

  /** A save replaces the whole list, so each starts from the list that is kept. Gives the new one. */
  change(make: (kept: Favourites) => Favourites): Promise<Favourites> {
    return this.queue(async () => {
      const favourites = make(await this.read());
      if (this.token) await this.setHotelFavoriteAPI(favourites);
      else await (favourites.size ? this.setHotelFavorite(favourites) : this.removeHistoryHotel());
      return favourites;
    });
  }

  /** Never fails: the guest's favourites then stay on the phone, for the next start or sign-in. */
  async moveLocalStoreToDBStore(): Promise<void> {
    await this.queue(async () => {
      const guest = await this.getHotelFavorite();
      if (!guest.size || !this.token) return;
      await this.setHotelFavoriteAPI(new Map([...(await this.read()), ...guest]));
      await this.removeHistoryHotel();
      this.onMoved?.();
    }).catch(() => {});
  }

  async removeHistoryHotelAPI(id: string): Promise<void> {
    await APIManager.fetch(new DeleteFavorite(id));
  }

  private async read(): Promise<Favourites> {
    return this.token ? (await this.getHotelFavoriteAPI()).attributes.jsonData : this.getHotelFavorite();
  }

  private async getHotelFavorite(): Promise<Favourites> {
    const stored = Object.entries(readJson(await StorageManager.default.getData(HOTEL_FAVORITE)) ?? {});
    return new Map(stored.map(([id, entry]) => [id, { ...new HotelData(entry), ...searchOf(entry) }]));
  }

  private async setHotelFavorite(favourites: Favourites): Promise<void> {
    await StorageManager.default.setData([[HOTEL_FAVORITE, JSON.stringify(Object.fromEntries(favourites))]]);
  }

  private removeHistoryHotel(): Promise<void> {
    return StorageManager.default.removeData([HOTEL_FAVORITE]);
  }

  /** A member who has no record gets an empty one. */
  private async getHotelFavoriteAPI(): Promise<Favorite> {
    const [record] = await this.send(new GetFavorite());
    return new Favorite(record ?? (await this.send(new AddFavorite(new Map())))[0]);
  }

  private async setHotelFavoriteAPI(favourites: Favourites): Promise<void> {
    await this.send(new AddFavorite(favourites));
  }

  /** Gives the records of the reply. Nothing is sent in the name of a member who came after the work was asked for. */
  private async send(request: APIRequest): Promise<readonly unknown[]> {
    this.mustBeSameMember();
    const reply = await APIManager.fetch(request);
    const records = new Fields(reply.data).value('data');
    if (!Array.isArray(records)) throw reply;
    return records;
  }

  private mustBeSameMember(): void {
    if (session.token !== this.token) throw new Error('The member has changed');
  }

  private queue<Result>(task: () => Promise<Result>): Promise<Result> {
    const { token } = session;
    return this.turns.run(() => {
      this.token = token;
      this.mustBeSameMember();
      return task();
    });
  }
}

export const FavoriteManager = new HotelFavourites();
