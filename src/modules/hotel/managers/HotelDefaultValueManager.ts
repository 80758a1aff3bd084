import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DateManager } from '@/core/locale/DateManager';

const configured = (key: string, otherwise: number) => ConfigurationManager.getNumber(key) || otherwise;
const dayFromToday = (days: number) => DateManager.format(DateManager.addDays(new Date(), days), 'yyyy-MM-dd');

export const HotelDefaultValueManager = {
  defaultSearch: (hotelId: string) => ({
    checkIn: dayFromToday(configured('hotel.date.start', 10)),
    checkOut: dayFromToday(configured('hotel.date.end', 11)),
    hotelId,
    numberOfAdults: configured('hotel.search.default.adults', 2),
    numberOfRoom: configured('hotel.search.default.rooms', 1),
    numberOfChildren: 0,
    ages: [] as readonly number[],
  }),
};
