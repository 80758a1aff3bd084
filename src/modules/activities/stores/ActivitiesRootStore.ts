/*
 * Builds the stores of the activities product and holds them for the life of one app root. Most
 * receive this object and find their siblings through it later, while a few are handed the one
 * store they depend on. The order of the fields and of the constructor's lines is therefore part
 * of how it works.
 */
import type { RootStore } from '@/app/RootStore';
import { ActivitiesQuery } from '../api/ActivitiesQuery';
import { ActivitiesFavoritesStore } from './ActivitiesFavoritesStore';
import { ActivitiesBookingStore } from './booking/ActivitiesBookingStore';
import { ActivitiesConfirmationStore } from './booking/ActivitiesConfirmationStore';
import { ActivitiesSelectBookingStore } from './booking/ActivitiesSelectBookingStore';
import { ActivitiesDetailReadOnlyStore } from './detail/ActivitiesDetailReadOnlyStore';
import { ActivitiesDetailStore } from './detail/ActivitiesDetailStore';
import { ActivitiesMapStore } from './detail/ActivitiesMapStore';
import type { OperationDateSource } from './OperationDateSource';
import { ActivitiesFilterStore } from './results/ActivitiesFilterStore';
import { ActivitiesListStore } from './results/ActivitiesListStore';
import { ActivitiesSearchStore } from './search/ActivitiesSearchStore';
import { MainStore } from './search/MainStore';

/** The stores of the activities product. They reach each other through this one, but not while they are made. */
export class ActivitiesRootStore {
  /**
   * Fields are filled from top to bottom, so a store made here gets a root whose later fields are
   * still undefined. Its constructor may keep the reference but must not read a sibling from it.
   */
  readonly mainStore: MainStore = new MainStore(this);
  readonly detailStore: ActivitiesDetailStore = new ActivitiesDetailStore(this);
  readonly detailReadOnlyStore: ActivitiesDetailReadOnlyStore = new ActivitiesDetailReadOnlyStore(this);
  /**
   * Takes detailStore itself, not the root, so it has to stay below that field.
   */
  readonly selectBookingStore: ActivitiesSelectBookingStore = new ActivitiesSelectBookingStore(this.detailStore);
  readonly bookingStore: ActivitiesBookingStore;
  readonly confirmationStore: ActivitiesConfirmationStore;
  readonly listStore: ActivitiesListStore = new ActivitiesListStore(this);
  readonly filterStore: ActivitiesFilterStore = new ActivitiesFilterStore(this);
  readonly mapStore: ActivitiesMapStore = new ActivitiesMapStore(this);
  readonly searchStore: ActivitiesSearchStore = new ActivitiesSearchStore(this);
  readonly favoritesStore: ActivitiesFavoritesStore = new ActivitiesFavoritesStore(this);

  /** The source of the days in the calendar: the opened activity, unless the cart's editor has put its own here. */
  operationDateSource: OperationDateSource = {
    detailStore: this.detailStore,
    // The query is made at each call, not while the root is being built.
    getDetailOperationDate: (body) => ActivitiesQuery().getDetailOperationDate(body),
  };

  constructor(readonly rootStore: RootStore) {
    // Made in the constructor because both need its rootStore parameter. The confirmation store
    // also takes the booking store, so this line comes first.
    this.bookingStore = new ActivitiesBookingStore(rootStore);
    this.confirmationStore = new ActivitiesConfirmationStore(rootStore, this.bookingStore);
  }
}
