/*
 * Reads the coupon section, whose items are linked pictures and nothing more.
 */
import { PictureItem } from './PictureItem';
import { SectionWithIcon } from './Section';

export class CouponContentItem extends PictureItem {}

export class ContentCoupon extends SectionWithIcon<CouponContentItem> {
  constructor(reply?: unknown) {
    super(reply, CouponContentItem);
  }
}
