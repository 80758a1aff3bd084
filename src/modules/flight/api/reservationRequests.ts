/*
 * Builds the calls that read a reservation, save its contact and its passengers, turn it into a
 * booking, and find a booking again. Each class keeps what its constructor was given and shapes
 * the body or query when `makeBody` or `makeQuery` is called; the token header comes from the base
 * class. Reading and saving share one address builder, while booking names the reservation in its
 * body.
 */
import type { Id } from '@/core/network/Fields';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import { FlightAPIRequest } from './FlightAPIRequest';
import { serviceId } from './serviceId';

/**
 * Encoding keeps the id within one part of the path: "a/b" becomes "a%2Fb" and cannot lead to
 * another address.
 */
const reservationUrl = (id: string) => `${ServiceURLs.flight.apiStandard}/reservation/${encodeURIComponent(id)}`;

/** `data` is a `Reservation`; `data_mapping` beside it is for the airline and airport managers. */
export class GetReservationAPIRequest extends FlightAPIRequest {
  readonly url: string;
  constructor(id: string) {
    super();
    this.url = reservationUrl(id);
  }
}

/** Turns a reservation into a booking: `data` is a `FlightBooking`. A refusal may carry a `fallbackUrl`. */
export class FlightReservationAPIRequest extends FlightAPIRequest {
  override readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.flight.apiStandard}/reservation`;
  constructor(
    private readonly reservationId: string,
    private readonly couponCode: string | readonly string[] = '',
    private readonly kudoraId: Id | null = null,
    private readonly taxInvoiceKey = '',
  ) {
    super();
  }
  override makeBody() {
    const { reservationId, couponCode, kudoraId, taxInvoiceKey } = this;
    // All four keys are sent each time: what the caller left out goes as an empty text or null.
    // The ids go as given, without `serviceId`.
    return { reservationId, couponCode, kudoraId, taxInvoiceKey };
  }
}

interface ContactInfoUpdate {
  readonly firstname: string;
  readonly lastname: string;
  readonly middlename?: string;
  /**
   * Not optional, though it may be undefined: the caller has to say outright that there is no id,
   * and the body then carries null.
   */
  readonly passengerTitleId: string | undefined;
  readonly phoneCountryCodeId: string | undefined;
  readonly phoneNumber: string;
  readonly email: string;
}

/** Saves whom to contact. The reply says nothing. */
export class UpdateContactInfoAPIRequest extends FlightAPIRequest {
  override readonly method = HTTPMethod.POST;
  readonly url: string;
  constructor(
    reservationId: string,
    private readonly contact: ContactInfoUpdate,
  ) {
    super();
    this.url = `${reservationUrl(reservationId)}/contactInfo`;
  }
  override makeBody() {
    const { firstname, lastname, middlename, passengerTitleId, phoneCountryCodeId, phoneNumber, email } = this.contact;
    // Names and email lose the spaces around them, the phone number goes as given. A missing
    // middle name stays undefined, a key that JSON drops, whereas a missing id becomes null and is
    // sent.
    return {
      firstname: firstname.trim(),
      lastname: lastname.trim(),
      middlename: middlename?.trim(),
      passengerTitleId: serviceId(passengerTitleId),
      phoneCountryCodeId: serviceId(phoneCountryCodeId),
      phoneNumber,
      email: email.trim(),
    };
  }
}

/**
 * One passenger's details as the form side holds them: ids are still texts, and texts may have
 * spaces around them. `makeBody` does the converting, so callers should not do it beforehand.
 */
export interface PassengerUpdate {
  /** The id of a title. */
  readonly title: string | undefined;
  readonly firstName: string;
  readonly lastName: string;
  readonly middleName?: string;
  /** "1990-05-12", like every date here; empty when there is none. */
  readonly birthDate: string;
  readonly identificationNumber: string;
  readonly nationalityId: string | undefined;
  readonly passport: {
    readonly number: string;
    readonly expiryDate: string;
    readonly issuingCountryId: string | undefined;
  };
  readonly mileage: string;
  readonly mileageProgramId: string | undefined;
}

/** Saves one passenger of a reservation. The reply says nothing. */
export class UpdatePassengerAPIRequest extends FlightAPIRequest {
  override readonly method = HTTPMethod.POST;
  readonly url: string;
  constructor(
    reservationId: string,
    passengerUuid: string,
    private readonly passenger: PassengerUpdate,
  ) {
    super();
    // The two ids are encoded apart, so the slash between them remains the only one that
    // separates.
    this.url = `${reservationUrl(reservationId)}/passenger/${encodeURIComponent(passengerUuid)}`;
  }
  override makeBody() {
    const { title, firstName, lastName, middleName, passport, nationalityId, mileageProgramId } = this.passenger;
    const { birthDate, identificationNumber, mileage } = this.passenger;
    // The service gets everything under one `passengerProfile` key. `serviceId` turns "12" into
    // 12, leaves an id with letters as text and makes null of a missing or empty one. Dates pass
    // unchanged, so they must already have the form described above; a passport number of spaces
    // alone becomes an empty text.
    return {
      passengerProfile: {
        title: serviceId(title),
        firstName: firstName.trim(),
        lastName: lastName.trim(),
        middleName: middleName?.trim(),
        birthDate,
        identificationNumber: identificationNumber.trim(),
        nationalityId: serviceId(nationalityId),
        passport: {
          number: passport.number.trim(),
          expiryDate: passport.expiryDate,
          issuingCountryId: serviceId(passport.issuingCountryId),
        },
        mileage: mileage.trim(),
        mileageProgramId: serviceId(mileageProgramId),
      },
    };
  }
}

/** Finds a booking by its number and a passenger's surname, or by its id. Like `GetReservationAPIRequest` otherwise. */
export class FlightRetrieveBookingAPIRequest extends FlightAPIRequest {
  readonly url = `${ServiceURLs.flight.apiStandard}/flightBooking/retrieve`;
  /**
   * Number and surname must be passed even when the id is known. All three go into the query
   * exactly as given, neither trimmed nor turned into numbers.
   */
  constructor(
    private readonly flightBookingKey: string,
    private readonly passengerLastname: string,
    private readonly id?: string,
  ) {
    super();
  }
  override makeQuery() {
    return { flightBookingKey: this.flightBookingKey, passengerLastname: this.passengerLastname, id: this.id };
  }
}
