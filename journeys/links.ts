import type { Page } from 'playwright-core';
import { onTestFinished } from 'vitest';
import { phonePage } from './phone.ts';

/**
 * A browser hands no link to a page that runs. This stands in for the phone's service: it watches the bundle's modules
 * being defined, and gives the link adapter an ear.
 */
const EAR = `{
  let define;
  const watching = (factory, ...rest) => define((...given) => {
    factory(...given);
    if (!String(factory).includes('hear:')) return;
    const { links } = given[4].exports;
    if (links) links.hear = (heard) => { window.handLink = heard; return () => {}; };
  }, ...rest);
  Object.defineProperty(window, '__d', { get: () => define && watching, set: (given) => { define = given; } });
}`;

/** From the next start on, and for this journey, the app takes links while it runs. */
export async function hearLinks(): Promise<void> {
  const page = await phonePage();
  const ear = await page.addInitScript(EAR);
  onTestFinished(() => ear.dispose());
}

/** Hands the running app one of its own links, or a whole address. */
export const handLink = (page: Page, link: string) =>
  page.evaluate(`handLink(${JSON.stringify(/^\w+:/.test(link) ? link : `vovazuzodizov://${link}`)})`);
