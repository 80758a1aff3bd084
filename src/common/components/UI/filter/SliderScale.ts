export type SliderRange = readonly [low: number, high: number];
/** The low one and the high one. */
export type Thumb = 0 | 1;

/** The numbers that the thumbs of a slider stop at: a hundred steps or fewer. */
export class SliderScale {
  readonly step: number;
  readonly max: number;

  constructor(
    readonly min = 0,
    max = 0,
  ) {
    const hundredth = (max - min) / 100;
    this.step = hundredth >= 1 ? Math.round(hundredth) : 1;
    this.max = Math.max(max, min + 1);
  }

  /** Where a number lies, from 0 to 1. */
  place(value: number): number {
    return (this.within(value) - this.min) / (this.max - this.min);
  }

  /** Both numbers on the scale, the lower one first. */
  fit([low = this.min, high = this.max]: readonly number[] = []): SliderRange {
    const [one, two] = [this.within(low), this.within(high)];
    return one <= two ? [one, two] : [two, one];
  }

  /** The range after a thumb was drawn to `target`. The thumbs may meet, but not pass each other. */
  move([low, high]: SliderRange, thumb: Thumb, target: number): SliderRange {
    const stop = this.stopAt(target);
    return thumb === 0 ? [Math.min(stop, high), high] : [low, Math.max(stop, low)];
  }

  private within(value: number): number {
    return Math.min(Math.max(value, this.min), this.max);
  }

  private stopAt(target: number): number {
    if (target >= this.max) return this.max; // also where the last step is a short one
    return this.within(this.min + Math.round((target - this.min) / this.step) * this.step);
  }
}
