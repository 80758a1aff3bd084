import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { passConsent } from './consent.mjs';
import { openPage } from './page.mjs';

/** How long (ms) a finger lies on what it taps, and how long its owner looks for that. */
const TAP = 80;
const LOOK = 600;
const PATIENCE = 30_000;
/** A slow phone, against this machine. */
export const SLOWER = 4;

export const byId = (testID) => `[data-testid=${testID}]`;

/** Runs in every page before the app: what the measures ask of it. */
function equip() {
  performance.setResourceTimingBufferSize(10_000);
  /** The box that scrolls these cards, of the screen in front. */
  window.listOf = (card) => {
    let box = [...document.querySelectorAll(card)].findLast((row) => row.checkVisibility());
    while (getComputedStyle(box).overflowY !== 'auto') box = box.parentElement;
    return box;
  };
  addEventListener('click', ({ target }) => window.aimedAt?.contains(target) && delete window.aimedAt, true);
  window.painted = () =>
    new Promise((done) => requestAnimationFrame(() => scheduler.postTask(done, { priority: 'user-blocking' })));
  /** When the next finger is lifted, and from what. Looking makes the browser draw frames, so it is told only with the click. */
  window.lifted = async () => {
    const next = (type) => new Promise((done) => addEventListener(type, done, { capture: true, once: true }));
    const [{ timeStamp, target }] = await Promise.all([next('touchend'), next('click')]);
    return { time: timeStamp, target };
  };
}

/** Runs in the page: where a finger reaches the first element that has this selector, or this text or name. */
function placeOf({ selector, pattern, anywhere, reveal }) {
  const isNamed = (element) => new RegExp(pattern).test(element.ariaLabel ?? element.textContent.trim());
  const all = [...document.querySelectorAll(selector ?? '[dir], [aria-label]')];
  for (const element of selector ? all : all.filter(isNamed)) {
    const box = element.getBoundingClientRect();
    const place = { x: box.x + box.width / 2, y: box.y + Math.min(box.height / 2, 20) };
    if (box.width === 0) continue;
    if (reveal) element.scrollIntoView({ block: 'center' });
    if (anywhere) return place;
    const control = element.closest('button, input, [tabindex]:not(h1)');
    const hit = document.elementFromPoint(place.x, place.y);
    window.aimedAt = selector ? (control ?? element) : control;
    if (window.aimedAt?.contains(hit)) return place;
  }
}

/** Runs in the page: whether a click reaches what `placeOf` found last. */
async function wasHit() {
  for (let frame = 0; frame < 30 && window.aimedAt; frame++) await window.painted();
  return !window.aimedAt;
}

/** A selector (it begins with "["), a whole text, or a pattern. */
function wishOf(target) {
  if (target instanceof RegExp) return { pattern: target.source };
  return target.startsWith('[') ? { selector: target } : { pattern: `^${RegExp.escape(target)}$` };
}

async function pictureOf(page) {
  const file = join(tmpdir(), `bench-${Date.now()}.png`);
  writeFileSync(file, (await page.send('Page.captureScreenshot')).data, 'base64');
  return file;
}

/** The app on a phone's screen, at its home tab, and a finger for it. */
async function openPhone(page, url) {
  const find = async (target, more) => {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await wait(30)) {
      const place = await page.evaluate(placeOf, { ...wishOf(target), ...more }).catch(() => undefined);
      if (place) return place;
    }
    throw new Error(`The page never showed ${target}: see ${await pictureOf(page)}`);
  };
  const findAtRest = async (target) => {
    let [before, place] = [undefined, await find(target)];
    for (let frame = 0; frame < 120 && (before?.x !== place.x || before.y !== place.y); frame++) {
      await page.evaluate(() => window.painted());
      [before, place] = [place, await find(target)];
    }
    return place;
  };
  const touch = async (place, ms) => {
    await page.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place] });
    await wait(ms);
    await page.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  const phone = {
    ...page,
    shows: (target) => page.evaluate(placeOf, { ...wishOf(target), anywhere: true }),
    /** Waits until the page has it, within reach or not. */
    see: (target) => find(target, { anywhere: true }),
    /** Waits until it is within reach and stands still. */
    rest: findAtRest,
    scrollTo: (target) => find(target, { anywhere: true, reveal: true }),
    /** Presses as a traveller does, who looks first. */
    async press(target, look = LOOK) {
      await find(target);
      await wait(look);
      await touch(await find(target), TAP);
    },
    /** Taps the targets on the way: each as soon as it stands still, and again if it slipped from under the finger. */
    async tap(...targets) {
      for (const target of targets)
        for (let tries = 0; tries < 3; tries++) {
          await touch(await findAtRest(target), 0);
          if (await page.evaluate(wasHit)) break;
        }
    },
    async type(text) {
      await phone.tap('[inputmode], input');
      await page.send('Input.insertText', { text });
    },
    go: (path) => page.send('Page.navigate', { url: url + path }),
    slowDown: () => page.send('Emulation.setCPUThrottlingRate', { rate: SLOWER }),
  };
  const screen = { width: 390, height: 844, deviceScaleFactor: 2, mobile: true };
  await page.send('Emulation.setDeviceMetricsOverride', screen);
  await page.send('Emulation.setTouchEmulationEnabled', { enabled: true });
  await passConsent(page, url);
  await page.prepare(equip);
  await phone.go('/');
  await phone.press('Maybe later');
  return phone;
}

/** What `measure` gives for each of so many runs, each in a browser of its own. */
export async function onPhones(url, runs, measure) {
  const results = [];
  for (let run = 0; run < runs; run++) {
    const page = await openPage();
    results.push(await openPhone(page, url).then(measure).finally(page.close));
  }
  return results;
}
