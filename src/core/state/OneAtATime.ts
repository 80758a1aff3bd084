import { makeAutoObservable } from 'mobx';

/** Guards what books, pays or sends: from the press to the outcome, a second press does nothing. */
export class OneAtATime {
  isRunning = false;

  constructor() {
    makeAutoObservable(this);
  }

  /** Starts `work` at once, so that it takes its arguments at the press. Gives nothing while another is running. */
  async run<Outcome>(work: () => Promise<Outcome>): Promise<Outcome | undefined> {
    if (this.isRunning) return undefined;
    this.isRunning = true;
    try {
      return await work();
    } finally {
      this.end();
    }
  }

  private end(): void {
    this.isRunning = false;
  }
}
