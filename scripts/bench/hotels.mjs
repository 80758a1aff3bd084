import { onPhones, SLOWER } from './phone.mjs';
import { openList, products } from './products.mjs';
import { reportScrolling, timeScrolling } from './scrolling.mjs';

const HOTELS = 300;
/** No card is lower (points). */
const CARD = 380;
const { card } = products.Hotels;

/** Runs in the page: hurries down the list until it is so long and grows no more, and goes back to its middle. */
async function loadAll(card, least) {
  const list = window.listOf(card);
  const wait = (ms) => new Promise((done) => setTimeout(done, ms));
  const end = Date.now() + 60_000;
  for (let height = 0; height < least || height !== list.scrollHeight; await wait(height < least ? 50 : 500)) {
    if (Date.now() > end) throw new Error(`The list ends after ${height} points`);
    height = list.scrollHeight;
    list.scrollTop = height;
  }
  list.scrollTop = list.scrollHeight / 2;
  // No finger jumps so far: the cards that it called for are drawn before the watch begins.
  await wait(1000);
  await new Promise((idle) => requestIdleCallback(idle));
}

async function measure(phone) {
  await openList(phone, 'Hotels');
  await phone.see(`(${HOTELS})`);
  await phone.evaluate(loadAll, card, HOTELS * CARD);
  await phone.slowDown();
  return timeScrolling(phone, card);
}

/** Whether a long list with pictures can be read on a slow phone. */
export async function benchHotels(url, runs) {
  const results = await onPhones(url, runs, measure);
  console.log(`\nThe middle of a list of ${HOTELS} hotels with pictures while it scrolls, ${SLOWER} times slower:`);
  reportScrolling(results);
}
