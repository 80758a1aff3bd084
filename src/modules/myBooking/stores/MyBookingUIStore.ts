import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { Questions } from '@/core/state/Questions';
import { BookingStatusEnum } from '../models/BookingStatusEnum';
import type { MyBookingModel } from '../models/MyBookingModel';
import type { SortChoice, SortField, SortOrder } from '../models/sorting';
import { type ListName, type StatusNumber, statusNumbers, statusTabs } from '../models/statusTabs';
import type { MyBookingRootStore } from './MyBookingRootStore';

type Bookings = readonly MyBookingModel[];

const firstSort = (page: StatusNumber): SortChoice => statusTabs[page].firstSort;

/** What the bookings tab shows. */
export class MyBookingUIStore {
  /** The bookings of the last load that succeeded, in the service's order. */
  allBooking: Bookings = [];
  isLoading = false;
  /** True until the first load has ended, however it did. */
  initialLoading = true;
  /** Whether the last load succeeded; unknown until one has ended. */
  hasLoaded?: boolean = undefined;
  /** The list on show; the first one when there is none. */
  page?: StatusNumber = undefined;
  /** The number of the booking whose list is to be shown once it has been loaded. */
  private sought?: string = undefined;
  sortModal = false;
  /** How each list is sorted, by its status number. */
  readonly state = { 0: firstSort(0), 1: firstSort(1), 2: firstSort(2), 3: firstSort(3), 4: firstSort(4) };
  private readonly questions = new Questions();

  constructor(
    readonly myBookingRootStore: MyBookingRootStore,
    readonly rootStore: RootStore,
  ) {
    makeAutoObservable<this, 'questions'>(
      this,
      { myBookingRootStore: false, rootStore: false, questions: false, allBooking: observableRef },
      { autoBind: true },
    );
  }

  get pending(): Bookings {
    return this.withStatus(BookingStatusEnum.PENDING);
  }
  get completed(): Bookings {
    return this.withStatus(BookingStatusEnum.COMPLETED);
  }
  get upcoming(): Bookings {
    return this.withStatus(BookingStatusEnum.UPCOMING);
  }
  get passed(): Bookings {
    return this.withStatus(BookingStatusEnum.PASSED);
  }
  get canceled(): Bookings {
    return this.withStatus(BookingStatusEnum.CANCELED);
  }
  get openSortingModal(): boolean {
    return this.sortModal;
  }

  /** Never fails. */
  async init(): Promise<void> {
    const isNewest = this.questions.ask();
    this.isLoading = true;
    if (!this.hasLoaded) this.hasLoaded = undefined;
    const hasLoaded = await this.myBookingRootStore.init(this.rootStore.AuthStore.AccessToken).then(
      () => true,
      () => false,
    );
    if (!isNewest()) return;
    runInAction(() => {
      this.isLoading = false;
      this.initialLoading = false;
      this.hasLoaded = hasLoaded;
      if (hasLoaded) this.turnToSought();
    });
  }

  /** Has the next load show the list that this booking is in. */
  seek(bookingId?: string): void {
    this.sought = bookingId;
  }

  refresh(): Promise<void> {
    return this.init();
  }

  /** Starts afresh for another member. Nothing is loaded before the tab was first opened. */
  startOver(): void {
    this.allBooking = [];
    this.hasLoaded = undefined;
    if (this.isLoading || !this.initialLoading) void this.init();
  }

  setBookings(bookings: Bookings): void {
    this.allBooking = bookings;
  }

  sort(list: ListName, field: SortField, order: SortOrder): MyBookingModel[] {
    return [...this[list]].sort(this.myBookingRootStore.sort(field, order));
  }

  setSort(page: StatusNumber, choice: SortChoice): void {
    this.state[page] = choice;
  }

  setSortingModalState(isOpen: boolean): void {
    this.sortModal = isOpen;
  }

  private turnToSought(): void {
    if (!this.sought) return;
    const { status } = this.allBooking.find(({ bookingId }) => bookingId === this.sought) ?? {};
    this.page = statusNumbers.find((page) => statusTabs[page].status === status);
    this.sought = undefined;
  }

  private withStatus(status: BookingStatusEnum): Bookings {
    return this.allBooking.filter((booking) => booking.status === status);
  }
}
