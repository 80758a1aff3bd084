/*
 * Turns the service's reply for one booking into typed, read-only values: dates, places, people
 * and the parts of the price. The constructor does the work in one pass and its order matters,
 * since later fields build on earlier ones: `carData` formats `start` and `end`, and `pricedCar`
 * takes from `carData` and `product`. `carStanding` then judges the status from the result, and
 * `isBookedAs` compares it with a reservation.
 */
import { DateManager } from '@/core/locale/DateManager';
import { readPlaceDate } from '@/core/locale/readPlaceDate';
import { readValidDate } from '@/core/locale/readValidDate';
import { Fields } from '@/core/network/Fields';
import type { CarPerson } from '../booking/CarPerson';
import { type CarData, type CarTerms, readLatLon, readTerms } from '../CarData';
import { CarFacility } from '../CarFacility';
import type { PricedCar, PriceLine } from '../PricedCar';
import { readAmount } from '../readAmount';

/**
 * Brings the service's names into the shape that the forms use: `lastName` becomes `familyName`,
 * and the calling code "+66" becomes "66".
 */
const readPerson = (person: Fields): CarPerson => ({
  email: person.text('email'),
  firstName: person.text('firstName'),
  familyName: person.text('lastName'),
  mobileNumber: {
    value: person.text('phone.value'),
    phoneCode: { code: person.text('phone.phoneCode').replace('+', '') },
  },
});

function readLine(entry: unknown): PriceLine {
  const line = new Fields(entry);
  // A line without a quantity counts as one unit, so that `lineTotal` still yields its amount.
  return {
    key: line.text('key'),
    title: line.text('title'),
    quantity: line.number('quantity', 1),
    amount: readAmount(line, 'amount'),
    currencyCode: line.text('currencyCode'),
  };
}

/** A booking as the service holds it. */
export class CarBookingRecord {
  /** What it is retrieved and paid by. */
  readonly bookingNo: string;
  /** What it is cancelled by. */
  readonly requestKey: string;
  /** The start and the end on the clock of the place. */
  readonly start?: Date;
  readonly end?: Date;
  /** The deadline of a booking that is to be paid in the app. */
  readonly bookingExpiredDate?: Date;
  readonly canceled: boolean;
  readonly isCancelEnabled: boolean;
  readonly carData: CarData;
  readonly facilities: readonly CarFacility[];
  readonly terms: CarTerms;
  readonly contact: CarPerson;
  readonly diver: CarPerson;
  readonly pricedCar: PricedCar;
  /** The car's own line of the bill; `quantity` is its days. */
  readonly product?: PriceLine;
  /** `price` holds the fee; `priceNormal` is the price before all savings. */
  readonly payment: { readonly price: number; readonly priceNormal: number; readonly amountFee: number };
  /**
   * `type` and `status` together tell whether the booking is still unpaid; `type` is also compared
   * with a reservation's `paymentKey`.
   */
  readonly paymentChannel: { readonly type: string; readonly status: string; readonly paymentRef: string };

  constructor(reply: unknown, locale: string) {
    const fields = new Fields(reply);
    const company = fields.record('company');
    const price = readAmount(fields, 'amount');
    this.bookingNo = fields.text('bookingId');
    this.requestKey = fields.text('requestKey');
    this.start = readPlaceDate(fields.text('pickupDateIso'));
    this.end = readPlaceDate(fields.text('dropoffDateIso'));
    this.bookingExpiredDate = readValidDate(fields.text('bookingExpiredDate'));
    // This one status text marks a cancellation; `carStanding` puts it before payment and dates.
    this.canceled = fields.text('bookingStatus') === 'PNR_Cancel';
    this.isCancelEnabled = fields.flag('isCancelEnabled');
    // These are texts ready to show. Its `bookingId` comes from `pnrId` and is not the `bookingNo`
    // above. A date that cannot be read, such as "soon", leaves an empty text.
    this.carData = {
      bookingId: fields.text('pnrId'),
      model: fields.text('car.model'),
      modelCategory: fields.text('car.cateogry'),
      modelPictureUrl: fields.text('car.modelPictureUrl'),
      companyLogoUrl: company.text('companyLogoUrl'),
      addressPickup: company.text('counterPickup.address'),
      addressDropOff: company.text('counterDropoff.address'),
      subAdressPickup: fields.text('pickupLocationTitle'),
      subAdressDropOff: fields.text('dropoffLocationTitle'),
      start: DateManager.fullDateWithTimeFormat(this.start, locale),
      end: DateManager.fullDateWithTimeFormat(this.end, locale),
      pickUpLatLon: readLatLon(company.record('counterPickup')),
      dropOffLatLon: readLatLon(company.record('counterDropoff')),
      voucher: fields.text('eVoucherUrl'),
    };
    this.facilities = fields.list('car.facilities').map((entry) => new CarFacility(entry));
    this.terms = readTerms(company, 'termsAndConditionList');
    this.contact = readPerson(fields.record('contactDetail'));
    this.diver = readPerson(fields.record('driverDetail'));
    // The first product alone is taken as the car; with an empty list this is undefined and the
    // car's price below becomes 0.
    this.product = fields.list('paymentInfo.products').map(readLine)[0];
    this.pricedCar = {
      companyName: company.text('companyName'),
      model: this.carData.model,
      days: fields.number('rentalAmountDay'),
      price: this.product?.amount ?? 0,
      currency: fields.text('currency'),
      addOns: fields.list('paymentInfo.addOns').map(readLine),
      discounts: fields.list('paymentInfo.discount').map(readLine),
      total: readAmount(fields, 'amountWithoutFee'),
    };
    // Adds the savings back to what is charged: an amount of "1,500.50" with "1,000" saved gives a
    // `priceNormal` of 2500.5.
    this.payment = {
      price,
      priceNormal: price + readAmount(fields, 'sellingPriceSaved'),
      amountFee: readAmount(fields, 'amountFee'),
    };
    this.paymentChannel = {
      type: fields.text('payment.type'),
      status: fields.text('payment.status'),
      paymentRef: fields.text('payment.paymentRef'),
    };
  }
}
