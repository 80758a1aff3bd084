import type { ConsoleMessage } from 'playwright-core';
import { onTestFinished } from 'vitest';
import { phonePage } from './phone.ts';

/** Tells of a label's key or a value that is none, however briefly it is drawn. */
const WATCH = String.raw`{
  // The app silences the console, where React tells what a screen has thrown.
  const { error } = console;
  Object.defineProperty(console, 'error', { get: () => error, set() {} });
  const raw = /^[a-z]\w*(\.+[a-z]\w*){2,}$|\{\{|\b(undefined|NaN|Invalid Date)\b|\[object /;
  const look = (node) => {
    if (/^(SCRIPT|STYLE)$/.test(node.parentNode?.nodeName)) return;
    const text = (node.nodeType === Node.TEXT_NODE ? node.data : node.ariaLabel) ?? '';
    if (raw.test(text.trim())) console.error('Drawn: ' + text);
    node.childNodes.forEach(look);
  };
  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes) (type === 'childList' ? addedNodes : [target]).forEach(look);
  }).observe(document, { childList: true, characterData: true, subtree: true });
}`;

/** Gathers, from the next start on, what the app throws and what it should never have drawn. */
export async function watchFlaws(): Promise<Set<string>> {
  const page = await phonePage();
  const flaws = new Set<string>();
  const thrown = (error: Error) => flaws.add(`Thrown: ${error.message}`);
  const logged = (message: ConsoleMessage) => {
    // The browser's own line about a call that failed is none.
    if (message.type() === 'error' && !message.text().startsWith('Failed to load')) flaws.add(message.text());
  };
  const watch = await page.addInitScript(WATCH);
  page.on('pageerror', thrown).on('console', logged);
  onTestFinished(async () => {
    page.off('pageerror', thrown).off('console', logged);
    await watch.dispose();
  });
  return flaws;
}
