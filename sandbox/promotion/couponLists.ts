/*
 * Serves the coupon lists, the collecting of a coupon and its details. The routes that read turn
 * coupons into records through `writerFor`, which adds the caller's language and what the caller
 * holds. A status of "get" means that the caller does not hold the coupon.
 */
import type { FastifyRequest } from 'fastify';
import { signedIn } from '../member/signedIn.ts';
import { answer } from '../reply.ts';
import type { Service } from '../services.ts';
import { couponRecord } from './couponRecord.ts';
import { type Coupon, coupons, findCoupon } from './coupons.ts';

type WithCode = { Body: { readonly code?: unknown } };

/** The coupons on offer and those that a member holds. */
export const couponLists: Service = (app, world) => {
  const { wallets } = world.discounts;
  // Without a known member nothing is held, so a guest sees each offer as "get".
  const memberOf = ({ headers }: FastifyRequest) => world.members.byToken(headers.authorization);
  const writerFor = (request: FastifyRequest) => (coupon: Coupon) =>
    couponRecord(world, coupon, request.headers['x-language'] === 'th', wallets.statusOf(memberOf(request), coupon));

  app.get('/CMS/coupon/available/list', async (request) => {
    const offers = coupons.filter(({ unlisted, days }) => !unlisted && days >= 0).map(writerFor(request));
    // Drops what the member already holds, whether it is available or used.
    return answer(offers.filter(({ status }) => status === 'get'));
  });
  app.get('/CMS/coupon/mycoupon/list', async (request) =>
    answer(wallets.heldBy(memberOf(request)).map(writerFor(request))),
  );

  app.post<WithCode>('/CMS/coupon/collect', async (request) => {
    wallets.collect(signedIn(world, request), request.body.code);
    return answer({});
  });
  app.post<WithCode>('/CMS/coupon/detail', async (request) => {
    const coupon = findCoupon(request.body.code);
    // Unlisted coupons are found here as well; an unknown code or one that has run out gives an
    // empty list.
    const record = coupon && coupon.days >= 0 && writerFor(request)(coupon);
    return answer(record ? [{ ...record, received: record.status !== 'get' }] : []);
  });
};
