/*
 * Builds the calls that take one car from choice to booking and beyond: select, reserve, look up
 * and cancel. Each class keeps what its constructor was given and shapes it into a body, path or
 * query only when asked, while the base class adds the key header. Select and reserve are POST and
 * cancel is PUT; the lookup leaves the method to the base class.
 */
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { CarOptional } from '../models/booking/CarOptional';
import type { CarPerson } from '../models/booking/CarPerson';
import type { CarReservation } from '../models/booking/CarReservation';
import { CarRentalsAPI } from './CarRentalsAPI';

export class CarSelectAPIRequest extends CarRentalsAPI {
  override readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.carRentals}/amdapi/car/select`;

  constructor(
    private readonly pickupKey: string,
    private readonly dropoffKey: string,
  ) {
    super();
  }

  override makeBody() {
    return { pickupKey: this.pickupKey, dropoffKey: this.dropoffKey };
  }
}

/**
 * Drops add-ons with quantity 0. The chosen count is spread last, so it replaces a quantity
 * already in `received`: from counts 0 and 2 a single entry is left, with quantity 2.
 */
const chosen = (optionals: readonly CarOptional[]) =>
  optionals.filter(({ quantity }) => quantity > 0).map(({ received, quantity }) => ({ ...received, quantity }));

const carContactDetail = ({ title, firstName, familyName, mobileNumber, email }: CarPerson) => ({
  title,
  firstName,
  familyName,
  phone: { phoneCode: mobileNumber.phoneCode.code, value: mobileNumber.value },
  email,
});

export class CarConfirmAPIRequest extends CarRentalsAPI {
  override readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.carRentals}/amdapi/car/reservation`;

  constructor(private readonly reservation: CarReservation) {
    super();
  }

  override makeBody() {
    // Read from the reservation at this moment, so a change made to it after construction still
    // goes out.
    const { requestKey, paymentKey, coverages, equipments, contact, driver, kudoraId, couponCode } = this.reservation;
    return {
      requestKey,
      paymentKey,
      coverages: chosen(coverages),
      equipments: chosen(equipments),
      contactDetail: carContactDetail(contact),
      driverDetail: carContactDetail(driver),
      kudoraId: kudoraId === -1 ? '' : kudoraId,
      couponCode,
    };
  }
}

export class CarRetrieveAPIRequest extends CarRentalsAPI {
  readonly url: string;

  constructor(
    bookingId: string,
    private readonly lastName?: string,
  ) {
    super();
    // Encoding keeps a slash in the id from opening a new path segment: "A/1" becomes "A%2F1".
    // Dots pass unchanged, which is why CarRetrieve refuses ids such as "..".
    this.url = `${ServiceURLs.carRentals}/amdapi/car/booking/${encodeURIComponent(bookingId)}`;
  }

  override makeQuery() {
    return { lastName: this.lastName };
  }
}

export class CarCancelAPI extends CarRentalsAPI {
  override readonly method = HTTPMethod.PUT;
  readonly url = `${ServiceURLs.carRentals}/amdapi/car/cancel`;

  constructor(private readonly requestKey: string) {
    super();
  }

  override makeBody() {
    return { requestKey: this.requestKey };
  }
}
