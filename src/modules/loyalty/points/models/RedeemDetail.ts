import { Fields } from '@/core/network/Fields';
import { dateOf } from './dateOf';

/** What a redeem code gives. */
export class RedeemDetail {
  readonly id: string;
  readonly banner: string;
  /** The points of a points code, the discount of a coupon code. */
  readonly point: number;
  readonly title: string;
  /** The products that it is for. */
  readonly subtitle?: string;
  readonly activeDate?: Date;
  readonly expiredAt?: Date;
  /** The conditions, as markup. */
  readonly detail: string;
  /** True for points, false for a coupon. */
  readonly isKudoraRedeem?: boolean;
  /** The time when a code was used. */
  readonly redeemedAt?: Date;

  constructor(
    reply: unknown,
    readonly code: string,
  ) {
    const fields = new Fields(reply);
    const products = fields.list('products').map((product) => new Fields(product).text('default_text'));
    this.id = fields.text('id');
    this.banner = fields.text('cover_url');
    this.point = fields.number('discount');
    this.title = fields.text('description');
    this.subtitle = fields.has('products') ? products.join(', ') : undefined;
    this.activeDate = dateOf(fields, 'activeAt');
    this.expiredAt = dateOf(fields, 'expiredAt');
    this.detail = fields.text('condition');
    this.isKudoraRedeem = fields.has('isKudoraRedeem') ? fields.flag('isKudoraRedeem') : undefined;
    this.redeemedAt = dateOf(fields, 'redeemedAt');
  }
}
