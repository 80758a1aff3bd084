/** What a search asks for: dates as "05/03/2027T09:15" on the phone's clock, and the keys of two places. */
export interface CarSearchCriteria {
  readonly pickupDate: string;
  readonly dropoffDate: string;
  readonly pickupLocation: string;
  readonly dropoffLocation: string;
}

/** Totals for the whole rental. */
export interface PriceBounds {
  readonly minPrice: number;
  readonly maxPrice: number;
}

/** One list of cars. What is missing narrows nothing. */
export interface CarListQuery {
  readonly criteria: CarSearchCriteria;
  readonly currency: string;
  /** Keys and codes, joined with ",". */
  readonly carTypes?: string | null;
  readonly companyCode?: string | null;
  readonly price?: PriceBounds | null;
}
