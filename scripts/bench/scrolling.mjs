import { report } from './report.mjs';

/** Points down the list, and some way back; points a second. */
const WAYS = [3000, -1000];
const SPEED = 1200;
const FRAME = 1000 / 60;
/** A frame of the page that began so long (ms) after the one before has missed its turn. */
const LATE = 25;

/**
 * Scrolls by a wheel that the browser turns itself. Its own finger moves nothing without a window, and touches sent
 * from here stand still while the page is busy, as no finger does.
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
function watch(card, late) {
  const began = performance.mark('began').startTime;
  const blocks = [0];
  const observer = new PerformanceObserver((list) => blocks.push(...list.getEntries().map(({ duration }) => duration)));
  observer.observe({ type: 'longtask' });

  const list = window.listOf(card);
  const from = list.scrollTop;
  const seen = { frames: 0, lateFrames: 0, blankMs: 0 };
  let before;
  let request = requestAnimationFrame(function look(time) {
    seen.frames++;
    if (before && time - before.time > late) seen.lateFrames++;
    const y = list.scrollTop;
    // Until this frame the screen has shown the cards of the one before. The header lies over what precedes the first.
    if (before && (before.bottom + 16 < y + innerHeight || before.top > y + 200)) seen.blankMs += time - before.time;
    const boxes = [...list.querySelectorAll(card)].map((row) => row.getBoundingClientRect());
    const [top, bottom] = [Math.min(...boxes.map((box) => box.top)), Math.max(...boxes.map((box) => box.bottom))];
    before = { time, top: y + top, bottom: y + bottom };
    request = requestAnimationFrame(look);
  });
  window.watched = () => {
    cancelAnimationFrame(request);
    observer.disconnect();
    const ms = performance.mark('ended').startTime - began;
    return { ...seen, ms, scrolled: list.scrollTop - from, block: Math.max(...blocks) };
  };
}

/** The frames that were due and not shown, or shown with a part of the page missing, by the browser's own account. */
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

/** Scrolls the list of these cards, once `open` has brought it up, and watches it until `isWhole` has settled too. */
export async function timeScrolling(page, card, { open, isWhole } = {}) {
  const recorded = await page.trace('disabled-by-default-devtools.timeline.frame', 'blink.user_timing');
  await open?.();
  await page.evaluate(watch, card, LATE);
  for (const points of WAYS) await scroll(page, points);
  await isWhole?.();
  const { ms, frames, lateFrames, blankMs, scrolled, block } = await page.evaluate(() => window.watched());
  if (scrolled < 0.9 * (WAYS[0] + WAYS[1])) throw new Error(`The list scrolled only ${scrolled} points`);
  const missed = missedFrames(await recorded()) + blankMs / FRAME;
  return { block, missed: (100 * missed) / (ms / FRAME), late: (100 * lateFrames) / frames };
}

export function reportScrolling(results) {
  const all = (name) => results.map((result) => result[name]);
  report('ms, the longest block of the page (0: none over 50)', all('block'), 100);
  report('frames in 100 that the screen missed, or that lacked a card', all('missed'), 3);
  report('frames in 100 of the page itself that began late; the screen scrolls on meanwhile', all('late'));
}
