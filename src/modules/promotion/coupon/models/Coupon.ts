import { Fields } from '@/core/network/Fields';

/** The id as it was sent: the text "1" is not the number 1. */
export type CouponId = string | number;

const idOf = (fields: Fields) => (fields.value('id') || fields.value('_id') || -1) as CouponId;

/** A product that a coupon is for. */
export class CouponType {
  /** One of `ProductTypeEnum`. */
  readonly id: CouponId;
  readonly default_text: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = idOf(fields);
    this.default_text = fields.text('default_text');
  }
}

/** A coupon on offer, or one that the member holds. */
export class Coupon {
  readonly id: CouponId;
  readonly code: string;
  /** "get" is on offer; "available" and "kept" can be used; "Used" and "expired" no longer. */
  readonly status: string;
  /** "BAHT" or "%". */
  readonly unit: string;
  readonly discount: number;
  /** The most that a percentage takes off, in baht; 0 for no limit. */
  readonly maximumDiscount: number;
  readonly minimumSpending: number;
  readonly expiredAt: string;
  readonly type: readonly CouponType[];
  readonly description: string;
  /** HTML. */
  readonly condition: string;
  /** Its small square picture. */
  readonly coupon_url: string;
  readonly cover_url: string;
  readonly isLimitNumberActivate: boolean;
  readonly available: number;
  /** The member has it already. */
  readonly received: boolean;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = idOf(fields);
    this.code = fields.text('code');
    this.status = fields.text('status');
    this.unit = fields.text('unit');
    this.discount = fields.number('discount');
    this.maximumDiscount = fields.number('maximumDiscount');
    this.minimumSpending = fields.number('minimumSpending');
    this.expiredAt = fields.text('expiredAt');
    this.type = fields.list('type').map((entry) => new CouponType(entry));
    this.description = fields.text('description');
    this.condition = fields.text('condition');
    this.coupon_url = fields.text('coupon_url');
    this.cover_url = fields.text('cover_url');
    this.isLimitNumberActivate = fields.flag('isLimitNumberActivate');
    this.available = fields.number('available');
    this.received = fields.flag('received');
  }

  get isOver(): boolean {
    return this.status === 'Used' || this.status === 'expired';
  }
  isForAny(products: readonly CouponId[]): boolean {
    return this.type.some(({ id }) => products.includes(id));
  }
}
