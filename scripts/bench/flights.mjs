import { byId, onPhones, SLOWER } from './phone.mjs';
import { report } from './report.mjs';
import { reportScrolling, timeScrolling } from './scrolling.mjs';

const STREAM = { offers: 2000, ms: 3000, messages: 15 };
const OFFER = byId('offer');
const ALL = `(${STREAM.offers})`;

/**
 * Runs in the page: how long after the next touch a frame is painted in which the filter screen is gone, the number of
 * offers is no longer `before`, and flights without a stop fill the screen.
 */
async function timeFilter(offer, before) {
  const showing = (text) => [...document.querySelectorAll('[dir]')].filter((element) => element.textContent === text);
  const [button] = showing('Done');
  const isFiltered = () => {
    if (button.checkVisibility({ opacityProperty: true }) || showing(before).length > 0) return false;
    const cards = [...window.listOf(offer).querySelectorAll(offer)];
    return (
      cards.every((card) => card.textContent.includes('Direct')) &&
      cards.some((card) => card.getBoundingClientRect().bottom + 16 >= innerHeight)
    );
  };
  const { time } = await window.lifted();
  for (let frame = 0; frame < 300; frame++) {
    await window.painted();
    const now = performance.now();
    if (isFiltered()) return now - time;
  }
  throw new Error('The filtered list never came');
}

/** Chooses flights without a stop, and confirms that after so long a look (ms). */
async function filter(phone, look) {
  await phone.press('Stops');
  await phone.press('Direct');
  const [ms] = await Promise.all([phone.evaluate(timeFilter, OFFER, ALL), phone.press('Done', look)]);
  return ms;
}

async function measure(phone, url) {
  await phone.tap('Flights');
  await phone.see('Search flights');
  await phone.slowDown();
  await fetch(`${url}/_sandbox/flight-streams`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(STREAM),
  });
  const scrolling = await timeScrolling(phone, OFFER, {
    async open() {
      await phone.press('Search flights');
      await phone.see('Details');
    },
    isWhole: () => phone.see(ALL),
  });
  const paused = await filter(phone);
  await phone.tap('Stops', 'Direct', 'Done');
  await phone.see(ALL);
  return { ...scrolling, paused, hurried: await filter(phone, 0) };
}

/** Whether a result list can be read while its offers come in on a slow phone, and how fast it is filtered. */
export async function benchFlights(url, runs) {
  const results = await onPhones(url, runs, (phone) => measure(phone, url));
  const all = (name) => results.map((result) => result[name]);
  console.log(`\nA list that grows to ${STREAM.offers} flight offers while it scrolls, ${SLOWER} times slower:`);
  reportScrolling(results);
  report('ms from confirming a filter to the painted list, after a pause in which that is drawn', all('paused'), 50);
  report('ms for the same without the pause', all('hurried'));
}
