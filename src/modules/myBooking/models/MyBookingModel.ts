/*
 * Turns the untyped items of the booking list into one model class per product. `createModel`
 * wraps an item in `Fields`, picks the class by `product_type.key` and constructs it; `BaseModel`
 * reads what the products share and each subclass adds its own details. The fields are read once,
 * in the constructors, and are readonly afterwards. Dates that cannot be parsed stay as text, so
 * that sorting and cards still have something to work with.
 */
import { capitalized } from '@/core/locale/capitalized';
import { createSafeDate } from '@/core/locale/createSafeDate';
import { OffsetDate } from '@/core/locale/OffsetDate';
import { readPlaceDate } from '@/core/locale/readPlaceDate';
import { readPlaceDay } from '@/core/locale/readPlaceDay';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { enumMember } from '@/core/network/enumMember';
import { Fields } from '@/core/network/Fields';
import type { ProductType } from './productItems';

/** A valid date, a text that names none, or nothing. */
export type ListedDate = Date | string | undefined;

const dateAt = (fields: Fields, path: string): ListedDate => createSafeDate(fields.optionalText(path));
/**
 * Reads a start or end as the place's own time. Flight and Car_Rental go through `readPlaceDate`,
 * the other products through `readPlaceDay`. If no date results, the text itself is returned, or
 * nothing when there is none.
 */
function placeDateAt(fields: Fields, path: string): ListedDate {
  const text = fields.text(path);
  // Taken from the item and not from the model's `type`: that field is set only after `super()`
  // returns, and the base constructor calls this function before then.
  const product = fields.text('product_type.key');
  const date = product === 'Flight' || product === 'Car_Rental' ? readPlaceDate(text) : readPlaceDay(text);
  // An airport's own clock can stand at "+00:00", as London's does in winter.
  const isAirport = product === 'Flight' && text.endsWith('+00:00');
  // Only a flight whose text ends in `+00:00` is wrapped in `OffsetDate`; a car rental with the
  // same ending keeps the plain date.
  return date && isAirport ? OffsetDate.from(text, date) : (date ?? fields.optionalText(path));
}
/**
 * The location can be one text or a list of parts: `['Old Town', 'Harbour']` becomes "Old Town,
 * Harbour".
 */
const locationOf = (fields: Fields) =>
  fields.optionalText('detail.location') ?? fields.list('detail.location').join(', ');

/** What the list tells of a booking of any product. */
export abstract class BaseModel {
  /**
   * Each subclass sets this to its own literal, so a check such as `model.type === 'Tour'` narrows
   * `MyBookingModel` to the class with that product's fields.
   */
  abstract readonly type: ProductType;
  readonly bookingId: string;
  /**
   * A plain string, because the service may send a status outside `BookingStatusEnum`. It is
   * capitalized on reading, since other code compares it with members such as `Pending`.
   */
  readonly status: string;
  /** The end of the time to pay. */
  readonly expiredDate: ListedDate;
  readonly updatedAt: ListedDate;
  /** These two on the clock of the place. */
  readonly dateStartDate: ListedDate;
  readonly dateEndDate: ListedDate;
  readonly deeplink: string;

  constructor(fields: Fields) {
    this.bookingId = fields.text('booking_id');
    this.status = capitalized(fields.text('booking_status'));
    this.expiredDate = dateAt(fields, 'booking_expiration');
    this.updatedAt = dateAt(fields, 'updatedAt');
    this.dateStartDate = placeDateAt(fields, 'time.start');
    this.dateEndDate = placeDateAt(fields, 'time.end');
    this.deeplink = fields.text('deeplink_url');
  }

  /** Two products can give the same number. */
  get key(): string {
    // A hotel and a tour that both have number 42 get `Hotel/42` and `Tour/42`.
    return `${this.type}/${this.bookingId}`;
  }

  /** Opens the booking in its product. */
  go(): void {
    // The result is dropped, so a caller cannot learn from `go` whether the booking opened.
    void DeeplinkManager.parse(this.deeplink);
  }
}

export interface ListedAirport {
  readonly code: string;
  readonly fullName: string;
}

const airportOf = (fields: Fields): ListedAirport => ({
  code: fields.text('airportCode'),
  fullName: fields.text('airportFullName'),
});

export class MyBookingFlight extends BaseModel {
  readonly type = 'Flight';
  readonly ticketIssued: boolean;
  readonly origin: ListedAirport;
  readonly destination: ListedAirport;

  constructor(fields: Fields) {
    super(fields);
    this.ticketIssued = fields.flag('ticketIssued');
    this.origin = airportOf(fields.record('detail.origin'));
    this.destination = airportOf(fields.record('detail.destination'));
  }
}

export class HotelBooking extends BaseModel {
  readonly type = 'Hotel';
  readonly hotelName: string;
  readonly location: string;

  constructor(fields: Fields) {
    super(fields);
    this.hotelName = fields.text('detail.hotelName');
    this.location = locationOf(fields);
  }
}

export class CarRentalBooking extends BaseModel {
  readonly type = 'Car_Rental';
  readonly vehicleModel: string;
  readonly location: string;

  constructor(fields: Fields) {
    super(fields);
    this.vehicleModel = fields.text('detail.modelName');
    this.location = locationOf(fields);
  }
}

export class TourBooking extends BaseModel {
  readonly type = 'Tour';
  readonly tourName: string;
  readonly location: string;
  /** The operator has confirmed the seats. */
  readonly alreadyResponse: boolean;

  constructor(fields: Fields) {
    super(fields);
    this.tourName = fields.text('detail.tourName');
    this.location = locationOf(fields);
    this.alreadyResponse = fields.flag('detail.alreadyResponse');
  }
}

export class ActivitiesBooking extends BaseModel {
  readonly type = 'Activities';
  readonly packageName: string;
  readonly location: string;

  constructor(fields: Fields) {
    super(fields);
    // `||` and not `??`, so that an empty package name also gives way to the activity name.
    this.packageName = fields.text('detail.packageName') || fields.text('detail.activityName');
    this.location = locationOf(fields);
  }
}

export type MyBookingModel = MyBookingFlight | HotelBooking | CarRentalBooking | TourBooking | ActivitiesBooking;

/**
 * The compiler demands an entry for each product but accepts any of the classes in it. The key and
 * the class's own `type` must be kept equal by hand.
 */
const MODELS: Record<ProductType, new (fields: Fields) => MyBookingModel> = {
  Flight: MyBookingFlight,
  Hotel: HotelBooking,
  Car_Rental: CarRentalBooking,
  Tour: TourBooking,
  Activities: ActivitiesBooking,
};

/** Nothing for an item of a product that the app does not know. */
export function createModel(item: unknown): MyBookingModel | undefined {
  const fields = new Fields(item);
  // An unknown product key gives no class, and the `&&` below then returns `undefined` without
  // constructing anything.
  const Model = enumMember(MODELS, fields.text('product_type.key'));
  return Model && new Model(fields);
}
