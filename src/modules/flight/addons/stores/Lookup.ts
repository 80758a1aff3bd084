/** A look-up that starts with the step. The screen that needs it waits for it, and makes it anew if it failed. */
export class Lookup {
  private last?: Promise<boolean>;

  constructor(private readonly ask: () => Promise<unknown>) {}

  /** Answers whether it has come. Never fails. */
  arrival(): Promise<boolean> {
    this.last ??= this.ask().then(
      () => true,
      () => {
        this.last = undefined;
        return false;
      },
    );
    return this.last;
  }
}
