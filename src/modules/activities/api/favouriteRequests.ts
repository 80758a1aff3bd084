/*
 * Reads and saves the favourite activities of an account at one shared address, where the HTTP
 * method tells the two apart.
 */
import { CMSAPIRequest } from '@/core/network/CMSAPIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { Favorites } from '../models/ModelFavorites';

const url = `${ServiceURLs.authen}/account/favorite?key=activities`;

export class GetActivitiesFavorite extends CMSAPIRequest {
  readonly method = HTTPMethod.GET;
  readonly url = url;
}

export class AddActivitiesFavorite extends CMSAPIRequest {
  readonly method = HTTPMethod.POST;
  readonly url = url;
  constructor(private readonly favorites: Favorites) {
    super();
  }
  override makeBody() {
    // Spreads the favourites into a new array when the body is made, not when the request is
    // constructed.
    return { jsonData: { dataActivities: [...this.favorites] } };
  }
}
