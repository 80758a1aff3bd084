/** Lets a sheet or the busy overlay finish moving: a phone shows only one of them at a time. */
export const sheetPause = (): Promise<void> => new Promise((done) => setTimeout(done, 700));
