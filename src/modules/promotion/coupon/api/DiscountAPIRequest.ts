/*
 * Forms the POST that checks coupon codes against a product and an amount, choosing the address by
 * membership and giving the fields the service's names.
 */
import { CMSAPIRequest } from '@/core/network/CMSAPIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';

/** Asks what one code, or several together, take off a product. */
export class DiscountAPIRequest extends CMSAPIRequest {
  readonly method = HTTPMethod.POST;
  readonly url: string;
  constructor(
    isMember: boolean,
    private readonly code: string | readonly string[],
    private readonly productId: number,
    private readonly totalAmount: number,
    private readonly productTag: string,
  ) {
    super();
    this.url = `${ServiceURLs.authen}/coupon/checkdiscount${isMember ? '' : '/anonymous'}`;
  }
  override makeBody() {
    const { code, productId, totalAmount, productTag } = this;
    // The code goes out as it came, one string or a list; order_ref is the same for every check.
    return { code, product_id: productId, totalAmount, product_tag: productTag, order_ref: 'order' };
  }
}
