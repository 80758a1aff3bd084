/*
 * Describes the calls of a booking, from reserving rooms to looking a booking up again. Each class
 * holds an address and its arguments, and `makeBody` shapes the body when it is called, so
 * language, token and device details are those of that moment. The lookups by order number share
 * one body in `BookingLookup`. Nothing is sent or checked here; `HotelAPIManager` does both.
 */
import { DeviceManager } from '@/core/device/DeviceManager';
import { CMSAPIRequest } from '@/core/network/CMSAPIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { session } from '@/core/session';
import type { PaymentRecord } from '../models/booking/paymentRecord';
import type { ContactRecord, DiscountRecords, MyBookingRecord } from '../models/booking/saveRecords';
import type { BookingRecord } from '../models/rooms/bookingRecord';
import { BearerHotelAPIRequest, criteriaBody, HotelAPIRequest, languageCode } from './HotelAPIRequest';

/**
 * Stands on `CMSAPIRequest` rather than `HotelAPIRequest`, so it does not inherit POST from there
 * and names it itself.
 */
export class PreBooking extends CMSAPIRequest {
  readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.hotelBooking}/savePreBooking`;

  constructor(
    private readonly booking: readonly BookingRecord[],
    private readonly searchId: string,
  ) {
    super();
  }

  override makeBody() {
    // A platform called `ios` gives `MOBILE_IOS`: the whole tag is put in capitals, the platform's
    // name too.
    const tag = `MOBILE_${DeviceManager.getPlatform()}`.toUpperCase();
    return { reservation: { searchId: this.searchId, tag, transactionChannel: 'Wendora' }, booking: this.booking };
  }
}

export class GetPrebooking extends HotelAPIRequest {
  readonly url = `${ServiceURLs.hotelBooking}/getPrebooking`;

  constructor(private readonly reservationId: string | undefined) {
    super();
  }

  override makeBody() {
    // The language sits beside the id here, not inside a `criteria` record, so `criteriaBody` does
    // not fit.
    return { reservationId: this.reservationId, languageCode: languageCode() };
  }
}

export class GetCalculatorPrice extends HotelAPIRequest {
  readonly url = `${ServiceURLs.hotelBooking}/GetCalculatorPrice`;

  constructor(
    private readonly bookingMasterId: string,
    private readonly discount: number,
  ) {
    super();
  }

  override makeBody() {
    // The discount goes out as text: 150 becomes "150".
    return { bookingMasterId: this.bookingMasterId, discount: String(this.discount) };
  }
}

export class SaveContactInfo extends HotelAPIRequest {
  readonly url = `${ServiceURLs.hotelBooking}/saveContactAndCreatePayment`;

  constructor(
    private readonly contact: ContactRecord,
    private readonly myBooking: MyBookingRecord,
    private readonly discount: DiscountRecords,
  ) {
    super();
  }

  override makeBody() {
    // The spread comes first, so the fields after it win over those of the same name in
    // `myBooking`. Without a session token an empty text is sent.
    const data = {
      ...this.myBooking,
      productType: 'Hotel',
      token: session.token ?? '',
      deviceRef: DeviceManager.deviceRef,
      deviceId: DeviceManager.getDeviceId(),
      locale: session.locale.toUpperCase(),
    };
    // `myBooking` is wrapped in `data` and put inside the contact, while the discounts stay beside
    // `contactInfo`.
    return { contactInfo: { ...this.contact, myBooking: { data } }, discount: this.discount };
  }
}

export class CreatePayment extends HotelAPIRequest {
  readonly url = `${ServiceURLs.hotelBooking}/createPayment`;

  constructor(private readonly payment: PaymentRecord) {
    super();
  }

  override makeBody() {
    return { payment: this.payment };
  }
}

/** A booking is found by its number and the last name of its contact, and is always told in English. */
abstract class BookingLookup extends HotelAPIRequest {
  constructor(
    private readonly orderIdRef: string,
    private readonly contactLastName: string,
  ) {
    super();
  }

  override makeBody() {
    return { orderIdRef: this.orderIdRef, contactLastName: this.contactLastName, languageCode: 'EN' };
  }
}

export class GetBookingDetail extends BookingLookup {
  readonly url = `${ServiceURLs.hotelBooking}/getBookingDetail`;
}

export class GetBookingStatus extends BookingLookup {
  readonly url = `${ServiceURLs.hotelBooking}/getStatusBooking`;
}

export class GetHotelInfo extends BearerHotelAPIRequest {
  readonly url = `${ServiceURLs.hotel}/mobile/searching/getHotelInfo`;

  constructor(private readonly orderIdRef: string | undefined) {
    super();
  }

  override makeBody() {
    // Takes the app's language, unlike the lookups above, which fix English.
    return criteriaBody({ orderIdRef: this.orderIdRef });
  }
}
