/*
 * Fetches the bookings, turns them into models for the UI store, and starts that store over when
 * the member changes.
 */
import type { RootStore } from '@/app/RootStore';
import { onMemberChange } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { BookingManager } from '../managers/BookingManager';
import { type BaseModel, createModel } from '../models/MyBookingModel';
import { compareDates, getDatetoShow, type SortField, type SortOrder } from '../models/sorting';
import { MyBookingUIStore } from './MyBookingUIStore';

/** Loads the bookings of all products, and knows how they are ordered. */
export class MyBookingRootStore {
  readonly myBookingUIStore: MyBookingUIStore;
  private readonly questions = new Questions();

  constructor(readonly rootStore: RootStore) {
    this.myBookingUIStore = new MyBookingUIStore(this, rootStore);
    onMemberChange(rootStore, () => {
      // The drop comes first, because startOver may begin a new load that has to count.
      this.questions.drop();
      this.myBookingUIStore.startOver();
    });
  }

  /** A load that fails leaves the lists as they are. */
  async init(token?: string): Promise<void> {
    const counts = this.questions.ask();
    const items = await BookingManager.fetch(token);
    // Checked after the wait: a load that was overtaken resolves but writes nothing. Items for
    // which createModel gives nothing are left out, so one unknown product does not cost the
    // others their place.
    if (counts()) this.myBookingUIStore.setBookings(items.flatMap((item) => createModel(item) ?? []));
  }

  sort(field: SortField, order: SortOrder = 'DESC'): (a: BaseModel, b: BaseModel) => number {
    return (a, b) => compareDates(getDatetoShow(a, field), getDatetoShow(b, field), order);
  }
}
