/*
 * Opens each product from a freshly loaded home tab and weighs the JavaScript that this adds.
 * `measure` only gathers addresses in the page; `benchScripts` then has `sizeOf` fetch and pack
 * those files outside it. The sizes are printed without a limit, so only another product's screen
 * among the files fails the bench through `check`.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { modulesOf, screensOf } from '../startModules.mjs';
import { onPhones } from './phone.mjs';
import { products } from './products.mjs';
import { check, report } from './report.mjs';
import { sizeOf } from './sizeOf.mjs';

/** Runs in the page: the JavaScript that it has, or has asked for. */
function loaded() {
  const come = performance.getEntriesByType('resource').map(({ name }) => name);
  // A resource is listed only once its fetch has ended, so the script elements add those still
  // under way; the set drops what is in both.
  return [...new Set([...come, ...[...document.scripts].map(({ src }) => src)])].filter((name) => name.endsWith('.js'));
}

/** Once the home tab has asked for the screens that it takes ahead. */
async function loadedAtRest(phone) {
  // 300 waits of 100 ms give the shared file at least 30 seconds.
  for (let tries = 0; tries < 300; tries++) {
    await wait(100);
    const files = await phone.evaluate(loaded);
    if (files.some((file) => file.includes('/shared-'))) return files;
  }
  throw new Error('The shared screens were never fetched');
}

async function measure(phone) {
  const results = [];
  for (const [name, { search }] of Object.entries(products)) {
    // A new document starts with an empty resource list; otherwise the files of the product before
    // would count as at rest here.
    await phone.go('/');
    await phone.see(name);
    const atRest = await loadedAtRest(phone);
    await phone.tap(name);
    await phone.see(search);
    results.push({ name, atRest, files: (await phone.evaluate(loaded)).filter((file) => !atRest.includes(file)) });
  }
  return results;
}

/** What a browser fetches to open each product as its first. */
export async function benchScripts(url) {
  const [results] = await onPhones(url, 1, measure);
  console.log('\nJavaScript that a browser fetches, packed as it travels:');
  report('kB in all while the home tab rests, with what the products share', [await sizeOf(results[0].atRest)]);
  for (const { name, files } of results) {
    report(`kB more to open "${name}", in ${files.length} files`, [await sizeOf(files)]);
    const modules = await modulesOf(files);
    const others = Object.values(products).filter((other) => other !== products[name]);
    check(
      'Screens of other products come with it',
      others.flatMap(({ folder }) => screensOf(folder, modules)),
    );
  }
}
