/** Guards a stored thing that is read, changed and written back: each change starts when the one before it has ended. */
export class InTurn {
  private last: Promise<unknown> = Promise.resolve();

  /** Gives what `work` gives, and fails as it does; what follows runs all the same. */
  run<Outcome>(work: () => Promise<Outcome>): Promise<Outcome> {
    const outcome = this.last.then(work);
    this.last = outcome.catch(() => {});
    return outcome;
  }
}
