/*
 * Turns the operator's reply about a booking into typed, read-only fields. The constructor reads
 * the plain values itself, leaves the people to `readParty` and runs `readItems` twice over the
 * same price lines, once for the discounted prices and once for the base prices. Everything is
 * read at construction, so a later state of the booking needs a new record.
 */
import { Fields } from '@/core/network/Fields';
import { fullName } from '@/modules/checkout/models/fullName';
import { InstallmentPlan } from '../retrieve/InstallmentPlan';
import type { CartItems, Counted } from './cartLines';
import { phoneText, travelerName } from './personTexts';
import { type Showcase, showcaseDay } from './Showcase';

/** Who booked, who travels, and what they asked for. */
export interface BookingParty {
  readonly contractFullName: string;
  readonly contractEmail: string;
  readonly contractPhoneNumbers: string;
  readonly contractLine: string;
  readonly travelers: readonly { readonly name: string }[];
  readonly specialReq: string;
  /** Only where one was asked for. */
  readonly taxInvoice?: { readonly numbers: string; readonly name: string; readonly address: string };
}

/**
 * Draws on three separate parts of the reply: the contact from `booking_data`, the travellers from
 * `pax_data.pax` and the invoice from `taxInvoice`. The special request comes from the contact's
 * remark.
 */
function readParty(fields: Fields): BookingParty {
  const contact = fields.record('booking_data');
  const tax = fields.record('taxInvoice');
  // The travellers keep the order in which the operator lists them.
  const travelers = fields.list('pax_data.pax').map((entry) => {
    const pax = new Fields(entry);
    return {
      name: travelerName(pax.text('title'), pax.text('firstName'), pax.text('middlename'), pax.text('lastName')),
    };
  });
  return {
    contractFullName: fullName(contact.text('contact_fName'), contact.text('contact_lName')),
    contractEmail: contact.text('contact_email'),
    contractPhoneNumbers: phoneText(contact.text('contact_country_code'), contact.text('contact_phone')),
    contractLine: contact.text('contact_lineID'),
    travelers,
    specialReq: contact.text('contact_remark'),
    taxInvoice: tax.flag('taxInvoiceNeeded')
      ? { numbers: tax.text('number'), name: tax.text('recipientName'), address: tax.text('address') }
      : undefined,
  };
}

/**
 * `price` and `total` are the names of the fields to read, not amounts. Lines without travellers
 * are left out. The total is taken as sent, not multiplied from price and quantity. The map is
 * keyed by the line's type, so a second line of the same type would replace the first.
 */
const readItems = (fields: Fields, price: string, total: string): CartItems<Counted> =>
  new Map(
    fields
      .records('marking_prices')
      .filter((line) => line.number('pax_amount') > 0)
      .map((line) => [
        line.text('type'),
        { price: line.number(price), quantity: line.number('pax_amount'), total: line.number(total) },
      ]),
  );

/** A booking as the operator holds it. The answer to a reservation has no state and no instalments yet. */
export class TourBookingRecord {
  readonly bookingCode: string;
  /** The state in capitals. */
  readonly state: string;
  /** The price after all discounts. */
  readonly total: number;
  /** Opens this booking. */
  readonly deeplinkUrl: string;
  readonly tourId: string;
  readonly days: number;
  readonly nights: number;
  /** Its lines are priced after the tour's own discount. */
  readonly showcase: Showcase;
  /** The same lines before it. */
  readonly listItems: CartItems<Counted>;
  readonly party: BookingParty;
  readonly installment: InstallmentPlan;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    const tour = fields.record('programtour_data');
    this.bookingCode = fields.text('booking_code');
    // Trimmed and capitalised so that comparisons need one spelling: " confirmed " becomes
    // "CONFIRMED".
    this.state = fields.text('booking_status').trim().toUpperCase();
    // `??` and not `||`: a final price of 0 is a real price and must stand, while a missing one
    // falls back to `prices_total`.
    this.total = fields.optionalNumber('final_price_total') ?? fields.number('prices_total');
    this.deeplinkUrl = fields.text('deeplinkUrl');
    this.tourId = tour.text('tour_id');
    this.days = tour.number('duration_day');
    this.nights = tour.number('duration_night');
    this.showcase = {
      title: tour.text('tour_name_th'),
      thumbnail: tour.text('coverImage'),
      tourCode: tour.text('original_code'),
      periodStart: showcaseDay(tour.text('departure')),
      periodEnd: showcaseDay(tour.text('arrived')),
      cartItems: readItems(fields, 'final_price', 'SumFinalPrice'),
    };
    // The filter looks at the number of travellers and not at the price, so both maps hold the
    // same keys, and a line can be compared before and after the discount.
    this.listItems = readItems(fields, 'base_price', 'SumBasePrice');
    this.party = readParty(fields);
    this.installment = new InstallmentPlan(fields.value('payment'));
  }
}
