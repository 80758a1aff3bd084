/*
 * Reads the special-coupon section, again with linked pictures as its items.
 */
import { PictureItem } from './PictureItem';
import { SectionWithIcon } from './Section';

export class CouponSpecial extends PictureItem {}

export class ContentCouponSpecial extends SectionWithIcon<CouponSpecial> {
  constructor(reply?: unknown) {
    super(reply, CouponSpecial);
  }
}
