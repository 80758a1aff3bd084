// Part of `npm run bench`: whether a result list can be read while 2,000 flight offers come in on a slow phone.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findChromium } from './chromium.mjs';

const SLOWER = 4;
const STREAM = { offers: 2000, ms: 3000, messages: 15 };
/** Frames begin 17 ms after one another; one that began so much later (ms) has missed its turn. */
const LATE = 25;

const wait = (ms) => new Promise((done) => setTimeout(done, ms));

/**
 * A browser with one page that nothing inspects. Playwright watches the network, and that alone takes longer over a big
 * message than the app does.
 */
export async function openPage() {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const browser = spawn(
    findChromium(),
    [
      '--headless=new',
      // As root, as in many containers, the browser does not start otherwise.
      ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
      '--no-first-run',
      '--window-size=390,844',
      `--user-data-dir=${folder}`,
      '--remote-debugging-port=0',
      'about:blank',
    ],
    { stdio: ['ignore', 'ignore', 'pipe'] },
  );
  let output = '';
  for await (const text of browser.stderr) {
    output += text;
    if (/ws:\/\/\S+\s/.test(output)) break;
  }
  const host = new URL(/ws:\/\/\S+/.exec(output)?.[0]).host;
  const targets = await (await fetch(`http://${host}/json`)).json();
  const socket = new WebSocket(targets.find(({ type }) => type === 'page').webSocketDebuggerUrl);
  await new Promise((open) => socket.addEventListener('open', open));

  const waiting = new Map();
  socket.addEventListener('message', ({ data }) => {
    const { id, result, error } = JSON.parse(data);
    waiting.get(id)?.(result ?? Promise.reject(new Error(error?.message)));
  });
  const send = (method, params = {}) =>
    new Promise((done) => {
      const id = waiting.size + 1;
      waiting.set(id, done);
      socket.send(JSON.stringify({ id, method, params }));
    });
  const evaluate = async (expression) => {
    const { result, exceptionDetails } = await send('Runtime.evaluate', {
      expression,
      awaitPromise: true,
      returnByValue: true,
    });
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description);
    return result.value;
  };
  const close = async () => {
    const gone = once(browser, 'exit');
    browser.kill();
    await gone;
    rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
  };
  return { send, evaluate, close };
}

/** Runs in the page: the middle of the element that shows this text and nothing else. */
function placeOf(text) {
  for (const element of document.querySelectorAll('div, span, button')) {
    if (element.textContent !== text || element.children.length > 0) continue;
    const { x, y, width, height } = element.getBoundingClientRect();
    if (width > 0 && y >= 0 && y < innerHeight) return { x: x + width / 2, y: y + height / 2 };
  }
}

async function find(page, text) {
  for (let tries = 0; tries < 600; tries++) {
    const place = await page.evaluate(`(${placeOf})(${JSON.stringify(text)})`).catch(() => undefined);
    if (place) return place;
    await wait(50);
  }
  throw new Error(`The page never showed "${text}"`);
}

async function press(page, text) {
  await find(page, text);
  await wait(400); // what slides in must stand still
  const touchPoints = [await find(page, text)];
  await page.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await page.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** Runs in the page: notes when its frames begin, and what holds it up for more than 50 ms. */
function watch() {
  const seen = { frames: [], blocks: [0] };
  window.seen = seen;
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) seen.blocks.push(duration);
  }).observe({ type: 'longtask' });
  const note = (now) => {
    seen.frames.push(now);
    requestAnimationFrame(note);
  };
  requestAnimationFrame(note);
}

/** Runs in the page: how long after the next touch the result list shows another number of offers than `before`. */
function timeFilter(before) {
  const count = [...document.querySelectorAll('div')].find((element) => element.textContent === before);
  return new Promise((done) => {
    const begin = ({ timeStamp }) => {
      const look = () => {
        if (count.textContent === before || !count.offsetParent) return requestAnimationFrame(look);
        requestAnimationFrame(() => setTimeout(() => done(performance.now() - timeStamp))); // once it is painted
      };
      look();
    };
    addEventListener('touchend', begin, { capture: true, once: true });
  });
}

async function measure(url) {
  const page = await openPage();
  await page.send('Emulation.setDeviceMetricsOverride', {
    width: 390,
    height: 844,
    deviceScaleFactor: 2,
    mobile: true,
  });
  await page.send('Emulation.setTouchEmulationEnabled', { enabled: true });
  await page.send('Page.navigate', { url });
  for (const text of ['English', 'Next', 'Accept all', 'Maybe later', 'Flights']) await press(page, text);
  await find(page, 'Search flights');
  await page.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await fetch(`${url}/_sandbox/flight-streams`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(STREAM),
  });
  await press(page, 'Search flights');
  await find(page, 'Details');

  await page.evaluate(`(${watch})()`);
  for (const yDistance of [-1500, -1500, 1000])
    await page.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 500,
      yDistance,
      speed: 1200,
      gestureSourceType: 'touch',
    });
  await find(page, `(${STREAM.offers})`);
  const { frames, blocks } = await page.evaluate('window.seen');

  await press(page, 'Stops');
  await press(page, 'Direct');
  const filter = page.evaluate(`(${timeFilter})('(${STREAM.offers})')`);
  await press(page, 'Done');
  const result = {
    block: Math.max(...blocks),
    late: (100 * frames.filter((now, n) => now - frames[n - 1] > LATE).length) / frames.length,
    filter: await filter,
  };
  await page.close();
  return result;
}

const median = (numbers) => numbers.toSorted((a, b) => a - b)[numbers.length >> 1];

export async function benchList(url, runs) {
  const results = [];
  for (let run = 0; run < runs; run++) results.push(await measure(url));
  const write = (name) => {
    const numbers = results.map((result) => result[name]);
    return `${median(numbers).toFixed(0)} (${Math.min(...numbers).toFixed(0)} to ${Math.max(...numbers).toFixed(0)})`;
  };
  console.log(`A list that grows to ${STREAM.offers} offers while it scrolls, ${SLOWER} times slower:`);
  console.log(
    `longest block ${write('block')} ms, late frames ${write('late')} in 100, a filter ${write('filter')} ms`,
  );
}
