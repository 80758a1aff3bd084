import { byId, onPhones } from './phone.mjs';
import { openList, products } from './products.mjs';
import { report } from './report.mjs';

const [EARLY, ROUNDS] = [2, 10];

async function visit(phone, name, isFilled) {
  const { open, detail } = products[name];
  await openList(phone, name, isFilled);
  await phone.tap(...open);
  await phone.see(detail);
  // The last way back may have been taken already: then the tab bar is there.
  while (!(await phone.shows(byId('first-content')))) await phone.tap(/^(Back|Home)$/);
}

/** MB that are still held. */
async function heapOf(phone) {
  // What one pass frees may be all that held something else.
  for (let pass = 0; pass < 3; pass++) await phone.send('HeapProfiler.collectGarbage');
  return (await phone.send('Runtime.getHeapUsage')).usedSize / 1e6;
}

async function measure(phone) {
  const heaps = [];
  for (let round = 1; round <= ROUNDS; round++) {
    for (const name of Object.keys(products)) await visit(phone, name, round > 1);
    if (round === EARLY || round === ROUNDS) heaps.push(await heapOf(phone));
  }
  return heaps;
}

/** Whether closed screens let go of what they held. */
export async function benchHeap(url) {
  const [[early, late]] = await onPhones(url, 1, measure);
  console.log("\nThe heap, after rounds of opening and closing every product's list and detail:");
  report(`MB after ${EARLY} rounds`, [early]);
  report(`MB after ${ROUNDS} rounds`, [late]);
  report('times as much', [late / early], 1.2);
}
