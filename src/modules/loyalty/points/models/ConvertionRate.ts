export interface ConvertionRate {
  /** The number of points that take one unit of the currency off. */
  readonly conversionRate: number;
  readonly lastUpdate?: Date;
}
