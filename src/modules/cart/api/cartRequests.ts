/*
 * Describes the calls to the activities cart as objects that carry a method, an address, a query
 * and a body. Adding, modifying and checking out share a base that sends the body it was
 * constructed with and an empty query. Removal works the other way round, with its ids in the
 * query and no body.
 */
import type { APIRequest } from '@/core/network/APIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';

export const activitiesPaths = {
  cart: '/cart',
  addToCart: '/cart/add',
  remove: '/cart/remove',
  modify: '/cart/modify',
  checkout: '/cart/checkout',
} as const;

export class GetCartActivities extends PlainAPIRequest {
  readonly url = ServiceURLs.activitiesApiModule + activitiesPaths.cart;
  override makeQuery() {
    return { includeDetail: 1 };
  }
}

/** Base of the calls that send the body they were made with. */
abstract class CartBodyRequest<Body extends object> implements APIRequest {
  abstract readonly method: HTTPMethod;
  abstract readonly url: string;
  /**
   * Kept by reference and handed out as it is, so a change made to the object before sending is
   * sent too.
   */
  constructor(private readonly body: Body) {}
  makeQuery() {
    return {};
  }
  makeBody() {
    return this.body;
  }
}

export class AddToCartActivities extends CartBodyRequest<object> {
  readonly method = HTTPMethod.POST;
  readonly url = ServiceURLs.activitiesApiModule + activitiesPaths.addToCart;
}

export class ModifyCartActivities extends CartBodyRequest<{
  readonly cartId: string;
  readonly itemId: number;
  /**
   * The flag travels as the text '0' or '1', not as a boolean, and the type refuses anything else.
   */
  readonly attributes: { readonly enabled: '0' | '1'; readonly paxes: readonly object[] };
}> {
  readonly method = HTTPMethod.PUT;
  readonly url = ServiceURLs.activitiesApiModule + activitiesPaths.modify;
}

export class CheckoutCartActivities extends CartBodyRequest<{ readonly cartId: string }> {
  readonly method = HTTPMethod.POST;
  readonly url = ServiceURLs.activitiesApiModule + activitiesPaths.checkout;
}

export class RemoveCartActivities implements APIRequest {
  readonly method = HTTPMethod.DELETE;
  readonly url = ServiceURLs.activitiesApiModule + activitiesPaths.remove;
  constructor(
    private readonly itemId: string,
    private readonly cartId: string,
  ) {}
  makeQuery() {
    return { itemId: this.itemId, cartId: this.cartId };
  }
  /**
   * Returns undefined, as the item and the cart are already named in the query.
   */
  makeBody(): undefined {}
}
