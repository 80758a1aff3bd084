export type TourSorting = 'minPrice' | 'maxPrice' | 'bestSeller' | 'suggest';

/** What every page of a search is asked with. What has no value is not sent. */
export interface TourListQuery {
  readonly tour_code: 'outbound';
  readonly keyword?: string;
  /** "2027-03,2027-04" */
  readonly month_period: string;
  readonly sorting?: TourSorting;
  /** "9900-30000" */
  readonly price_range?: string;
  /** "3,4,5" */
  readonly duration?: string;
  /** "Z1,Z5" */
  readonly airlines?: string;
}
