/*
 * Reads the hotel of a booking with its days, times and policies. The days are kept twice: as
 * text, from which `myBookingRecord` makes its moments, and as dates, whose names fit `StayDays`
 * so that `bookingState` can compare them with today.
 */
import { readPlaceDay } from '@/core/locale/readPlaceDay';
import type { Fields } from '@/core/network/Fields';
import { ModelPolicies } from './ModelPolicies';

/** The hotel of a booking, and the days there. */
export class ModelHotelBookingDetail {
  readonly hotelId: string;
  readonly hotelName: string;
  readonly hotelImage: string;
  readonly hotelAddress: string;
  /** The days as the service wrote them. */
  readonly checkIn: string;
  readonly checkOut: string;
  readonly checkInDate?: Date;
  readonly checkOutDate?: Date;
  readonly numberOfNights: number;
  readonly checkInTime1: string;
  readonly checkInTime2: string;
  readonly checkOutTime1: string;
  readonly checkOutTime2: string;
  readonly policies: ModelPolicies;

  constructor(fields: Fields) {
    // Only the first entry of the stay dates is read; the nights below come from it too.
    const days = fields.record('bookingDateOfStay.0');
    const times = fields.record('timeOfStay');
    this.hotelId = fields.text('hotelId').toLowerCase();
    this.hotelName = fields.text('hotelName');
    this.hotelImage = fields.text('hotelImage');
    this.hotelAddress = fields.text('address');
    this.checkIn = days.text('checkIn');
    this.checkOut = days.text('checkOut');
    // Undefined if the text gives no day. `bookingState` then leaves a confirmed booking at
    // `COMPLETED`; if only the check-out is missing, it takes the check-in as the last day.
    this.checkInDate = readPlaceDay(this.checkIn);
    this.checkOutDate = readPlaceDay(this.checkOut);
    this.numberOfNights = days.number('numberOfNights');
    this.checkInTime1 = times.text('checkInFrom');
    this.checkInTime2 = times.text('checkInTo');
    this.checkOutTime1 = times.text('checkOutFrom');
    this.checkOutTime2 = times.text('checkOutTo');
    this.policies = new ModelPolicies(fields);
  }
}
