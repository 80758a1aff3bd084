import { HotelPriceManager } from '../../managers/HotelPriceManager';
import type { ModelItemHotelSuggest } from '../../models/ModelHotelSuggests';

/** The amounts of a hotel on the map, in whole units. */
export function shownPrices({ dataSearchHotel, sellingRate, strikethroughPrice }: ModelItemHotelSuggest) {
  const { checkIn, checkOut, numberOfRoom: numberOfRooms } = dataSearchHotel;
  const { price } = HotelPriceManager.formatDate(
    { checkIn, checkOut, numberOfRooms },
    { sellingRate, strikethroughPrice },
  );
  return { sellingRate: Math.round(price.sellingRate), strikethroughPrice: Math.round(price.strikethroughPrice) };
}
