/*
 * Checks that bannerRow shows dates and times by the offset written in them, not by the zone of
 * the device.
 */
import { expect, test, vi } from 'vitest';
import { SearchResult } from '../models/results/SearchResult';
import { bannerRow } from './bannerRow';

test('a flight that leaves Tokyo after midnight keeps its day on a phone in Thailand', () => {
  vi.stubEnv('TZ', 'Asia/Bangkok');
  // In Bangkok this moment is 23:30 on 4 March, so converting to device time would change both day
  // and hour.
  const departureDate = '2026-03-05T01:30:00+09:00';
  const flightDetail = { departureDatetime: departureDate, arrivalDatetime: '2026-03-05T06:10:00+07:00' };
  const offer = new SearchResult({ departureDate, journeys: [{ segments: [{ flightDetail }] }] });
  expect(bannerRow(offer)).toMatchObject({ dateTime: '5 Mar 26', fromTime: '01:30', toTime: '06:10' });
});
