/*
 * Sends the coupon requests and turns the replies into models, without keeping any coupons itself.
 * Requests go through `send`, and those that expect coupons also through `fetchCoupons`, which
 * rejects a reply without a list. The discount check lets a failure reach its caller; the other
 * calls turn it into undefined or false.
 */
import type { RootStore } from '@/app/RootStore';
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { Response } from '@/core/network/Response';
import {
  CollectCouponAPIRequest,
  GetCouponDetailbyCodeAPIRequest,
  MyCouponListAPIRequest,
  NewcouponAPIRequest,
} from '../api/couponRequests';
import { DiscountAPIRequest } from '../api/DiscountAPIRequest';
import { Coupon } from '../models/Coupon';
import { CouponDiscountResponse } from '../models/CouponDiscountResponse';

export interface CouponLists {
  readonly newCoupons: readonly Coupon[];
  readonly myCoupons: readonly Coupon[];
}

const send = async (request: APIRequest) => new Response((await APIManager.fetch(request)).data);

async function fetchCoupons(request: APIRequest): Promise<readonly Coupon[]> {
  const { data = [], status } = await send(request);
  // An empty list counts only when the reply has a status. Otherwise `{}` from a Wi-Fi login page
  // would read as a member without coupons.
  const isList = Array.isArray(data) && (status !== undefined || data.length > 0);
  if (!isList) throw new Error('The coupon service gave no list');
  return data.map((entry) => new Coupon(entry));
}

/** The calls about coupons. */
export class CouponStore {
  constructor(readonly rootStore: RootStore) {}

  /** Fails when a code does not fit the product, and as the request does. */
  async getDiscount(
    codes: string | readonly string[],
    productId: number,
    totalAmount: number,
    productTag = '',
  ): Promise<CouponDiscountResponse> {
    const { isAuthenticated } = this.rootStore.AuthStore;
    const { data } = await send(new DiscountAPIRequest(isAuthenticated, codes, productId, totalAmount, productTag));
    return new CouponDiscountResponse(data);
  }

  /** Both lists, or nothing. */
  async setupCoupons(): Promise<CouponLists | undefined> {
    try {
      // One request follows the other, and a failure of either gives up both, so the caller does
      // not get one list without the other.
      const newCoupons = await fetchCoupons(new NewcouponAPIRequest());
      return { newCoupons, myCoupons: await fetchCoupons(new MyCouponListAPIRequest()) };
    } catch {
      return undefined;
    }
  }

  /**
   * A request that fails gives false just as a refusal does.
   */
  collectCoupon(code: string): Promise<boolean> {
    return send(new CollectCouponAPIRequest(code)).then(
      ({ success }) => success,
      () => false,
    );
  }

  /**
   * Takes the first entry; an empty list gives undefined, as a failure does.
   */
  getCouponDetailbyCode(code: string): Promise<Coupon | undefined> {
    return fetchCoupons(new GetCouponDetailbyCodeAPIRequest(code)).then(
      ([coupon]) => coupon,
      () => undefined,
    );
  }
}
