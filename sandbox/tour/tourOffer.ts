import { findTour } from './catalogue.ts';
import { lowestPrice, periodsOf } from './periods.ts';

/** How the home screen offers a tour: its link, and the price that the page behind it shows. */
export function tourOffer(tourId: number) {
  const tour = findTour(tourId);
  const { price, discount } = lowestPrice(tour ? periodsOf(tour) : []);
  return { deeplink: `vovazuzodizov:///tour/detail?tourId=${tourId}`, start_price: price - discount };
}
