import { makeAutoObservable } from 'mobx';

/** Whether a form is blank, open or saved. */
export class EditingStrategy {
  current: 'stale' | 'editing' | 'saved' = 'stale';

  constructor() {
    makeAutoObservable(this);
  }

  editing(): void {
    this.current = 'editing';
  }
  saved(): void {
    this.current = 'saved';
  }
  reset(): void {
    this.current = 'stale';
  }
}
