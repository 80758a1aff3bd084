/*
 * Applies the counting rules of a tour's cart: how many travellers one press adds or removes, and
 * when a press is allowed. The factory picks a strategy by occupancy code, and the strategy reads
 * and rewrites lines in the map it was given. The base class holds the common rules; the
 * subclasses set the step or tie children to twin rooms. Strategies keep no counts of their own,
 * so several can work on one map.
 */
import {
  ChildBed,
  ChildBedless,
  type OccupancyCode,
  OneAdult,
  priceKey,
  ThreeAdult,
  TwoAdult,
  type Variant,
} from '../occupancy';
import type { CartLine } from './cartLines';

type Items = Map<string, CartLine>;

/** How the travellers of one occupancy are counted. Works on the cart's own map; the variants never mix. */
abstract class CounterStrategy {
  abstract readonly name: OccupancyCode;
  readonly step: number = 1;

  constructor(readonly items: Items) {}

  key(variant: Variant) {
    return priceKey(this.name, variant);
  }
  /**
   * An occupancy without a price line cannot be added.
   */
  canBeAdd(variant: Variant): boolean {
    return this.items.has(this.key(variant));
  }
  /**
   * A count below the step stays as it is, so none becomes negative.
   */
  canBeSubtract(variant: Variant): boolean {
    return this.count(this.name, variant) >= this.step;
  }
  add(variant: Variant): void {
    if (this.canBeAdd(variant)) this.write(this.name, variant, this.count(this.name, variant) + this.step);
  }
  subtract(variant: Variant): void {
    if (this.canBeSubtract(variant)) this.write(this.name, variant, this.count(this.name, variant) - this.step);
  }

  /** A twin room takes one child. */
  protected roomsLeft(variant: Variant): number {
    // Quantities are travellers, not rooms: 4 adults in twins make 2 rooms, and 1 child leaves 1.
    return this.count(TwoAdult, variant) / 2 - this.count(ChildBed, variant) - this.count(ChildBedless, variant);
  }
  /**
   * Replaces the line with a copy and recomputes its total. A missing line is ignored, never
   * created.
   */
  protected write(code: OccupancyCode, variant: Variant, quantity: number): void {
    const key = priceKey(code, variant);
    const line = this.items.get(key);
    if (line) this.items.set(key, { ...line, quantity, total: line.price * quantity });
  }
  private count(code: OccupancyCode, variant: Variant): number {
    return this.items.get(priceKey(code, variant))?.quantity ?? 0;
  }
}

class StrategyOneAdult extends CounterStrategy {
  readonly name = OneAdult;
}

class StrategyThreeAdult extends CounterStrategy {
  readonly name = ThreeAdult;
  override readonly step = 3;
}

class StrategyTwoAdult extends CounterStrategy {
  readonly name = TwoAdult;
  override readonly step = 2;

  /** Which child stays behind is the traveller's choice: when they no longer fit, all are counted anew. */
  override subtract(variant: Variant): void {
    // The adults must go first, since the check needs the new count. From 4 adults and 2 children,
    // 1 room is left for 2, so both child lines fall to 0; a single child would stay.
    super.subtract(variant);
    if (this.roomsLeft(variant) >= 0) return;
    this.write(ChildBed, variant, 0);
    this.write(ChildBedless, variant, 0);
  }
}

class StrategyChildBed extends CounterStrategy {
  readonly name: OccupancyCode = ChildBed;

  /**
   * A child fills a whole place, so exactly 0 left refuses another.
   */
  override canBeAdd(variant: Variant): boolean {
    return super.canBeAdd(variant) && this.roomsLeft(variant) > 0;
  }
}

class StrategyChildBedless extends StrategyChildBed {
  override readonly name = ChildBedless;
}

const strategies = {
  [TwoAdult]: StrategyTwoAdult,
  [OneAdult]: StrategyOneAdult,
  [ThreeAdult]: StrategyThreeAdult,
  [ChildBed]: StrategyChildBed,
  [ChildBedless]: StrategyChildBedless,
};

export const TourStrategyFactory = () => ({
  createStrategy: (items: Items, code: OccupancyCode): CounterStrategy => new strategies[code](items),
});
