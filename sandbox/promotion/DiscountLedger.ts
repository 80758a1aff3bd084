import type { PointsLedger } from '../loyalty/PointsLedger.ts';
import type { Member, Members } from '../member/members.ts';
import { type Payment, type PaymentOrders, paymentStatus } from '../payment/paymentOrders.ts';
import { Refusal } from '../reply.ts';
import { CouponWallets } from './CouponWallets.ts';
import type { Coupon } from './coupons.ts';
import { couponDiscounts, type PointsOption, type Purchase, pointsOptions } from './discountRules.ts';

/** What a booking asks for, as its app writes it: "", null and -1 all stand for none. */
export interface DiscountChoice {
  readonly codes?: string | readonly string[] | null;
  readonly pointsId?: number | string | null;
}

export const namesPoints = ({ pointsId }: DiscountChoice): boolean => !['', '-1'].includes(String(pointsId ?? ''));

export interface Quote {
  readonly coupons: readonly { readonly coupon: Coupon; readonly code: string; readonly discount: number }[];
  readonly couponAmount: number;
  /** Whether every coupon allows points. */
  readonly withPoints: boolean;
  /** What the member could spend beside these coupons. */
  readonly options: readonly PointsOption[];
  readonly points?: PointsOption;
  /** What is left to pay. */
  readonly total: number;
}

export interface Spending extends Quote {
  /** Returns coupons and points to the member, once however often it is called. */
  readonly giveBack: () => void;
}

const LONGEST_TIMER = 2 ** 31 - 1;

/** What coupons and points take off, for all products: the check, the calculation and every booking ask here. */
export class DiscountLedger {
  readonly wallets: CouponWallets;
  private readonly orders = new Map<string, Purchase>();
  private readonly paymentOrders: PaymentOrders;
  private readonly ledger: PointsLedger;

  constructor(members: Members, paymentOrders: PaymentOrders, ledger: PointsLedger) {
    this.ledger = ledger;
    this.wallets = new CouponWallets((address) => members.byEmail(address));
    this.paymentOrders = paymentOrders;
  }

  /** A product tells of an order, and again when its amount changes: some calls name only the reference. */
  openOrder(reference: string | number, purchase: Purchase): void {
    this.orders.set(`${purchase.product}:${reference}`, purchase);
  }
  findOrder(product: number, reference: unknown): Purchase | undefined {
    return this.orders.get(`${product}:${reference}`);
  }

  /** Spends nothing. What does not fit is refused with the code "COUPON" or "POINTS". */
  quote(member: Member | undefined, { codes, pointsId }: DiscountChoice, purchase: Purchase): Quote {
    const coupons = couponDiscounts(codes ? [codes].flat() : [], purchase).map((part) => ({
      ...part,
      code: part.coupon.code,
    }));
    if (coupons.some(({ coupon }) => this.wallets.statusOf(member, coupon) === 'Used'))
      throw new Refusal('COUPON', 'You have used this coupon already');
    const couponAmount = coupons.reduce((sum, { discount }) => sum + discount, 0);
    const left = purchase.amount - couponAmount;

    const withPoints = coupons.every(({ coupon }) => coupon.withPoints);
    const options = member && withPoints ? pointsOptions(member.points.balance, left) : [];
    const points = options.find(({ id }) => String(id) === String(pointsId));
    if (namesPoints({ pointsId }) && !points) throw new Refusal('POINTS', 'These points cannot be used here');
    return { coupons, couponAmount, withPoints, options, points, total: left - (points?.discount ?? 0) };
  }

  /** Takes coupons and points for a booking: all, or none. "COUPON_GONE" refuses a limited coupon that is sold out. */
  spend(member: Member | undefined, choice: DiscountChoice, purchase: Purchase): Spending {
    const quote = this.quote(member, choice, purchase);
    if (quote.coupons.some(({ coupon }) => coupon.left === 0))
      throw new Refusal('COUPON_GONE', 'The last of these coupons was just used');
    if (!member) return { ...quote, giveBack: () => {} };

    const points = quote.points?.point_to_use ?? 0;
    const undoings = quote.coupons.map(({ coupon }) => this.wallets.markUsed(member, coupon));
    if (points) {
      this.ledger.write(member, { type: 'PAYMENT', amount: -points });
      undoings.push(() => this.ledger.write(member, { type: 'REFUND', amount: points }));
    }
    const giveBack = () => {
      for (const undo of undoings.splice(0)) undo();
    };
    return { ...quote, giveBack };
  }

  /** Gives it back when the payment runs out, by the clock or by `expire`. */
  giveBackIfUnpaid({ giveBack }: Spending, payment: Payment): void {
    const { listeners } = this.paymentOrders;
    let timer: NodeJS.Timeout | undefined;
    const look = (changed: Payment) => {
      if (changed !== payment) return;
      clearTimeout(timer);
      const status = paymentStatus(payment);
      if (status === 'open') {
        const wait = Math.min(payment.expires.getTime() - Date.now(), LONGEST_TIMER);
        timer = setTimeout(look, wait, payment).unref();
        return;
      }
      listeners.delete(look);
      if (status === 'expired') giveBack();
    };
    listeners.add(look);
    look(payment);
  }
}
