// Part of `npm run bench`: how long the app takes to its first content, beside an empty app of the same libraries.
import { startSandbox } from '../sandbox/server.ts';
import { median, openPage } from './benchPage.mjs';
import { exportSite } from './export.mjs';
import { lateScreens, startModules } from './startModules.mjs';

/** The app may take so many times as long as the empty one. */
const LIMIT = 2;

/**
 * Runs in the page: notes when the element with testID "first-content" was drawn, and the JavaScript loaded by then. The
 * answers are those that a phone keeps after its first start: the consent gate would stand before the home tab.
 */
function watch(answers) {
  for (const key of answers) localStorage.setItem(key, 'true');
  const look = () => {
    if (!document.querySelector('[data-testid="first-content"]')) return requestAnimationFrame(look);
    const time = performance.now();
    const scripts = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
    window.started = { time, bytes: scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0) };
  };
  look();
}

async function consentAnswers(url) {
  const tables = await Promise.all(
    ['app-consents', 'app-policies'].map(async (table) => (await fetch(`${url}/api/${table}`)).json()),
  );
  return tables.flatMap(({ data }) => data.map(({ attributes }) => attributes.key));
}

/** One start with nothing cached. */
async function start(url) {
  const source = `(${watch})(${JSON.stringify(await consentAnswers(url))})`;
  const page = await openPage();
  await page.send('Page.enable');
  await page.send('Page.addScriptToEvaluateOnNewDocument', { source });
  await page.send('Page.navigate', { url });
  let started;
  while (!started) {
    await new Promise((next) => setTimeout(next, 100));
    started = await page.evaluate('window.started');
  }
  await page.close();
  return started;
}

/** Gives the address of the app, and whether its start is as light as it must be. */
export async function benchStart(folder, runs) {
  const sites = [];
  for (const [name, settings] of [
    ['app', {}],
    ['empty', { BENCH_EMPTY: '1' }],
  ]) {
    const site = `${folder}/${name}`;
    exportSite(site, settings);
    sites.push({ name, results: [], sandbox: await startSandbox({ site }) });
  }
  // In turns, so that a busy moment of the machine hits both. The first round only warms up.
  for (let run = 0; run <= runs; run++)
    for (const { results, sandbox } of sites) {
      const result = await start(sandbox.url);
      if (run) results.push(result);
    }
  const [app, empty] = sites.map(({ name, results }) => {
    const times = results.map(({ time }) => time);
    const [time, least, most] = [median(times), Math.min(...times), Math.max(...times)].map(Math.round);
    const { bytes } = results[0];
    console.log(`${name.padEnd(5)} ${time} ms (${least} to ${most}), ${Math.round(bytes / 1000)} kB of JavaScript`);
    return time;
  });
  console.log(`The start takes ${(app / empty).toFixed(2)} times as long as that of the empty app.`);
  const { url } = sites[0].sandbox;
  const screens = lateScreens(await startModules(url));
  if (screens.length) console.log('No start needs these screens, yet it loads them:', screens.join(', '));
  await sites[1].sandbox.stop();
  return { sandbox: sites[0].sandbox, isLight: app <= LIMIT * empty && screens.length === 0 };
}
