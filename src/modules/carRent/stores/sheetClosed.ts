/** Gives a sheet or a dialog the time to go, before the busy overlay comes. */
export const sheetClosed = () => new Promise<void>((done) => setTimeout(done, 600));
