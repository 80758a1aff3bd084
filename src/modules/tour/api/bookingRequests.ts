/*
 * Describes the calls that make a booking, find one, ask for a payment reference and report a
 * booking. Each class keeps what its caller passes and renames it to the operator's fields when
 * the query or body is made. Finding a booking is a GET with a query; the others POST a body.
 */
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { OperatorAPIRequest } from './OperatorAPIRequest';

export class TourBookingAPIRequest extends OperatorAPIRequest {
  constructor(readonly reservationData: object) {
    super('BOOKING', HTTPMethod.POST);
  }
  override makeBody() {
    return this.reservationData;
  }
}

/** What finds a booking: its number and the contact's surname. */
export interface RetrieveData {
  readonly bookingId: string;
  readonly lastName: string;
}

export class ReservationAPIRequest extends OperatorAPIRequest {
  constructor(readonly retrieveData: RetrieveData) {
    super('BOOKING_DETAIL');
  }
  override makeQuery() {
    // The surname is looked up in capitals, "Smith" as "SMITH". `TourSetBookingOfflineAPIRequest`
    // sends it as it was given.
    return { bk_code: this.retrieveData.bookingId, last_name: this.retrieveData.lastName.toUpperCase() };
  }
}

export class GetPaymentRefRequest extends OperatorAPIRequest {
  constructor(
    readonly bookingCode: string,
    readonly periodNo: number | string,
    readonly locale: string,
  ) {
    super('PAYMENT_REF', HTTPMethod.POST);
  }
  override makeBody() {
    return { booking_code: this.bookingCode, period: this.periodNo };
  }
  /**
   * The locale travels as a header here and is not part of the body.
   */
  makeHeader() {
    return { Lang: this.locale };
  }
}

export interface OfflineBooking extends RetrieveData {
  readonly language: string;
  readonly platform: string;
}

export class TourSetBookingOfflineAPIRequest extends OperatorAPIRequest {
  constructor(readonly body: OfflineBooking) {
    super('BOOKING_MYBOOKING', HTTPMethod.POST);
  }
  override makeBody() {
    // Fields are picked one by one, so that whatever else the object carries at run time stays out
    // of the body.
    const { bookingId, lastName, language, platform } = this.body;
    return { booking_code: bookingId, last_name: lastName, language, booking_type: 'Wendora App', platform };
  }
}
