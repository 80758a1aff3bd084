export interface ConvertionRate {
  /** So many points take one unit of the currency off. */
  readonly conversionRate: number;
  readonly lastUpdate?: Date;
}
