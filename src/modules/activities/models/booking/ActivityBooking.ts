/*
 * Turns the service's untyped reply about a booking into a read-only object. `Fields` wraps the
 * reply, and small readers take each visitor, package and person out of it. The constructor
 * flattens the packages of the booking sources into one list, then derives the price breakdown
 * from that list and the reply's own discount fields. Callers that can't be sure of a booking go
 * through `from`, which gives undefined instead of a blank object.
 */
import { Fields } from '@/core/network/Fields';
import { fullName } from '@/modules/checkout/models/fullName';
import { ActivityImage } from '../ActivityImage';
import { CancellationPolicy } from '../CancellationPolicy';
import { PaxAmount } from '../PaxAmount';
import { type ShownItem, thumbnailOf } from './BookedItem';
import type { PriceBreakdown } from './PriceBreakdown';
import { titledName } from './SavedPerson';

/**
 * Joins the three name parts, then sets the title before them with exactly one dot. Of the phones
 * just the first is kept, and an empty list gives ''.
 */
const readPerson = (fields: Fields) => ({
  fullName: titledName(fields.text('title'), fullName(...['name', 'middlename', 'surname'].map((n) => fields.text(n)))),
  numbers: fields.texts('phones')[0] ?? '',
  email: fields.text('email'),
});

/**
 * Reads `paxAmount` both whole, as a price row, and by dotted path for the two amounts that
 * `readPrices` adds up.
 */
const readVisitor = (fields: Fields) => ({
  ...readPerson(fields),
  row: new PaxAmount(fields.value('paxAmount')),
  sellingPrice: fields.number('paxAmount.sellingPrice'),
  discounted: fields.number('paxAmount.discounted'),
});

export interface BookedPackage extends ShownItem {
  /** The organiser's number of the voucher. */
  readonly bookingSourceReference: string;
  /**
   * The type follows the reader, so a field added to `readVisitor` shows up here by itself.
   */
  readonly visitors: readonly ReturnType<typeof readVisitor>[];
}

const readPackage = (fields: Fields): BookedPackage => ({
  activityId: fields.text('activityId'),
  packageId: fields.text('packageId'),
  activityName: fields.text('activityName'),
  packageName: fields.text('packageName'),
  thumbnail: thumbnailOf(fields.list('images').map((image) => new ActivityImage(image))),
  serviceDate: fields.text('serviceDate'),
  showTime: fields.text('showTime'),
  cancellationType: new CancellationPolicy(fields.value('cancellationPolicies')).lastingType,
  bookingSourceReference: fields.text('bookingSourceReference'),
  visitors: fields.records('paxes').map(readVisitor),
});

const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** A booking as the service holds it. */
export class ActivityBooking {
  readonly bookingId: string;
  readonly bookingStatus: string;
  readonly paymentStatus: string;
  readonly paymentExpired: string;
  readonly paymentReference: string;
  readonly startDate: string;
  readonly endDate: string;
  readonly pdfFileUrl: string;
  readonly bookingHolder: ReturnType<typeof readPerson>;
  /** The packages of all its sources. */
  readonly packages: readonly BookedPackage[];
  readonly prices: PriceBreakdown;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.bookingId = fields.text('bookingId');
    this.bookingStatus = fields.text('bookingStatus');
    this.paymentStatus = fields.text('paymentStatus');
    this.paymentExpired = fields.text('paymentExpired');
    this.paymentReference = fields.text('paymentReference');
    this.startDate = fields.text('startDate');
    this.endDate = fields.text('endDate');
    this.pdfFileUrl = fields.text('pdfFileUrl');
    this.bookingHolder = readPerson(fields.record('bookingHolder'));
    this.packages = fields
      .records('reservationBookingSources')
      .flatMap((source) => source.records('reservationBookingSourceActivityPackages'))
      .map(readPackage);
    // Has to come after `packages` is set, because the rows and sums are built from it.
    this.prices = readPrices(fields, this.packages);
  }

  /** None for a reply that names no booking. */
  static from(reply: unknown): ActivityBooking | undefined {
    // The constructor accepts any reply, so an empty `bookingId` is the sign that there was no
    // booking in it.
    const booking = new ActivityBooking(reply);
    return booking.bookingId ? booking : undefined;
  }
}

/**
 * For one package with two visitors, each with a `sellingDashPrice` of 120, a selling price of 100
 * and 20 discounted, the row amounts to 240 and `WNDdiscount` to 40. With a coupon of 30 and no
 * points, the sum handed over beside `finalPrice` is 200 - 30 - 0 = 170.
 */
function readPrices(fields: Fields, packages: readonly BookedPackage[]): PriceBreakdown {
  const rows = packages.map(({ packageName, activityName, visitors }) => ({
    title: packageName || activityName,
    count: visitors.length,
    amount: sum(visitors.map(({ row, sellingPrice }) => row.sellingDashPrice || sellingPrice)),
  }));
  const visitors = packages.flatMap((each) => each.visitors);
  // A discount of 0 leaves its part of the breakdown undefined, so no empty line has to be shown
  // for it.
  const [coupon, points] = [fields.number('couponDiscounted'), fields.number('kudoraDiscounted')];
  const codes = fields.records('coupons').map((each) => each.text('couponCode'));
  return {
    rows,
    totalBase: sum(rows.map(({ amount }) => amount)),
    WNDdiscount: sum(visitors.map(({ discounted }) => discounted)),
    kudora: points > 0 ? { pointToUse: fields.number('kudoraPointUsed'), discount: points } : undefined,
    coupon: coupon > 0 ? { codes, discount: coupon } : undefined,
    total: fields.number('finalPrice', sum(visitors.map(({ sellingPrice }) => sellingPrice)) - coupon - points),
  };
}
