import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx';
import { Questions } from '@/core/state/Questions';
import type { DiscountStore } from '@/modules/promotion/discount/DiscountStore';
import { type DiscountValue, NO_COUPON, NO_KUDORA } from '@/modules/promotion/discount/DiscountStrategy';
import { HotelAPIManager } from '../../api/HotelAPIManager';

/** A price, and the coupons and points that it holds. */
interface Quote {
  readonly choice: DiscountValue;
  /** None while the prebooking's own price holds. */
  readonly sellingPrice?: number;
}

const AS_PREBOOKED: Quote = { choice: { coupon: NO_COUPON, kudora: NO_KUDORA } };
/** No payment is made for nothing. */
const LOWEST_PRICE = 1;

const amountOf = ({ coupon, kudora }: DiscountValue) => coupon.totalDiscount + kudora.discount;

/** Keeps a prebooking's price in step with its coupons and points. The booking service works it out, never the app. */
export class StayPrice {
  quote = AS_PREBOOKED;
  /** The choice has changed, and its price is not there yet. */
  isUpdating = false;
  private readonly questions = new Questions();

  constructor(private readonly discounts: DiscountStore) {
    makeAutoObservable<this, 'discounts' | 'questions'>(this, {
      quote: observableRef,
      discounts: false,
      questions: false,
    });
    reaction(
      () => discounts.discountStrategy.toValue(),
      (choice) => void this.updatePriceBooking(choice),
    );
  }

  clear(): void {
    this.questions.drop();
    this.quote = AS_PREBOOKED;
    this.isUpdating = false;
  }

  private async updatePriceBooking(choice: DiscountValue): Promise<void> {
    const counts = this.questions.ask();
    const discount = amountOf(choice);
    this.isUpdating = discount !== amountOf(this.quote.choice);
    if (!this.isUpdating) {
      this.quote = { ...this.quote, choice };
      return;
    }
    const bookingMasterId = String(this.discounts.order?.orderRef);
    const ask = async () =>
      (await HotelAPIManager.getCalculatorPrice(bookingMasterId, discount).catch(() => undefined))?.sellingPrice;
    let sellingPrice = await ask();
    if (sellingPrice === undefined && counts()) sellingPrice = await ask();
    if (!counts()) return;
    runInAction(() => {
      this.isUpdating = false;
      if (sellingPrice === undefined) this.restoreChoice();
      else this.quote = { choice, sellingPrice: Math.max(sellingPrice, LOWEST_PRICE) };
    });
  }

  /** What is listed and sent must be what the price on show holds. The traveller is told of what comes off. */
  private restoreChoice(): void {
    const { coupon, kudora } = this.quote.choice;
    const { coupon: newCoupon, kudora: newPoints } = this.discounts;
    const isLoss =
      newCoupon.codes.some((code) => !coupon.codes.includes(code)) || (newPoints.using && newPoints.id !== kudora.id);
    if (coupon === newCoupon) this.discounts.discountStrategy.changeKudora(kudora);
    else this.discounts.choose(coupon.items, kudora);
    if (isLoss) this.discounts.tellLoss('hotel.failed.price', 'discount.price.failed');
  }
}
