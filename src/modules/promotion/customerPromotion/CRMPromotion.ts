import { Fields } from '@/core/network/Fields';

/** What a promotion is to the signed-in member. */
export class CRMPromotion {
  readonly code: string;
  readonly active: boolean;
  /** A date and time. */
  readonly expiredAt: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.code = fields.text('code');
    this.active = fields.flag('active');
    this.expiredAt = fields.text('expiredAt');
  }
}
