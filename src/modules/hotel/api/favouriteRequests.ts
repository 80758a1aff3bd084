/*
 * Reads, replaces and deletes the member's favourite hotels on the account service. Reading and
 * saving name the kind of favourite in the address with `key=hotel`; deleting goes by an id alone.
 */
import { CMSAPIRequest } from '@/core/network/CMSAPIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { Favourites } from '../models/favourites/HotelData';

export class GetFavorite extends CMSAPIRequest {
  override readonly method = HTTPMethod.GET;
  readonly url = `${ServiceURLs.authen}/account/favorite?key=hotel`;
}

/** Replaces all of the member's favourite hotels. */
export class AddFavorite extends CMSAPIRequest {
  override readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.authen}/account/favorite?key=hotel`;

  /**
   * Takes the complete collection: a favourite left out of it is lost by the save.
   */
  constructor(private readonly favourites: Favourites) {
    super();
  }

  override makeBody() {
    return { jsonData: { dataHotel: [...this.favourites] } };
  }
}

export class DeleteFavorite extends CMSAPIRequest {
  override readonly method = HTTPMethod.DELETE;
  readonly url = `${ServiceURLs.authen}/account/favorite`;

  constructor(private readonly id: string) {
    super();
  }

  override makeQuery() {
    return { id: this.id };
  }
}
