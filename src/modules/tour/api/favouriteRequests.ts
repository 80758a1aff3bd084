/*
 * Reads and writes an account's favourite tours at one address. The method tells the two requests
 * apart, while the base class gives both the same query.
 */
import { CMSAPIRequest } from '@/core/network/CMSAPIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';

abstract class TourFavoriteAPIRequest extends CMSAPIRequest {
  readonly url = `${ServiceURLs.authen}/account/favorite`;
  override makeQuery() {
    return { key: 'tour' };
  }
}

export class GetTourFavoriteAPIRequest extends TourFavoriteAPIRequest {
  override readonly method = HTTPMethod.GET;
  /**
   * Reading sends no body: the method returns undefined.
   */
  override makeBody(): undefined {}
}

export class SetTourFavoriteAPIRequest extends TourFavoriteAPIRequest {
  override readonly method = HTTPMethod.POST;
  /**
   * Each entry is a pair, the tour's ID first and its record second, as in `['7', record]`.
   */
  constructor(readonly dataTour: readonly (readonly [tourID: string, record: object])[]) {
    super();
  }
  override makeBody() {
    return { jsonData: { dataTour: this.dataTour } };
  }
}
