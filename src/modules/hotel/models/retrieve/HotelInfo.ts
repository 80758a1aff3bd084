/*
 * Turns one raw order record into a read-only stay with its hotel, its nights, its days and hours
 * of arrival and departure, and the search criteria that go with it. The constructor reads
 * everything once through one Fields reader, and nothing changes afterwards.
 */
import { readPlaceDay } from '@/core/locale/readPlaceDay';
import { Fields } from '@/core/network/Fields';
import { DataSearchHotel } from '../DataSearchHotel';

/** The stay of an order that the hotel did not confirm. */
export class HotelInfo {
  readonly hotelID: string;
  readonly hotelName: string;
  readonly hotelImage: string;
  readonly nights: number;
  readonly checkInDate?: Date;
  readonly checkInTime1: string;
  readonly checkInTime2: string;
  readonly checkOutDate?: Date;
  readonly checkOutTime1: string;
  readonly checkOutTime2: string;
  readonly searchHotel: DataSearchHotel;

  constructor(data?: unknown) {
    const fields = new Fields(data);
    this.hotelID = fields.text('HotelId');
    this.hotelName = fields.text('HotelName');
    this.hotelImage = fields.text('HotelImage');
    this.nights = fields.number('NumberOfNights');
    // Only the days become dates, and each may be undefined; the times beside them stay plain
    // text.
    this.checkInDate = readPlaceDay(fields.text('CheckInDate'));
    this.checkInTime1 = fields.text('CheckInTime1');
    this.checkInTime2 = fields.text('CheckInTime2');
    this.checkOutDate = readPlaceDay(fields.text('CheckOutDate'));
    this.checkOutTime1 = fields.text('CheckOutTime1');
    this.checkOutTime2 = fields.text('CheckOutTime2');
    this.searchHotel = new DataSearchHotel(fields.value('Criteria'));
  }
}
