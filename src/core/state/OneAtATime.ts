import { makeAutoObservable } from 'mobx';

/** Guards what books, pays or sends: from the press to the outcome, a second press does nothing. */
export class OneAtATime {
  isRunning = false;

  /** It rests for so many milliseconds after an outcome, which may come between two quick taps. */
  constructor(private readonly rest = 0) {
    makeAutoObservable(this);
  }

  /** Starts `work` at once, so that it takes its arguments at the press. Gives nothing while another is running. */
  async run<Outcome>(work: () => Promise<Outcome>): Promise<Outcome | undefined> {
    if (this.isRunning) return undefined;
    this.isRunning = true;
    try {
      return await work();
    } finally {
      if (this.rest) setTimeout(() => this.end(), this.rest);
      else this.end();
    }
  }

  private end(): void {
    this.isRunning = false;
  }
}
