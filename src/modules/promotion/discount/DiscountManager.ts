import { APIManager } from '@/core/network/APIManager';
import { isUnanswered } from '@/core/network/APIResponse';
import { Fields } from '@/core/network/Fields';
import { post } from '@/core/network/memberRequest';
import type { ProductTypeEnum } from '@/modules/loyalty/points/models/ProductTypeEnum';

export interface DiscountQuestion {
  /** The codes in use; an empty list for none. */
  readonly couponsCode: readonly string[];
  readonly productId: ProductTypeEnum;
  /** The price before any discount. */
  readonly totalAmount: number;
  readonly productTag: string;
  /** The booking that it is for. */
  readonly orderRef?: string | number;
}

export interface DiscountCalculation {
  /** The ways to spend points besides the coupons; `KudoraList` reads them. */
  readonly listKudora: readonly unknown[];
  readonly availableWithKudora: boolean;
  /** The member's points. */
  readonly balance: number;
  /** The service has said none of this. */
  readonly isUnanswered?: boolean;
}

export const DiscountCalculationAPIRequest = post('/discount/calculate', (question: DiscountQuestion) => ({
  ...question,
}));

export const DiscountManager = {
  /** Never fails: without an answer there are no points to spend. */
  async fetchDiscountCalculation(question: DiscountQuestion): Promise<DiscountCalculation> {
    let reply = new Fields(undefined);
    let isLost = false;
    try {
      reply = new Fields((await APIManager.fetch(new DiscountCalculationAPIRequest(question))).data);
    } catch (failure) {
      isLost = isUnanswered(failure);
    }
    return {
      listKudora: reply.list('data.listKudora'),
      availableWithKudora: !reply.has('data') || reply.flag('data.availableWithKudora'),
      balance: reply.number('data.balance'),
      isUnanswered: isLost,
    };
  },
};
