import { HotelPriceManager } from '../../managers/HotelPriceManager';
import type { ModelItemHotelSuggest } from '../../models/ModelHotelSuggests';
import { priceToPay } from '../../models/priceInfo';

/** What this traveller pays for a hotel on the map, as in the list; in whole units. */
export function shownPrices(hotel: ModelItemHotelSuggest, isMember: boolean) {
  const { checkIn, checkOut, numberOfRoom: numberOfRooms } = hotel.dataSearchHotel;
  const sellingRate = priceToPay({ sellingPrice: hotel.sellingRate, memberPrice: hotel.memberPrice }, isMember);
  const { price } = HotelPriceManager.formatDate(
    { checkIn, checkOut, numberOfRooms },
    { sellingRate, strikethroughPrice: hotel.strikethroughPrice },
  );
  return { sellingRate: Math.round(price.sellingRate), strikethroughPrice: Math.round(price.strikethroughPrice) };
}
