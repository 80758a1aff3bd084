/*
 * Turns the service's reply about one activity into a read-only model. The constructor reads the
 * plain fields itself and hands images, policy, places and packages to the classes that know them.
 * `from` is the entrance for a reply that may hold no activity. When days of a package arrive,
 * `withOperationDates` answers with a copy, so whoever holds the old detail keeps it as it was.
 */
import { Fields } from '@/core/network/Fields';
import { ActivityImage } from './ActivityImage';
import { ActivityPackage, type DetailSection, find_package, readSections } from './ActivityPackage';
import { ActivityPlaces } from './ActivityPlaces';
import { CancellationPolicy } from './CancellationPolicy';

/** All that the service tells of one activity. */
export class ActivityDetail {
  readonly activityId: string;
  readonly activityName: string;
  readonly activityType: string;
  readonly country: string;
  readonly destination: string;
  readonly currency: string;
  /** Label keys. */
  readonly categories: readonly string[];
  readonly cancellationPolicy: CancellationPolicy;
  readonly termsAndConditions: readonly string[];
  readonly images: readonly ActivityImage[];
  readonly activityDetails: readonly DetailSection[];
  readonly places: ActivityPlaces;
  /** The periods whose days the calendar asks for. */
  readonly operationFetchDates: readonly { readonly from: string; readonly to: string }[];
  readonly packages: readonly ActivityPackage[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.activityId = fields.text('activityId');
    this.activityName = fields.text('activityName');
    this.activityType = fields.text('activityType');
    this.country = fields.text('country');
    this.destination = fields.text('destination');
    this.currency = fields.text('currency', 'THB');
    this.categories = fields.texts('categories');
    this.cancellationPolicy = new CancellationPolicy(fields.value('cancellationPolicy'));
    this.termsAndConditions = fields.texts('termsAndConditions');
    this.images = fields.list('images').map((image) => new ActivityImage(image));
    this.activityDetails = readSections(fields, 'activityDetails');
    // Gets the whole reply, because `routes`, `scheduling` and `location` are separate keys at its
    // top level.
    this.places = new ActivityPlaces(reply);
    this.operationFetchDates = fields.records('operationFetchDates').map((period) => ({
      from: period.text('from'),
      to: period.text('to'),
    }));
    this.packages = fields.list('packages').map((each) => new ActivityPackage(each));
  }

  /** None for a reply that names no activity. */
  static from(reply: unknown): ActivityDetail | undefined {
    const detail = new ActivityDetail(reply);
    return detail.activityId ? detail : undefined;
  }

  /** The lines of one part of the description. */
  contentOf(key: 'included' | 'excluded' | 'highligths'): readonly string[] {
    return this.activityDetails.find((section) => section.key === key)?.content ?? [];
  }

  /**
   * Puts days into one package. An unknown or empty id gives back this same object, so a
   * comparison by reference sees no change.
   */
  withOperationDates(packageId: string, days: readonly unknown[]): ActivityDetail {
    const changed = find_package(this.packages, packageId);
    if (!changed) return this;
    const packages = this.packages.map((each) => (each === changed ? each.withOperationDates(days) : each));
    // Copying onto a new instance keeps the class and its methods, which an object spread would
    // lose. `packages` comes last so that it replaces the old list.
    return Object.assign(new ActivityDetail(), this, { packages });
  }
}
