/*
 * Holds the short form of an activity for cards and favourites. The constructor reads service
 * records, stored favourites and the object that `fromDetail` puts together. It therefore has to
 * understand its own field names, and renaming one would lose its value in favourites stored
 * before. Images, policy and prices are rebuilt as class instances, so plain stored records regain
 * their methods.
 */
import { Fields } from '@/core/network/Fields';
import type { ActivityDetail } from './ActivityDetail';
import { ActivityImage } from './ActivityImage';
import { Amounts } from './Amounts';
import { CancellationPolicy } from './CancellationPolicy';

/** An activity as its card shows it. Favourites are stored in this form, so its fields keep the service's names. */
export class ModelActivitiesList {
  readonly activityId: string;
  readonly activityName: string;
  readonly activityType: string;
  readonly country: string;
  readonly destination: string;
  /**
   * Undefined when not given, since 0 is a real coordinate.
   */
  readonly latitude?: number;
  readonly longitude?: number;
  /** Label keys. */
  readonly categories: readonly string[];
  readonly duration: number;
  readonly image: readonly ActivityImage[];
  readonly cancellationPolicy: CancellationPolicy;
  readonly isOpenDated: boolean;
  readonly isInstantConfirmation: boolean;
  readonly isBestSeller: boolean;
  readonly currency: string;
  readonly amountFrom: Amounts;
  readonly when: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.activityId = fields.text('activityId');
    this.activityName = fields.text('activityName');
    this.activityType = fields.text('activityType');
    this.country = fields.text('country');
    this.destination = fields.text('destination');
    this.latitude = fields.optionalNumber('latitude');
    this.longitude = fields.optionalNumber('longitude');
    this.categories = fields.texts('categories');
    this.duration = fields.number('duration');
    this.image = fields.list('image').map((image) => new ActivityImage(image));
    this.cancellationPolicy = new CancellationPolicy(fields.value('cancellationPolicy'));
    this.isOpenDated = fields.flag('isOpenDated');
    this.isInstantConfirmation = fields.flag('isInstantConfirmation');
    this.isBestSeller = fields.flag('isBestSeller');
    this.currency = fields.text('currency', 'THB');
    this.amountFrom = new Amounts(fields.value('amountFrom'));
    this.when = fields.text('when');
  }

  /** The card of an activity that was opened without one. */
  static fromDetail(detail: ActivityDetail, when: string): ModelActivitiesList {
    const { activityId, activityName, activityType, country, destination, currency, images, packages } = detail;
    // The first entry of the first package, as listed and not compared by price; undefined when
    // there is no package or no entry.
    const amountFrom = packages[0]?.amountsFrom[0];
    // The keys must be those that the constructor reads, so `images` goes in as `image`. Images
    // and prices are read a second time, which works because their fields bear the same names as
    // in the reply.
    return new ModelActivitiesList({
      activityId,
      activityName,
      activityType,
      country,
      destination,
      currency,
      image: images,
      amountFrom,
      when,
    });
  }
}
