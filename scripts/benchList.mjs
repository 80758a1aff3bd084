// Part of `npm run bench`: whether a result list can be read while 2,000 flight offers come in, on a slow phone.

const SLOWER = 4;
const STREAM = { offers: 2000, ms: 3000, messages: 15 };
/** A frame that began so long after the one before (ms) is late: at 60 a second they are 17 apart. */
const LATE = 25;

/** Runs in the page: notes when every frame began and how long the page was held up. */
function watch() {
  const seen = { frames: [], blocks: [] };
  window.seen = seen;
  new PerformanceObserver((list) => {
    for (const { startTime, duration } of list.getEntries()) seen.blocks.push({ startTime, duration });
  }).observe({ type: 'longtask' });
  const frame = (now) => {
    seen.frames.push(now);
    requestAnimationFrame(frame);
  };
  requestAnimationFrame(frame);
}

const plan = (url, stream) =>
  fetch(`${url}/_sandbox/flight-streams`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(stream),
  });

async function openSearch(page, url) {
  const press = (name) => page.getByText(name, { exact: true }).first().click();
  await page.goto(url);
  for (const name of ['English', 'Next', 'Accept all', 'Maybe later', 'Flights']) await press(name);
  await page.getByRole('button', { name: 'Search flights', exact: true }).waitFor();
}

/** One search that is scrolled until it ends, and a filter over all that it found. */
async function measure(browser, url) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });
  const page = await context.newPage();
  await openSearch(page, url);
  const chrome = await context.newCDPSession(page);
  await chrome.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await plan(url, STREAM);
  await page.getByRole('button', { name: 'Search flights', exact: true }).click();
  await page.getByText('Details', { exact: true }).first().waitFor();
  await page.evaluate(watch);
  const scroll = (yDistance) =>
    chrome.send('Input.synthesizeScrollGesture', { x: 195, y: 500, yDistance, speed: 1200, gestureSourceType: 'touch' });
  for (let way = 0; way < 3; way++) await scroll(way === 2 ? 1500 : -1500);
  const { frames, blocks } = await page.evaluate('window.seen');
  await page.getByText(`(${STREAM.offers})`).waitFor();
  await context.close();
  const late = frames.filter((now, n) => n > 0 && now - frames[n - 1] > LATE).length;
  return {
    block: Math.max(0, ...blocks.map(({ duration }) => duration)),
    late: (100 * late) / frames.length,
    frames: frames.length,
    blocks: blocks.map(({ duration }) => Math.round(duration)).join(' '),
  };
}

export async function measureList(browser, url, runs = 5) {
  for (let run = 0; run < runs; run++) console.log(JSON.stringify(await measure(browser, url)));
}
