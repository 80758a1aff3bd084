/*
 * Answers a checkout's questions about coupons and points. Each route brings its own field names
 * into the form that `world.discounts.quote` takes, and renames the result for the app. Nothing is
 * spent here, and a code that does not fit is refused by `quote` itself.
 */
import type { FastifyRequest } from 'fastify';
import { callerOf } from '../member/signedIn.ts';
import { answer } from '../reply.ts';
import type { Service } from '../services.ts';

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
  readonly orderRef?: string | number;
}
interface PointsQuestion {
  readonly product_id?: number;
  readonly order_ref?: string | number;
}

/** What coupons and points take off in a checkout. */
export const discounts: Service = (app, world) => {
  const memberOf = (request: FastifyRequest) => callerOf(world, request);

  // Both paths share one handler, so signing in makes a difference only through `memberOf`.
  for (const path of ['/CMS/coupon/checkdiscount', '/CMS/coupon/checkdiscount/anonymous'])
    app.post<{ Body: Check }>(path, async (request) => {
      // A missing code becomes "", which matches no coupon and is refused. The calculation below
      // takes missing codes as no coupons.
      const { code = '', product_id: product = 0, totalAmount: amount = 0, product_tag: tag } = request.body;
      const quote = world.discounts.quote(memberOf(request), { codes: [code].flat() }, { product, amount, tag });
      const coupons = quote.coupons.map(({ code, discount, coupon }) => ({
        code,
        coupon_discounted: discount,
        availableWithKudora: coupon.withPoints,
      }));
      return answer({ coupons, coupon_discounted: quote.couponAmount });
    });

  app.post<{ Body: Calculation }>('/CMS/discount/calculate', async (request) => {
    const { couponsCode: codes, productId: product = 0, totalAmount: amount = 0, productTag, orderRef } = request.body;
    const member = memberOf(request);
    // Some calls leave the tag out, or send it empty; then the order that the product opened under
    // this reference supplies it. Without either, a coupon that needs a tag is refused.
    const tag = productTag || world.discounts.findOrder(product, orderRef)?.tag;
    const quote = world.discounts.quote(member, { codes }, { product, amount, tag });
    return answer({
      listKudora: quote.options,
      listCoupons: quote.coupons.map(({ code, discount }) => ({ code, discount })),
      totalDiscount: quote.couponAmount,
      availableWithKudora: quote.withPoints || undefined, // a "no" is left out
      balance: member?.points.balance ?? 0,
    });
  });

  app.post<{ Body: PointsQuestion }>('/CMS/point/discount/list', async (request) => {
    const member = memberOf(request);
    // An unknown order gives an empty list. The empty choice takes no coupon off, so the options
    // follow from the full amount: with 1000 points and an order of 1600 they are 100, 300 and
    // 500, as half the price is 800.
    const order = world.discounts.findOrder(request.body.product_id ?? 0, request.body.order_ref);
    return answer({
      discountList: order ? world.discounts.quote(member, {}, order).options : [],
      balance: member?.points.balance ?? 0,
    });
  });
};
