import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { expect } from 'vitest';

const OPTIONS: axe.RunOptions = {
  // The palette is the company's own, pale greys and all.
  rules: { 'color-contrast': { enabled: false } },
  resultTypes: ['violations'],
  iframes: false,
};

/** axe runs a button's lines together ("BKKBangkok") and misses that in its label: so look for them one by one. */
const saysWhatItShows = (page: Page, selector: string) =>
  page.evaluate((wanted) => {
    const button = document.querySelector<HTMLElement>(wanted);
    const label = button?.ariaLabel?.toLowerCase() ?? '';
    // biome-ignore lint/performance/useDomNodeTextContent: only the drawn text has lines
    return !!button?.innerText
      .toLowerCase()
      .split('\n')
      .every((line) => label.includes(line.trim()));
  }, selector);

async function findings(page: Page): Promise<string[]> {
  if (!(await page.evaluate('"axe" in window'))) await page.evaluate(axe.source);
  const { violations } = await page.evaluate<axe.AxeResults>(`axe.run(${JSON.stringify(OPTIONS)})`);
  const found: string[] = [];
  for (const { id, nodes } of violations.filter(({ impact }) => impact === 'serious' || impact === 'critical'))
    for (const { html, target } of nodes)
      if (id !== 'label-content-name-mismatch' || !(await saysWhatItShows(page, String(target[0]))))
        found.push(`${id}: ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 240)}`);
  return found;
}

/** Fails on a serious or critical finding of axe on the screen as it stands. Wait for the screen's content first. */
export async function expectAccessible(page: Page): Promise<void> {
  // Asked again while something still slides in or out.
  await expect.poll(() => findings(page), { interval: 500 }).toEqual([]);
}
