import { hotelById } from './catalogue.ts';
import { startPrice } from './rates.ts';
import { usualStay } from './stay.ts';

/** How the home screen offers a hotel: its link, and the price that the page behind it shows. */
export function hotelOffer(hotelId: string) {
  const hotel = hotelById(hotelId);
  return {
    deeplink: `vovazuzodizov:///hotel/detail?hotelId=${hotelId}`,
    start_price: hotel && startPrice(hotel, usualStay()).sellingPrice,
  };
}
