import { ACTIVITIES_FAVORITE } from '@/core/constants';
import { readJson } from '@/core/device/readJson';
import { StorageManager } from '@/core/device/StorageManager';
import { APIManager } from '@/core/network/APIManager';
import type { APIResponse } from '@/core/network/APIResponse';
import { Fields } from '@/core/network/Fields';
import { AddActivitiesFavorite, GetActivitiesFavorite } from '../api/favouriteRequests';
import { ModelActivitiesList } from '../models/ModelActivitiesList';
import { type Favorites, ModelFavorites } from '../models/ModelFavorites';

const memberName = (id: string) => `${JSON.stringify(id)}:`;
const firstRecord = (reply: APIResponse) => new Fields(reply.data).list('data')[0];

/**
 * Keeps the favourites on the phone, as one JSON object by activity id. An object would put ids that are whole numbers in
 * rising order, so the order of adding is written to the text and read from it.
 */
class ActivitiesFavorite {
  /** Fails as the phone's store does: what was not read must not be written over. */
  async getActivitiesFavorite(): Promise<Favorites> {
    const text = (await StorageManager.default.getData(ACTIVITIES_FAVORITE)) ?? '';
    const stored = Object.entries(readJson(text) ?? {}).map(([id, record]) => ({
      id,
      record,
      place: text.indexOf(memberName(id)),
    }));
    stored.sort((a, b) => a.place - b.place);
    return new Map(stored.map(({ id, record }) => [id, new ModelActivitiesList(record)]));
  }

  async setActivitiesFavorite(favorites: Favorites): Promise<void> {
    const members = [...favorites].map(([id, record]) => memberName(id) + JSON.stringify(record));
    await StorageManager.default.setData([[ACTIVITIES_FAVORITE, `{${members.join(',')}}`]]);
  }

  setActivitiesFavoriteAPI(favorites: Favorites): Promise<APIResponse> {
    return APIManager.fetch(new AddActivitiesFavorite(favorites));
  }

  /** The member's record on the member service; one is made for a member who has none. */
  async getActivitiesFavoriteAPI(): Promise<ModelFavorites> {
    const reply = await APIManager.fetch(new GetActivitiesFavorite());
    if (!reply.success) throw new ModelFavorites();
    return new ModelFavorites(firstRecord(reply) ?? firstRecord(await this.setActivitiesFavoriteAPI(new Map())));
  }

  removeHistoryActivities(): Promise<void> {
    return StorageManager.default.removeData([ACTIVITIES_FAVORITE]);
  }
}

export const ActivitiesFavoriteManager = new ActivitiesFavorite();
