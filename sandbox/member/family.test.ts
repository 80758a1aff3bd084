/*
 * Checks over HTTP that bookings add to what is known of a traveller and do not erase it. It saves
 * a full record, then updates the same person with mostly empty fields, and compares the member's
 * family in memory after each call.
 */
import { afterAll, expect, test } from 'vitest';
import { startSandbox } from '../server.ts';

const { url, world, stop } = await startSandbox();
afterAll(stop);
const member = world.members.add();
const headers = { Authorization: `Bearer ${world.members.signIn(member)}`, 'content-type': 'application/json' };
/**
 * Gives back only the HTTP status, as the results are read from `member`.
 */
const save = async (path: string, body: object) =>
  (await fetch(`${url}/CMS/personal/passenger/family/${path}`, { method: 'POST', headers, body: JSON.stringify(body) }))
    .status;

const names = { firstname: 'SUDA', firstname_en: 'SUDA', lastname: 'JAIDEE', lastname_en: 'JAIDEE' };
const phone = { ccode: '66', number: '0812345678' };
const mileage = { mileage_airline_id: 1, mileage_airline_name: 'Siam Breeze Miles', mileage_number: '123' };

test('a booking saves a traveller; another one that knows less takes nothing away', async () => {
  const passport = { title_id: 2, no: 'AA1', expire_date: '2031-05-06', nationality: { id: 1, code: 'TH' } };
  const known = { ...names, title_id: 2, birthdate: '1990-05-12', nationality_id: 1, passport, mileage };
  expect(await save('create', { ...known, contact: { phone, email: '' } })).toBe(200);
  // The copy is needed because the update changes the same object, which would otherwise be
  // compared with itself.
  const saved = structuredClone(member.family[0]);
  expect(saved).toMatchObject({ title_id: 2, passport: { no: 'AA1' }, contact: { phone: { ccode: '66' } } });

  const contact = { phone: { ccode: '', number: '' }, email: 'suda@example.com' };
  // Shows several ways to say nothing: a title of -1, an empty birthdate, a passport without a
  // number and a null mileage.
  const less = { ...names, family_id: saved?._id, title_id: -1, birthdate: '', passport: { no: '' }, mileage: null };
  expect(await save('update', { ...less, contact })).toBe(200);
  // Compares the whole family, so the e-mail must be the one difference and no second traveller
  // may appear.
  expect(member.family).toEqual([{ ...saved, contact: { ...saved?.contact, email: 'suda@example.com' } }]);
});
