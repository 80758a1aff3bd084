import { productTag } from '../flight/reservations.ts';
import { answer } from '../reply.ts';
import type { Service } from '../services.ts';
import { couponDiscounts, pointsOptions } from './discountRules.ts';

interface Check {
  readonly code?: string | readonly string[];
  readonly product_id?: number;
  readonly totalAmount?: number;
  readonly product_tag?: string;
}
interface Calculation {
  readonly couponsCode?: readonly string[];
  readonly productId?: number;
  readonly totalAmount?: number;
  readonly productTag?: string;
  readonly orderRef?: string;
}

const sum = (parts: readonly { readonly discount: number }[]) =>
  parts.reduce((total, { discount }) => total + discount, 0);

/** What coupons and points take off in a checkout. */
export const discounts: Service = (app, world) => {
  for (const path of ['/CMS/coupon/checkdiscount', '/CMS/coupon/checkdiscount/anonymous'])
    app.post<{ Body: Check }>(path, async ({ body }) => {
      const { code = '', product_id: product = 0, totalAmount: amount = 0, product_tag: tag } = body;
      const parts = couponDiscounts([code].flat(), { product, amount, tag });
      const coupons = parts.map(({ coupon: { code, withPoints }, discount }) => ({
        ...{ code, coupon_discounted: discount, availableWithKudora: withPoints },
      }));
      return answer({ coupons, coupon_discounted: sum(parts) });
    });

  app.post<{ Body: Calculation }>('/CMS/discount/calculate', async ({ body, headers }) => {
    const { couponsCode = [], productId: product = 0, totalAmount: amount = 0, orderRef = '' } = body;
    const flight = world.flights.reservations.get(orderRef);
    const tag = body.productTag || (flight && productTag(flight));
    const parts = couponDiscounts(couponsCode, { product, amount, tag });
    const availableWithKudora = parts.every(({ coupon }) => coupon.withPoints);
    const balance = world.members.byToken(headers.authorization)?.points.balance ?? 0;
    return answer({
      listKudora: availableWithKudora ? pointsOptions(balance, amount - sum(parts)) : [],
      listCoupons: parts.map(({ coupon, discount }) => ({ code: coupon.code, discount })),
      totalDiscount: sum(parts),
      ...{ availableWithKudora, balance },
    });
  });
};
