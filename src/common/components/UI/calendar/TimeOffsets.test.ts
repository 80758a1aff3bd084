/*
 * Checks the rental offsets against a clock held at 11:02:30, once with minutes from the service
 * and once with the request refused. The rounding depends on the current minute, so the expected
 * times hold only for that clock.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { tables } from '../../../../../sandbox/content/tables.ts';
import { startServices } from '../../../../../test/services';
import { TimeOffsets } from './TimeOffsets';

const { world } = await startServices();

beforeEach(() => {
  // Only `Date` is faked, so real timers still run while the fetch is awaited.
  vi.useFakeTimers({ now: new Date('2025-03-05T11:02:30'), toFake: ['Date'] });
});

test('the first record of a name counts', async () => {
  tables['calendar-timeoffsets'] = () => [
    { key: 'car.rental.today.forward.offset', minutes: 60 },
    { key: 'car.rental.today.forward.offset', minutes: 180 },
    { key: '', minutes: 7 },
    { key: 'time.timepicker.minute.Interval', minutes: 30 },
    { key: 'time.fix.round.offset', minutes: 0 },
  ];
  const offsets = await TimeOffsets.fetch();
  expect([offsets.step, offsets.hoursAhead, offsets.distance]).toEqual([30, 1, 30]);
  // A rounding of 0 falls back to 5: 11:02:30 goes up to 11:05, and 60 minutes more give 12:05.
  expect(offsets.firstPickUp()).toEqual(new Date('2025-03-05T12:05'));
});

test('without an answer the usual minutes hold', async () => {
  world.faults.push({ path: '/calendar-timeoffsets', kind: 'refused' });
  const offsets = await TimeOffsets.fetch();
  expect([offsets.step, offsets.hoursAhead, offsets.distance]).toEqual([15, 2, 30]);
  // Here the rounding is 15: 11:15 plus two hours is 13:15.
  expect(offsets.startLimits(new Date('2025-03-06T18:00'))).toEqual({
    min: new Date('2025-03-05T13:15'),
    max: new Date('2025-03-06T17:30:01'),
  });
});
