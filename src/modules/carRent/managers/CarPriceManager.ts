import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { rootStore } from '@/core/rootStore';
import type { CarPrice } from '../models/results/CarPrice';

/** The filter's bounds reach so far beyond the prices, which are rounded. */
const MARGIN = 5;

const isMember = () => rootStore().AuthStore.isAuthenticated;

/** How the list, its filter and the counters show a price: by the day or in all, to a member or to a guest. */
class CarPrices {
  checkIsPerDay(): boolean {
    return AppMenuConfigManager.get('common.price.perday').visible;
  }

  priceFormatNumber(amount: number, days?: number): number {
    return days && this.checkIsPerDay() ? Math.round(amount / days) : amount;
  }

  priceFormat(amount: number, days?: number): string {
    return NumberFormat.numberWithCommas(this.priceFormatNumber(amount, days), false);
  }

  getPriceAuthen(price: CarPrice, days?: number): string {
    return this.priceFormat(price.sellingPrice(isMember()), days);
  }

  /** What a member saves; to a guest, what a member pays. */
  getPromotionAuthen(price: CarPrice, days?: number): number {
    return this.priceFormatNumber(isMember() ? price.savedMember : price.getNow, days);
  }

  /** The filter's bound for a total. */
  priceMinMax(total: number, isLower: boolean, days: number): number {
    const shown = Math.round(this.priceFormatNumber(total, days));
    return isLower ? Math.max(0, shown - MARGIN) : shown + MARGIN;
  }

  /** The total for a bound of the filter. */
  priceDefult(bound: number, days: number): number {
    return Math.round(this.checkIsPerDay() ? bound * days : bound);
  }
}

export const CarPriceManager = new CarPrices();
