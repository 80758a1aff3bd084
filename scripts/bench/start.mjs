import { lateScreens, startModules } from '../startModules.mjs';
import { passConsent } from './consent.mjs';
import { openPage } from './page.mjs';
import { check, report } from './report.mjs';
import { sizeOf } from './sizeOf.mjs';

/** Runs in the page: notes when the element with testID "first-content" was drawn, and the JavaScript loaded by then. */
function watch() {
  const look = () => {
    if (!document.querySelector('[data-testid="first-content"]')) return requestAnimationFrame(look);
    const time = performance.now();
    const files = performance.getEntriesByType('resource').map(({ name }) => name);
    window.started = { time, scripts: files.filter((name) => name.endsWith('.js')) };
  };
  look();
}

/** One start with nothing cached. */
async function start(url) {
  const page = await openPage();
  await passConsent(page, url);
  await page.prepare(watch);
  await page.send('Page.navigate', { url });
  let started;
  while (!started) {
    await new Promise((next) => setTimeout(next, 100));
    started = await page.evaluate(() => window.started);
  }
  await page.close();
  return started;
}

/** How long the app takes to its first content, beside an empty app of the same libraries. */
export async function benchStart(appUrl, emptyUrl, runs) {
  const [app, empty] = [[], []];
  // The two apps start in turns, so that a busy moment of the machine hits both. The first round only warms up.
  for (let run = 0; run <= runs; run++) {
    const results = [await start(appUrl), await start(emptyUrl)];
    if (run === 0) continue;
    app.push(results[0]);
    empty.push(results[1]);
  }
  const times = (results) => results.map(({ time }) => time);
  console.log('\nFrom nothing to the home tab:');
  report('ms, the app', times(app));
  report('ms, an empty app of the same libraries', times(empty));
  // Each start beside the empty one that followed it: a machine that slows down between two pairs changes neither.
  const ratios = app.map(({ time }, run) => time / empty[run].time);
  report('times as long', ratios, 2.2);
  report('kB of JavaScript loaded by then, packed as it travels', [await sizeOf(app[0].scripts)], 660);
  report('kB for the empty app', [await sizeOf(empty[0].scripts)]);
  check('No start needs these screens, yet it loads them', lateScreens(await startModules(appUrl)));
}
