import { makeAutoObservable } from 'mobx';
import { createContext, useContext } from 'react';

/** What is open and chosen on the calendar screen besides the dates. Made anew for every opening of the screen. */
export class CalendarControl {
  isOpenStartTime = false;
  isOpenEndTime = false;
  /** The notice that today is too late for a pick-up. */
  isOpenDialog = false;

  constructor(
    /** One date is chosen, not two. */
    public isOneWay = false,
    readonly type: 'default' | 'flight' = 'default',
  ) {
    makeAutoObservable(this, { type: false }, { autoBind: true });
  }

  toggleWay(): void {
    this.isOneWay = !this.isOneWay;
  }
  toggleStartTime(): void {
    this.isOpenStartTime = !this.isOpenStartTime;
  }
  toggleEndTime(): void {
    this.isOpenEndTime = !this.isOpenEndTime;
  }
  openStartTime(): void {
    this.isOpenStartTime = true;
  }
  closeStartTime(): void {
    this.isOpenStartTime = false;
  }
  openEndTime(): void {
    this.isOpenEndTime = true;
  }
  closeEndTime(): void {
    this.isOpenEndTime = false;
  }
  openDialog(): void {
    this.isOpenDialog = true;
  }
  closeDialog(): void {
    this.isOpenDialog = false;
  }
}

const ControlContext = createContext(new CalendarControl());
export const CalendarControlProvider = ControlContext.Provider;
export const useCalendarControl = (): CalendarControl => useContext(ControlContext);
