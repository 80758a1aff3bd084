import type { Page } from 'playwright-core';

/** Puts the clock of the open page forward. The next page that is loaded has the true time again. */
export const passADay = (page: Page) =>
  page.evaluate(() => {
    const now = Date.now;
    Date.now = () => now() + 86_400_000;
    globalThis.Date = new Proxy(Date, {
      construct: (Clock, given) => (given.length > 0 ? Reflect.construct(Clock, given) : new Clock(Date.now())),
    });
  });
