import type { FilterOrder } from '../../models/results/SearchResultFilter';

/** The orders to choose from, and their labels. */
export const sortList: readonly { readonly cmsCode: string; readonly type: FilterOrder }[] = [
  { cmsCode: 'flight.filter.text.cheapest', type: 'priceASC' },
  { cmsCode: 'flight.filter.text.most.expensive', type: 'priceDESC' },
  { cmsCode: 'flight.filter.text.earliest.departure', type: 'departASC' },
  { cmsCode: 'flight.filter.text.late.departure', type: 'departDESC' },
  { cmsCode: 'flight.filter.text.earliest.arrival', type: 'arrivalASC' },
  { cmsCode: 'flight.filter.text.late.arrival', type: 'arrivalDESC' },
];
