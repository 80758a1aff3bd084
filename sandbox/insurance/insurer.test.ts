/*
 * Runs a sandbox server and calls its insurance and address routes over HTTP. The first cases save
 * a record for a new traveller and read it back; the others check the place names in both
 * languages.
 */
import { afterAll, expect, it } from 'vitest';
import { findOffers, seatsLeft } from '../flight/offers.ts';
import { makeReservation } from '../flight/reservations.ts';
import { dayAfter, dayAt } from '../geography/clocks.ts';
import { startSandbox } from '../server.ts';

const { url, world, stop } = await startSandbox();
afterAll(stop);
const offers = findOffers({ from: 'BKK', to: 'HKT', day: dayAfter(dayAt('BKK', Date.now()), 30), cabin: 'ECONOMY' });

const name = { firstName: 'MALI', lastName: 'SUKSAN' };
/**
 * The ids mix numbers and text on purpose of the check: `isAddress` joins them into text before
 * comparing, so both forms must pass.
 */
const address = { province: { id: 1 }, district: { id: '102' }, subDistrict: { id: 1004 } };
const record = { insured: name, beneficiary: { ...name, relationship: 'SPOUSE' }, address };

// Each row gives a change to the valid record, the status of the update and the status of the read
// after it. A refused update must leave nothing saved, hence the 404 in the last column.
it.each([
  ['a whole record', {}, 200, 200],
  ['an unknown key', { ssrKey: 'guessed' }, 404, 404],
  ['a missing name', { insured: { ...name, lastName: ' ' } }, 400, 404],
  ['an unknown relationship', { beneficiary: { ...name, relationship: 'PET' } }, 400, 404],
  ['a district of another province', { address: { ...address, province: { id: 2 } } }, 400, 404],
])('is told %s', async (_name, change, saved, read) => {
  // A new reservation for each case means that a record saved by an earlier case cannot turn an
  // expected 404 into a 200.
  const reservation = makeReservation([offers.find((offer) => seatsLeft(offer) !== 0)!.key], ['adult']);
  world.flights.reservations.set(reservation.id, reservation);
  const ssrKey = reservation.travellers[0]!.insuranceKey;
  const update = await fetch(`${url}/insurance/ruz/api/insured/update`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify([{ ssrKey, ...record, ...change }]),
  });
  const held = await fetch(`${url}/insurance/ruz/api/insured?ssrKey=${ssrKey}`);
  expect([update.status, held.status]).toEqual([saved, read]);
});

it.each(['en', 'th'])('names every place, in %s', async (locale) => {
  for (const table of ['province', 'amphur', 'district']) {
    const reply = await fetch(`${url}/utility/static-data/thailand-${table}s?locale=${locale}&pagination[limit]=9999`);
    const { data } = (await reply.json()) as { data: { attributes: Record<string, string> }[] };
    const names = data.map(({ attributes }) => attributes[`${table}_name`] ?? '');
    // An empty reply would pass the test of letters below, so the count is checked first. A
    // missing name becomes an empty text, which neither pattern accepts.
    expect(names.length).toBeGreaterThanOrEqual(77);
    const letters = locale === 'th' ? /^\p{Script=Thai}+$/u : /^[A-Z][\w() ]+$/;
    expect(names.filter((text) => !letters.test(text))).toEqual([]);
  }
});
