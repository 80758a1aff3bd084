/*
 * Checks the flight service's plain HTTP answers against a running sandbox, and the offer finder
 * directly. One server serves the whole file. Offers are picked with `findOffers` in this process
 * and their keys are sent over HTTP, which works because a key alone is enough to rebuild its
 * offer.
 */
import { beforeAll, expect, it } from 'vitest';
import { startSandbox } from '../server.ts';
import { findOffers } from './offers.ts';

let url = '';
beforeAll(async () => {
  const sandbox = await startSandbox();
  url = sandbox.url;
  // Vitest runs a function returned from `beforeAll` once the tests are over, so the server stops
  // there.
  return sandbox.stop;
});
/**
 * Reads the body whatever the HTTP status, so refusals can be checked through the `status` in
 * their JSON.
 */
const ask = async (path: string, headers = {}) => (await fetch(`${url}/flight/api/${path}`, { headers })).json();

it.each([
  ['toky', ['city TYO']],
  ['กรุงเทพ', ['city BKK']],
  ['hnd', ['airport HND']],
  ['Chiang', ['airport CNX', 'airport CEI']],
  ['korea', ['city SEL', 'airport PUS']],
  [' ', []],
  ['atlantis', []],
])('finds the places for %j', async (keyword, places) => {
  const { data } = await ask(`airports?per_page=10&keyword=${encodeURIComponent(keyword)}`);
  expect(data.data_list.map(({ type, code }: Record<string, string>) => `${type} ${code}`)).toEqual(places);
});

it('tells what is on board and what the fare allows, for whichever journey a leg is', async () => {
  const offers = findOffers({ from: 'BKK', to: 'CNX', day: '2027-03-05', cabin: 'ECONOMY' });
  const [small, large] = ['Heron', 'Swift'].map(
    (name) => offers.find(({ shown }) => shown[0]?.first.aircraft.startsWith(name))?.key ?? '',
  );
  // These offers show a single trip, so journey 1 does not exist in them and falls back to the
  // first.
  const facility = async (key = '') =>
    (await ask(`facility?bookingKey=${encodeURIComponent(key)}&journeyIndex=1&segmentIndex=0`)).data;
  expect(await facility(small)).toMatchObject({ baggage: { available: false, items: [] }, meal: { available: false } });
  expect((await facility(large)).baggage.items).toContainEqual({
    passengerType: 'adult',
    baggageType: 'PERSONAL_BAGGAGE',
    piece: 1,
    weight: 0,
  });
  const rules = (headers = {}) =>
    ask(`farerules?bookingKey=${encodeURIComponent(large ?? '')}&journeyIndex=1`, headers);
  const [english, thai] = [await rules(), await rules({ lang: 'th' })].map(({ data }) => data.rules);
  expect(english.length).toBeGreaterThan(1);
  expect(thai[0]).toMatch(/^การคืนเงิน/);
});

it('sells no trip that passes through the city where it begins or ends', () => {
  const offers = findOffers({ from: 'LHR', to: 'BKK*', day: '2027-03-05', cabin: 'ECONOMY' });
  // Every flight after the first starts at a stop, so `slice(1)` keeps the stops and drops the
  // origin.
  const stops = offers.flatMap(({ shown }) => shown.flatMap(({ flights }) => flights.slice(1).map(({ from }) => from)));
  // Without a stop in the list, the next check would pass with nothing tested.
  expect(stops.length).toBeGreaterThan(0);
  expect(stops.filter(({ city }) => city === 'LON' || city === 'BKK')).toEqual([]);
});

it.each(['nonsense', '270305E/BKK.Z9999.CNX', '270305E/BKK', '~~~'])('knows no offer %j', async (key) => {
  expect(await ask(`trip/${encodeURIComponent(key)}/detail`)).toMatchObject({ status: 404 });
  expect((await ask(`search/split/${encodeURIComponent(key)}`)).data.data_list).toEqual([]);
});
