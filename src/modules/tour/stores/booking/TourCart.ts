/*
 * Keeps one line for each pair of occupancy and ticket variant, and derives the headcounts and
 * amounts of a booking from these lines. init has to run first: it fills the map with prices and
 * zero counts, while clearAll leaves no lines at all. add and subtract leave the counting to a
 * strategy for the occupancy code, which works on the same map. The reservation and confirmation
 * stores then read the lines and totals.
 */
import { makeAutoObservable, observableShallow } from 'mobx';
import { sumOf } from '@/core/sumOf';
import { type CartLine, cartOrder, countedLines } from '../../models/booking/cartLines';
import { type Showcase, showcaseDay } from '../../models/booking/Showcase';
import { TourStrategyFactory } from '../../models/booking/TourStrategyFactory';
import type { TourPeriod } from '../../models/detail/TourPeriod';
import { type OccupancyCode, priceKey, type Variant } from '../../models/occupancy';
import type { TourRootStore } from '../TourRootStore';

const { createStrategy } = TourStrategyFactory();

/** How many travel in which kind of room, on the chosen departure, and what that costs. */
export class TourCart {
  items = new Map<string, CartLine>();

  constructor(readonly tourRootStore: TourRootStore) {
    // Shallow: MobX notices a line that is put in or taken out, not a field changed inside one. A
    // new count must therefore arrive as a new line object, or the totals on screen stay old.
    makeAutoObservable(this, { tourRootStore: false, items: observableShallow });
  }

  /** Takes a departure's prices. Nobody is counted afterwards. */
  init(period?: TourPeriod): void {
    const product_tag = period?.product_tag ?? '';
    // The order of the spread matters: a departure's line overrides the zero price and discount,
    // but never the zero quantity and total. Without a period every line stays at price 0.
    this.items = new Map(
      cartOrder.map(({ key, code, variant }) => [
        key,
        { price: 0, discount: 0, ...period?.line(code, variant), quantity: 0, total: 0, product_tag },
      ]),
    );
  }
  clearAll(): void {
    this.items = new Map();
  }

  add(code: OccupancyCode, variant: Variant): void {
    // The strategy is made anew for each call because init and clearAll replace the map; one that
    // was kept would go on counting in the old map.
    createStrategy(this.items, code).add(variant);
  }
  subtract(code: OccupancyCode, variant: Variant): void {
    createStrategy(this.items, code).subtract(variant);
  }
  canBeAdd(code: OccupancyCode, variant: Variant): boolean {
    return createStrategy(this.items, code).canBeAdd(variant);
  }
  canBeSubtract(code: OccupancyCode, variant: Variant): boolean {
    return createStrategy(this.items, code).canBeSubtract(variant);
  }
  count(code: OccupancyCode, variant: Variant): number | undefined {
    // Undefined means that there is no such line, as after clearAll; 0 means that the line exists
    // and nobody is counted.
    return this.items.get(priceKey(code, variant))?.quantity;
  }
  /** Whether the departure is sold in this variant at all. */
  sells(variant: Variant): boolean {
    return cartOrder.some((line) => line.variant === variant && (this.items.get(line.key)?.price ?? 0) > 0);
  }

  get usageKey(): readonly string[] {
    return cartOrder.map(({ key }) => key);
  }
  get totalAmount(): number {
    // Before discounts: each line's total is at full price.
    return sumOf(this.items.values(), ({ total }) => total);
  }
  get totalDiscountAmount(): number {
    // The discount is per person: 500 on a twin with 2 travellers gives 1000.
    return sumOf(this.items.values(), ({ discount, quantity }) => discount * quantity);
  }
  get totalSellingAmount(): number {
    return this.totalAmount - this.totalDiscountAmount;
  }
  get totalQuantity(): number {
    return sumOf(this.items.values(), ({ quantity }) => quantity);
  }
  get productTag(): string {
    // init gives all lines the same tag, so the first counted one speaks for all. With nobody
    // counted the tag is empty.
    return countedLines(this.items)[0]?.product_tag ?? '';
  }

  /** A copy: later changes of tour or cart do not reach it. */
  get showcase(): Showcase {
    const { data, selectedPeriodData: period } = this.tourRootStore.TourDetail;
    // The map is copied but its line objects are shared, so the copy stays as it was only while
    // lines are replaced and not changed in place.
    return {
      title: data?.title ?? '',
      thumbnail: data?.coverImage ?? '',
      tourCode: data?.tourCode ?? '',
      periodStart: showcaseDay(period?.dateFrom),
      periodEnd: showcaseDay(period?.dateTo),
      cartItems: new Map(this.items),
    };
  }
}
