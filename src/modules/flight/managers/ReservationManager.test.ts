/*
 * Exercises the booking steps, the stored copy of a reservation and the booking request. The copy
 * lives in two places, the phone's storage and `reservationStorage` in the shared manager. Only
 * the stored one is removed before each test; the one in memory carries over until a test saves,
 * reads or removes it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { StorageManager } from '@/core/device/StorageManager';
import { startServices } from '../../../../test/services';
import { Reservation } from '../models/booking/Reservation';
import { ReservationManager } from './ReservationManager';

await startServices();
/**
 * Has to equal the manager's `RESERVATION_INFO`, or the tests would look at another entry.
 */
const KEY = 'reservation_info';
const storage = StorageManager.default;
beforeEach(() => storage.removeData([KEY]));

const extra = { category: 'BAGGAGE', price: 400 };
const passenger = {
  uuid: 'p1',
  type: 'adult',
  title: 'Mr',
  firstname: 'SOMCHAI',
  lastname: 'JAIDEE',
  birthDate: '1990-05-12',
  passport: { number: 'AA1234567', expiryDate: '2031-01-01', issuingCountry: { id: 1, code: 'TH' } },
  mileage: '12345',
  mileageProgram: { id: 2, name: 'Orchid Miles' },
};
/**
 * The same traveller flies both journeys, and extras are put on the second only, so a check of the
 * first journey alone would miss them.
 */
const reservation = (availableSSRsToPurchase: object[] = []) =>
  new Reservation({
    id: 'a',
    contactInfo: { firstname: 'SOMCHAI', phoneNumber: '0812345678', email: 'a@b.co' },
    journeys: [{ bookingInfo: [{ passenger }] }, { bookingInfo: [{ passenger, availableSSRsToPurchase }] }],
  });

it('a booking has a step for extras only when there are any to buy', () => {
  const steps = (held?: Reservation) => ReservationManager.getProgressSteps(held).map(({ type }) => type);
  expect(steps(reservation([extra]))).toEqual(['booking', 'addon', 'confirmation', 'payment']);
  expect(steps(reservation())).toEqual(['booking', 'confirmation', 'payment']);
  expect(steps()).toEqual([]);
});

it('the copy gives travellers and contact back, without the catalogue of extras', async () => {
  const before = reservation([extra]);
  await ReservationManager.saveReservationToStorage(before);
  // Saving keeps the very object it was given; only the text in storage is stripped of extras.
  expect(ReservationManager.reservationStorage).toBe(before);
  expect(await storage.getData(KEY)).not.toContain('BAGGAGE');
  await ReservationManager.getReservationStorage();
  const after = ReservationManager.reservationStorage;
  // A round trip through JSON leaves plain values, so the saved record and the one read back
  // compare by content.
  const values = (record?: Reservation) => JSON.parse(JSON.stringify([record?.passengers, record?.contactInfo]));
  expect(values(after)).toEqual(values(before));
  await ReservationManager.removeReservationToStorage();
  expect(await ReservationManager.getReservationStorage()).toBeUndefined();
  expect(ReservationManager.reservationStorage).toBeUndefined();
});

it('what is forgotten does not come back with a write or a read that was under way', async () => {
  // The real methods are taken before the spies replace them, so the slowed versions can still
  // reach storage.
  const [{ setData, getData }, slow] = [storage, () => new Promise((done) => setTimeout(done, 5))];
  vi.spyOn(storage, 'setData').mockImplementationOnce((pairs) => slow().then(() => setData.call(storage, pairs)));
  const written = ReservationManager.saveReservationToStorage(reservation());
  // The write is still waiting when forgetting starts. It puts the reservation back once it ends,
  // and the removal queued behind it clears both places.
  await Promise.all([written, ReservationManager.forgetTravellers()]);
  expect([ReservationManager.reservationStorage, await storage.getData(KEY)]).toEqual([undefined, undefined]);

  await ReservationManager.saveReservationToStorage(reservation());
  // The text is fetched before the pause, so the read already holds the old copy while the removal
  // waits for its turn.
  vi.spyOn(storage, 'getData').mockImplementationOnce(async (key) => {
    const text = await getData.call(storage, key);
    await slow();
    return text;
  });
  await Promise.all([ReservationManager.getReservationStorage(), ReservationManager.forgetTravellers()]);
  expect(ReservationManager.reservationStorage).toBeUndefined();
});

it('a phone that keeps nothing, or keeps it broken, stops nobody', async () => {
  const held = reservation();
  await ReservationManager.saveReservationToStorage(held);
  // Parsing throws before `reservationStorage` is assigned, so the read gives nothing while the
  // record in memory stays.
  await storage.setData([[KEY, '{broken']]);
  expect(await ReservationManager.getReservationStorage()).toBeUndefined();
  // Both calls below swallow the failure. Each changes the memory only after storage has
  // succeeded, which is why `held` survives a failed save and a failed removal.
  vi.spyOn(storage, 'setData').mockRejectedValue(new Error('full'));
  vi.spyOn(storage, 'removeData').mockRejectedValue(new Error('locked'));
  await ReservationManager.saveReservationToStorage(reservation());
  await ReservationManager.removeReservationToStorage();
  expect(ReservationManager.reservationStorage).toBe(held);
});

it('books with what was chosen, or with nothing', async () => {
  const { calls } = vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ data: { key: 'WF1' } })).mock;
  expect((await ReservationManager.reserve('a')).key).toBe('WF1');
  // A list of coupons is sent as a list, and -1 goes out as it is instead of counting as no
  // choice.
  await ReservationManager.reserve('a', ['FLY', 'SUN'], -1, 'tax');
  expect(calls.map(([, options]) => JSON.parse(String(options?.body)))).toEqual([
    { reservationId: 'a', couponCode: '', kudoraId: null, taxInvoiceKey: '' },
    { reservationId: 'a', couponCode: ['FLY', 'SUN'], kudoraId: -1, taxInvoiceKey: 'tax' },
  ]);
});
