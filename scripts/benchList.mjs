// Part of `npm run bench`: whether a result list can be read while 2,000 flight offers come in on a slow phone.
// Takes the address of the app and the number of runs; fails when the middle run of a figure is over its limit.
import { median, openPage } from './benchPage.mjs';

const SLOWER = 4;
const STREAM = { offers: 2000, ms: 3000, messages: 15 };
/** Points down the list, and some way back; points a second. */
const WAYS = [3000, -1000];
const SPEED = 1200;
/** How long (ms) a finger lies on what it taps, and how long its owner looks for that. */
const TAP = 80;
const LOOK = 600;
/** For so long (ms) the contact bubble shows itself over a new list. The filter is timed after that. */
const BUBBLE = 8000;
const FRAME = 1000 / 60;
/** A frame of the page that began so long (ms) after the one before has missed its turn. */
const LATE = 25;

const FIGURES = {
  block: { text: 'longest block of the page, ms', limit: 100 },
  late: { text: 'frames in 100 that the screen missed, or that lacked a card', limit: 3 },
  latePage: { text: 'frames in 100 of the page itself that began late; the screen scrolls on meanwhile' },
  filter: { text: 'from confirming a filter to the painted list, ms', limit: 50 },
};

const wait = (ms) => new Promise((done) => setTimeout(done, ms));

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
  await wait(LOOK); // also, what slides in must stand still
  await page.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [await find(page, text)] });
  await wait(TAP);
  await page.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/**
 * By a wheel that the browser turns itself. Its own finger moves nothing without a window, and touches sent from here
 * stand still while the page is busy, as no finger does.
 */
const scroll = (page, points) =>
  page.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 500,
    yDistance: -points,
    speed: SPEED,
    gestureSourceType: 'mouse',
  });

/**
 * Runs in the page, until `window.watched()`: notes what holds it up for more than 50 ms, counts its own frames, and for
 * how long the list has moved on to where no card was drawn yet.
 */
function watch(late) {
  const began = performance.mark('began').startTime;
  const blocks = [0];
  const observer = new PerformanceObserver((list) => blocks.push(...list.getEntries().map(({ duration }) => duration)));
  observer.observe({ type: 'longtask' });

  window.frontList = () => {
    let box = [...document.querySelectorAll('[data-testid=offer]')].findLast((card) =>
      card.textContent.includes('Details'),
    );
    while (getComputedStyle(box).overflowY !== 'auto') box = box.parentElement;
    return box;
  };
  const list = window.frontList();
  const seen = { frames: 0, lateFrames: 0, blankMs: 0 };
  let before;
  let request = requestAnimationFrame(function look(time) {
    seen.frames++;
    if (before && time - before.time > late) seen.lateFrames++;
    const y = list.scrollTop;
    // Until this frame the screen has shown the cards of the one before. The header lies over what precedes the first.
    if (before && (before.bottom + 16 < y + innerHeight || before.top > y + 200)) seen.blankMs += time - before.time;
    const boxes = [...list.querySelectorAll('[data-testid=offer]')].map((card) => card.getBoundingClientRect());
    const [top, bottom] = [Math.min(...boxes.map((box) => box.top)), Math.max(...boxes.map((box) => box.bottom))];
    before = { time, top: y + top, bottom: y + bottom };
    request = requestAnimationFrame(look);
  });
  window.watched = () => {
    cancelAnimationFrame(request);
    observer.disconnect();
    const ms = performance.mark('ended').startTime - began;
    return { ...seen, ms, scrolled: list.scrollTop, block: Math.max(...blocks) };
  };
}

/** By the browser's own account: frames that were due and not shown, or shown with a part of the page missing. */
function missedFrames(events) {
  const [began, ended] = ['began', 'ended'].map((mark) => events.find(({ name }) => name === mark));
  const frames = events
    .filter(({ name, ph, pid }) => name === 'PipelineReporter' && ph === 'b' && pid === began.pid)
    .filter(({ ts }) => ts >= began.ts && ts <= ended.ts)
    .map(({ args }) => args.frame_reporter ?? args.chrome_frame_reporter);
  if (frames.length === 0) throw new Error('The browser gave no account of its frames');
  const missed = frames.filter(({ state, has_missing_content }) => state === 'STATE_DROPPED' || has_missing_content);
  return new Set(missed.map(({ frame_sequence }) => frame_sequence)).size;
}

/**
 * Runs in the page: how long after the next touch a frame is painted in which the filter screen is gone, the number of
 * offers is no longer `before`, and flights without a stop fill the screen.
 */
async function timeFilter(before) {
  const showing = (text) => [...document.querySelectorAll('[dir]')].filter((element) => element.textContent === text);
  const isDrawn = (element) => element.checkVisibility({ opacityProperty: true });
  const [button] = showing('Done');
  const isFiltered = () => {
    if (isDrawn(button) || showing(before).length > 0) return false;
    const cards = [...window.frontList().querySelectorAll('[data-testid=offer]')];
    return (
      cards.every((card) => card.textContent.includes('Direct')) &&
      cards.some((card) => card.getBoundingClientRect().bottom + 16 >= innerHeight)
    );
  };
  const painted = () =>
    new Promise((done) => requestAnimationFrame(() => scheduler.postTask(done, { priority: 'user-blocking' })));
  const next = (type) => new Promise((done) => addEventListener(type, done, { capture: true, once: true }));
  // Looking makes the browser draw frames, so it begins with the click: nothing happens before that.
  const [{ timeStamp: lifted }] = await Promise.all([next('touchend'), next('click')]);
  for (let frame = 0; frame < 300; frame++) {
    await painted();
    const now = performance.now();
    if (isFiltered()) return now - lifted;
  }
  throw new Error('The filtered list never came');
}

async function measure(page, url) {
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
  const recorded = await page.trace('disabled-by-default-devtools.timeline.frame', 'blink.user_timing');
  await press(page, 'Search flights');
  await find(page, 'Details');

  await page.evaluate(`(${watch})(${LATE})`);
  for (const points of WAYS) await scroll(page, points);
  await find(page, `(${STREAM.offers})`);
  const { ms, frames, lateFrames, blankMs, scrolled, block } = await page.evaluate('window.watched()');
  if (scrolled < 0.9 * (WAYS[0] + WAYS[1])) throw new Error(`The list did not scroll: it stands at ${scrolled}`);
  const missed = missedFrames(await recorded()) + blankMs / FRAME;

  await wait(BUBBLE - ms);
  await press(page, 'Stops');
  await press(page, 'Direct');
  const [filter] = await Promise.all([page.evaluate(`(${timeFilter})('(${STREAM.offers})')`), press(page, 'Done')]);
  return { block, late: (100 * missed) / (ms / FRAME), latePage: (100 * lateFrames) / frames, filter };
}

const [url, runs] = process.argv.slice(2);
const results = [];
for (let run = 0; run < runs; run++) {
  const page = await openPage();
  results.push(await measure(page, url).finally(page.close));
}
console.log(`A list that grows to ${STREAM.offers} offers while it scrolls, ${SLOWER} times slower:`);
for (const [name, { text, limit }] of Object.entries(FIGURES)) {
  const numbers = results.map((result) => result[name]);
  const [middle, least, most] = [median(numbers), Math.min(...numbers), Math.max(...numbers)].map((n) => n.toFixed(1));
  console.log(`${middle.padStart(6)} (${least} to ${most}) ${text}${limit ? `; limit ${limit}` : ''}`);
  if (median(numbers) > limit) process.exitCode = 1;
}
