/*
 * Unpacks a member's stored favourites: `attributes` holds `jsonData`, whose `dataActivities`
 * lists pairs of id and activity. The pairs become a Map for lookup by id.
 */
import { Fields } from '@/core/network/Fields';
import { entriesOf } from './entriesOf';
import { ModelActivitiesList } from './ModelActivitiesList';

/** The favourites by activity id, in the order in which they were added. */
export type Favorites = ReadonlyMap<string, ModelActivitiesList>;

class ActivitiesFavoriteData {
  readonly activityFavData: Favorites;
  constructor(reply?: unknown) {
    const pairs = new Fields(reply).list('dataActivities').map(entriesOf);
    // Ids become strings, so 12 and "12" are the same key. Where an id occurs twice, the later
    // record wins but takes the earlier one's position.
    this.activityFavData = new Map(pairs.map(([id, record]) => [String(id), new ModelActivitiesList(record)]));
  }
}

class ActivitiesAttributes {
  readonly jsonData: ActivitiesFavoriteData;
  readonly userID: string;
  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.jsonData = new ActivitiesFavoriteData(fields.value('jsonData'));
    this.userID = fields.text('userID');
  }
}

/** A member's favourites as the member service keeps them. */
export class ModelFavorites {
  readonly id: string;
  readonly attributes: ActivitiesAttributes;
  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.text('id');
    this.attributes = new ActivitiesAttributes(fields.value('attributes'));
  }
}
