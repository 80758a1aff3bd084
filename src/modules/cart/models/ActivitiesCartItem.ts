/*
 * Reads one raw cart entry into the shape that the booking steps take. `Fields` picks typed values
 * out of the untyped context, and the constructor builds `booked` from them once. The price
 * methods then answer from its totals, so the list and the booking work with the same amounts.
 */
import { Fields } from '@/core/network/Fields';
import { ActivityImage } from '@/modules/activities/models/ActivityImage';
import { readExtraDatas } from '@/modules/activities/models/ActivityPackage';
import { type BookedItem, thumbnailOf } from '@/modules/activities/models/booking/BookedItem';
import { nationalitiesOf } from '@/modules/activities/models/booking/visitorItems';
import { readTargetMarkets } from '@/modules/activities/models/OperationDate';
import { PaxAmount } from '@/modules/activities/models/PaxAmount';
import { CartItem } from './CartItem';
import { PRODUCTS } from './PRODUCTS';

/**
 * Reads one visitor. `paxAmount` is used twice: as a raw value for the price row, and as a record
 * for the target markets from which, with the row's required target if it has one, the
 * nationalities are found.
 */
function readVisitor(pax: Fields) {
  const row = new PaxAmount(pax.value('paxAmount'));
  const nationable = nationalitiesOf(readTargetMarkets(pax.record('paxAmount')), row.requiredTarget?.code);
  return { row, nationable, nationality: pax.text('nationality') };
}

export class ActivitiesCartItem extends CartItem {
  /** The entry's id on the service. */
  readonly itemId: string;
  /** The date as the service wrote it. */
  readonly startDate: string;
  /** The entry as the booking steps take it. */
  readonly booked: BookedItem;

  constructor(context: unknown) {
    // Has to come first: `this.id`, which becomes the key of `booked`, is the base class's.
    super(PRODUCTS.Activities, context);
    const fields = new Fields(context);
    const [detail, totals] = [fields.record('detail'), fields.record('totalPaxAmount')];
    this.itemId = fields.text('id');
    this.startDate = detail.text('startDate');
    // The flag is the text `1`, the same that `getRefId` sends. With any other value, or none, the
    // item starts unselected.
    this.isSelected = fields.text('enabled') === '1';
    // `rateKey` starts empty because the keys come only with the checkout, whose reply `getRefId`
    // reads.
    this.booked = {
      key: this.id,
      activityId: fields.text('activityId'),
      packageId: fields.text('packageId'),
      activityName: detail.text('activityName'),
      packageName: detail.text('title'),
      thumbnail: thumbnailOf(detail.list('images').map((image) => new ActivityImage(image))),
      serviceDate: fields.text('serviceDate'),
      showTime: fields.text('showTime'),
      rateKey: '',
      cancellationType: detail.text('cancellationPolicy.freeCancellation.type'),
      duration: detail.number('duration'),
      questions: readExtraDatas(detail),
      visitors: fields.records('paxes').map(readVisitor),
      totals: {
        list: totals.number('sellingDashPrice'),
        guest: totals.number('sellingNotLoginPrice'),
        member: totals.number('sellingLoginPrice'),
      },
    };
  }

  /**
   * Looked up in the raw context at each call, while the prices come from the totals read at
   * construction.
   */
  override get cartId(): string {
    return new Fields(this.context).text('cartId');
  }
  /**
   * The price without a login, from `sellingNotLoginPrice`.
   */
  override totalPrice(): number {
    return this.booked.totals.guest;
  }
  override totalMemberPrice(): number {
    return this.booked.totals.member;
  }
  /**
   * The price before reduction: for an entry with a `sellingDashPrice` of 1500 and a
   * `sellingLoginPrice` of 1400 this gives 1500, and `totalMemberPrice` gives 1400.
   */
  override totalDashPrice(): number {
    return this.booked.totals.list;
  }
}

/**
 * Goes by class and not by shape, so a plain object with the same fields is refused. As a type
 * guard it can filter a mixed list and narrow its type.
 */
export const isActivitiesCartItem = (item: unknown): item is ActivitiesCartItem => item instanceof ActivitiesCartItem;
