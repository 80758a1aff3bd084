import { action, compareStructural, computed, makeObservable, observable, observableRef } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { DateManager } from '@/core/locale/DateManager';
import { t } from '@/core/locale/Translations';
import { HotelDefaultValueManager } from '../../managers/HotelDefaultValueManager';
import type { Ages } from '../../models/Ages';
import { readStay, type Stay } from '../../models/DataSearchHotel';
import type { HotelPlace } from '../../models/search/HotelPlace';
import { Search } from '../../models/search/Search';
import { dayText, type StayInterval, stayInterval } from '../../models/stayDays';

export type Counter = 'ROOM' | 'ADULTS' | 'CHILD';

/**
 * Base of the hotel search forms: the stay as it is being edited, and under `store…` a copy of the stay that was
 * searched for, which the results are shown with.
 */
export class BaseSearch {
  searchId = '';
  /** The status of the last submit. */
  status: 'idle' | 'pending' | 'succeeded' | 'failed' = 'idle';
  numberOfRoom = HotelDefaultValueManager.rooms();
  numberOfAdults = HotelDefaultValueManager.adults();
  numberOfChildren = 0;
  agesChildren: readonly Ages[] = [];
  /** The calendar writes into it. */
  CalendarInterval: StayInterval = HotelDefaultValueManager.dateCalendar;
  readonly minNumberRoomAndAdults = 1;
  readonly minNumberChildren = 0;
  search = new Search();

  storeNumberOfRoom = 1;
  storeNumberOfAdults = 1;
  storeNumberOfChildren = 0;
  storeAgesChildren: readonly Ages[] = [];
  storeCalendarInterval: Readonly<StayInterval> = HotelDefaultValueManager.dateCalendar;

  /** The sections of the form. */
  readonly modalShow = { isInputSearch: true, isInputDate: true, isInputGuest: true };

  constructor(readonly rootStore: RootStore) {
    makeObservable(this, {
      searchId: observable,
      status: observable,
      numberOfRoom: observable,
      numberOfAdults: observable,
      numberOfChildren: observable,
      agesChildren: observableRef,
      CalendarInterval: observable,
      search: observableRef,
      storeNumberOfRoom: observable,
      storeNumberOfAdults: observable,
      storeNumberOfChildren: observable,
      storeAgesChildren: observableRef,
      storeCalendarInterval: observableRef,
      searchData: computed,
      setStay: action,
      setStoreNumber: action,
      confirmStay: action,
      setAddNumber: action,
      setMinusNumber: action,
      changeAgeChildren: action,
    });
  }

  /** The ages that a child may be given. */
  get ageSelect(): readonly number[] {
    return Array.from({ length: HotelDefaultValueManager.maxChildAge() }, (_, index) => index + 1);
  }

  get hotelDate(): { start: string; end: string } {
    const text = (day?: Date) => DateManager.fullDateFormat(day, this.rootStore.locale.locale);
    return { start: text(this.CalendarInterval.start), end: text(this.CalendarInterval.end) };
  }

  get dateDayLabel(): { start: string; end: string } {
    const { locale } = this.rootStore.locale;
    const text = (day?: Date) => DateManager.dayFormat(day, locale).toUpperCase() || t('calendar.select.tag.default');
    return { start: text(this.CalendarInterval.start), end: text(this.CalendarInterval.end) };
  }

  /** The stay in the form. */
  get formData(): Stay {
    const { CalendarInterval: days, numberOfRoom, numberOfAdults, numberOfChildren, agesChildren: ages } = this;
    const [checkIn, checkOut] = [dayText(days.start), dayText(days.end)];
    return { checkIn, checkOut, numberOfRoom, numberOfAdults, numberOfChildren, ages };
  }

  /** The stay that was searched for. */
  get searchData(): Stay {
    return {
      checkIn: dayText(this.storeCalendarInterval.start),
      checkOut: dayText(this.storeCalendarInterval.end),
      numberOfRoom: this.storeNumberOfRoom,
      numberOfAdults: this.storeNumberOfAdults,
      numberOfChildren: this.storeNumberOfChildren,
      ages: this.storeAgesChildren,
    };
  }

  get isDisabledForm(): boolean {
    return false;
  }

  /** Never fails: `status` tells how it went. */
  async sumbitSearch(_place?: HotelPlace): Promise<void> {}

  /** Fills the form. A link may name any number of children, and fewer ages. */
  setStay(stay: Stay): void {
    this.CalendarInterval = stayInterval(stay.checkIn, stay.checkOut);
    this.numberOfRoom = stay.numberOfRoom;
    this.numberOfAdults = stay.numberOfAdults;
    this.agesChildren = stay.ages;
    this.setChildren(stay.numberOfChildren);
  }

  /** What the form holds becomes the stay that was searched for. */
  setStoreNumber(): void {
    this.storeCalendarInterval = { ...this.CalendarInterval };
    this.storeNumberOfRoom = this.numberOfRoom;
    this.storeNumberOfAdults = this.numberOfAdults;
    this.storeNumberOfChildren = this.numberOfChildren;
    this.storeAgesChildren = this.agesChildren;
  }

  /**
   * The service tells back the stay that it was asked for. Mostly that is the one held, and then the form is left alone:
   * by now the traveller may be choosing another in it.
   */
  confirmStay(stay: Stay): void {
    if (compareStructural(readStay(stay), this.searchData)) return;
    this.setStay(stay);
    this.setStoreNumber();
  }

  setAddNumber(kind: Counter): void {
    if (kind === 'ROOM') this.numberOfRoom = Math.min(this.numberOfRoom + 1, HotelDefaultValueManager.maxRoom());
    else if (kind === 'ADULTS')
      this.numberOfAdults = Math.min(this.numberOfAdults + 1, HotelDefaultValueManager.maxAdults());
    else this.setChildren(this.numberOfChildren + 1);
    this.updateRoom();
  }

  setMinusNumber(kind: Counter): void {
    if (kind === 'ROOM') this.numberOfRoom = Math.max(this.numberOfRoom - 1, this.minNumberRoomAndAdults);
    else if (kind === 'ADULTS') this.numberOfAdults = Math.max(this.numberOfAdults - 1, this.minNumberRoomAndAdults);
    else this.setChildren(this.numberOfChildren - 1);
    this.updateAdults();
  }

  changeAgeChildren(index: number, age: number): void {
    this.agesChildren = this.agesChildren.map((child, place) => (place === index ? { age } : child));
  }

  /** Every room needs an adult: more rooms bring more adults... */
  private updateRoom(): void {
    this.numberOfAdults = Math.max(this.numberOfAdults, this.numberOfRoom);
  }

  /** ...and fewer adults leave fewer rooms. */
  private updateAdults(): void {
    this.numberOfRoom = Math.min(this.numberOfRoom, this.numberOfAdults);
  }

  /** A new child starts at the highest age. */
  private setChildren(wanted: number): void {
    const count = Math.min(Math.max(wanted, this.minNumberChildren), HotelDefaultValueManager.maxChildren());
    const oldest = { age: HotelDefaultValueManager.maxChildAge() };
    this.numberOfChildren = count;
    this.agesChildren = Array.from({ length: count }, (_, index) => this.agesChildren[index] ?? oldest);
  }
}
