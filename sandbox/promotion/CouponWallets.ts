import type { Member } from '../member/members.ts';
import { Refusal } from '../reply.ts';
import { type Coupon, findCoupon } from './coupons.ts';

export type HeldStatus = 'available' | 'Used' | 'expired';

/** What the first sample member holds; ASIA10 went into a sample booking. */
const samples = { 'demo@example.com': ['SILVER350', 'DRIVE200', 'FUN100', 'SONGKRAN', 'ROADTRIP', 'ASIA10'] };

/** The coupons that each member holds. */
export class CouponWallets {
  /** The coupons of each member, and whether each is spent. */
  private readonly wallets = new Map<string, Map<Coupon, boolean>>();

  constructor(byEmail: (address: string) => Member | undefined) {
    for (const [address, codes] of Object.entries(samples)) {
      const member = byEmail(address);
      for (const coupon of codes.map(findCoupon))
        if (member && coupon) this.walletOf(member).set(coupon, coupon.code === 'ASIA10');
    }
  }

  /** Newest first. */
  heldBy(member: Member | undefined): readonly Coupon[] {
    return member ? [...this.walletOf(member).keys()].reverse() : [];
  }
  /** None for a coupon that the member does not hold. */
  statusOf(member: Member | undefined, coupon: Coupon): HeldStatus | undefined {
    const isSpent = member && this.walletOf(member).get(coupon);
    if (isSpent === undefined) return undefined;
    return isSpent ? 'Used' : coupon.days < 0 ? 'expired' : 'available';
  }

  /** Refuses an unknown code, one that has run out, and one that the member holds. */
  collect(member: Member, code: unknown): Coupon {
    const coupon = findCoupon(code);
    if (!coupon || coupon.days < 0) throw new Refusal('COUPON', 'There is no such coupon', 404);
    if (this.statusOf(member, coupon)) throw new Refusal('COUPON', 'You have this coupon already', 409);
    this.walletOf(member).set(coupon, false);
    return coupon;
  }

  /** Gives what undoes it. */
  markUsed(member: Member, coupon: Coupon): () => void {
    const wallet = this.walletOf(member);
    const wasHeld = wallet.has(coupon);
    wallet.set(coupon, true);
    return () => (wasHeld ? wallet.set(coupon, false) : wallet.delete(coupon));
  }

  private walletOf({ id }: Member): Map<Coupon, boolean> {
    const wallet = this.wallets.get(id) ?? new Map<Coupon, boolean>();
    this.wallets.set(id, wallet);
    return wallet;
  }
}
