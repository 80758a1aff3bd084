/*
 * Runs the lookup managers against the test services, with requests refused or answered by hand,
 * and looks at what they hold afterwards. The managers are shared by all tests here and keep their
 * lists from one to the next, so the order counts: the first test needs a list of programmes that
 * is still empty, and later ones rely on what was loaded before them. Before each test the faults
 * are cleared and the language is English again.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { session } from '@/core/session';
import { startServices } from '../../../../test/services';
import { CountryCodeManager } from './CountryCodeManager';
import { CountryManager } from './CountryManager';
import { MileageManager } from './MileageManager';
import { PassengerManager } from './PassengerManager';

const { world } = await startServices();
beforeEach(() => {
  world.faults.length = 0;
  session.locale = 'en';
});
const refuse = (path: string) => world.faults.push({ path, kind: 'refused' });
/**
 * The array goes on filling as requests are sent, so a test takes it first and counts afterwards.
 */
const calls = () => vi.spyOn(globalThis, 'fetch').mock.calls;

it('a service without frequent-flyer programmes may leave their list out', async () => {
  session.locale = 'th';
  // An answer without the list is accepted only while no programme is held, so this must run
  // before any are loaded.
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}));
  await MileageManager.init();
  expect(MileageManager.mileage).toEqual([]);
});

it('passenger types, titles and programmes come all or not at all, and once', async () => {
  // The types and titles may well arrive, but init stores them only after all three lookups have
  // succeeded.
  refuse('/mileages');
  await expect(PassengerManager.init()).rejects.toMatchObject({ success: false });
  expect(PassengerManager).toMatchObject({ initialized: false, passengerTitles: { adult: [], child: [] } });
  expect(PassengerManager.passengerTypesDictinary.size).toBe(0);

  world.faults.length = 0;
  await PassengerManager.init();
  const { passengerTitles, passengerTypesDictinary, mileagePrograms } = PassengerManager;
  expect(passengerTitles.adult.map(({ title }) => title)).toEqual(['Mr', 'Mrs', 'Ms']);
  expect(passengerTitles.infant.map(({ title }) => title)).toEqual(['Mstr', 'Miss']);
  expect([...passengerTypesDictinary.keys()]).toEqual(['adult', 'child', 'infant']);
  expect(mileagePrograms.length).toBeGreaterThan(3);

  const sent = calls();
  await PassengerManager.init();
  expect(sent).toHaveLength(0);
});

describe('frequent-flyer programmes', () => {
  it('came with the other lists, and are asked for once a language', async () => {
    const sent = calls();
    await MileageManager.init();
    expect(sent).toHaveLength(0);
    // The held list is English, so the first call asks again. The second finds Thai loaded, which
    // makes one request for two calls.
    session.locale = 'th';
    await MileageManager.init();
    await MileageManager.init();
    expect(sent).toHaveLength(1);
    expect(PassengerManager.mileagePrograms[0]).toMatchObject({
      id: 1,
      itemKey: '1',
      airline: { code: expect.any(String) },
    });
  });
  it('a failed reload answers with none and keeps the list', async () => {
    // The request fails before the held list is replaced, and getMileage turns the failure into an
    // empty answer.
    refuse('/mileages');
    expect(await MileageManager.getMileage()).toEqual([]);
    expect(MileageManager.mileage.length).toBeGreaterThan(3);
  });
});

it('countries are found by their codes, in the language of the last answer', async () => {
  expect(CountryManager.getCountryFromCode('TH')).toBeUndefined();
  await CountryManager.fetch();
  expect(CountryManager.getCountryFromCode('TH')).toMatchObject({ code: 'TH', name: 'Thailand' });
  session.locale = 'th';
  await CountryManager.fetch();
  expect(CountryManager.getCountryFromCode('TH')?.name).toBe('ไทย');
  // The case of a code counts: TH is found, th is not.
  expect(CountryManager.getCountryFromCode('th')).toBeUndefined();
  refuse('/countries');
  await expect(CountryManager.fetch()).rejects.toMatchObject({ success: false });
  expect(CountryManager.countries.length).toBeGreaterThan(10);
});

it('a Wi-Fi login page empties no list', async () => {
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}));
  await expect(CountryManager.fetch()).rejects.toMatchObject({ success: false });
  // The same empty object was accepted in the first test. Now programmes are held, so a missing
  // list is a failure and they stay.
  expect(await MileageManager.getMileage()).toEqual([]);
  expect(CountryManager.countries.length).toBeGreaterThan(10);
  expect(MileageManager.mileage.length).toBeGreaterThan(3);
});

it('phone fields begin with Thailand', async () => {
  expect(CountryCodeManager.thailand).toBeUndefined();
  await CountryCodeManager.init();
  expect(CountryCodeManager.thailand).toMatchObject({ code: '66', country: { code: 'TH' } });
});
