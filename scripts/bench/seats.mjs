import { byId, onPhones, SLOWER } from './phone.mjs';
import { report } from './report.mjs';

const TAPS = 7;
const SEAT = `${byId('cabin')} [aria-pressed]`;
/** It unfolds by itself, and pushes the seats down. */
const LEGEND = '[aria-label="What the colours mean"][aria-expanded=true]';

/** Runs in the page: how long after the next touch a frame is painted in which the seat is taken. */
async function timeSeat(selector) {
  const { time, target } = await window.lifted();
  const seat = target.closest(selector);
  for (let frame = 0; frame < 300; frame++) {
    await window.painted();
    if (seat.ariaPressed === 'true') return performance.now() - time;
  }
  throw new Error('The seat was never taken');
}

async function write(phone, fields) {
  for (const [name, text] of Object.entries(fields)) {
    await phone.evaluate((name) => document.querySelector(`input[aria-label^="${name}"]`).focus(), name);
    for (const letter of text) await phone.send('Input.insertText', { text: letter });
  }
}

/** Books a flight of the largest aircraft up to its seats. */
async function openSeats(phone) {
  const departureDate = new Date(Date.now() + 30 * 86_400_000).toISOString().slice(0, 10);
  const trip = { from: 'BKK', to: 'HKT', departureDate, adultCount: 1, cabinClass: 'ECONOMY', currency: 'THB' };
  await phone.go(`/flight/search?${new URLSearchParams(trip)}`);
  await phone.press(byId('offer'));
  await phone.tap('Continue');
  await phone.see('Your flights');
  await phone.press('Continue');
  await phone.tap(/^Add contact/, 'Ms');
  await write(phone, {
    'First name': 'Mali',
    'Last name': 'Suksan',
    'Mobile number': '0891112222',
    'E-mail': 'mali@example.com',
  });
  await phone.tap('Save');
  await phone.scrollTo(/^Adult 1/);
  await phone.tap(/^Adult 1/, 'Ms');
  await write(phone, { 'First and middle names': 'Mali', 'Last name': 'Suksan', 'Date of birth': '12051990' });
  await phone.tap('Save');
  await phone.press('Continue');
  await phone.scrollTo('Seats');
  await phone.press('Seats');
  await phone.tap('Flight 1');
  await phone.see(LEGEND);
  await phone.rest(SEAT);
}

async function measure(phone) {
  await openSeats(phone);
  await phone.slowDown();
  const times = [];
  for (let tap = 0; tap < TAPS; tap++) {
    const free = `${SEAT}[aria-pressed=false]`;
    const [ms] = await Promise.all([phone.evaluate(timeSeat, SEAT), phone.press(free)]);
    times.push(ms);
  }
  const rows = await phone.evaluate((cabin) => document.querySelector(cabin).children.length, byId('cabin'));
  return { times, rows };
}

/** How fast the largest seat map answers a tap on a slow phone. */
export async function benchSeats(url) {
  const [{ times, rows }] = await onPhones(url, 1, measure);
  console.log(`\nA seat map of ${rows} rows, ${SLOWER} times slower:`);
  report('ms from a tap to the painted seat', times, 100);
}
