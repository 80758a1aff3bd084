import { cities } from './places.ts';

const HOUR = 3_600_000;

const zones: Record<string, string> = {
  TH: 'Asia/Bangkok',
  JP: 'Asia/Tokyo',
  KR: 'Asia/Seoul',
  HK: 'Asia/Hong_Kong',
  TW: 'Asia/Taipei',
  SG: 'Asia/Singapore',
  MY: 'Asia/Kuala_Lumpur',
  ID: 'Asia/Makassar', // Bali
  VN: 'Asia/Ho_Chi_Minh',
  CN: 'Asia/Shanghai',
  AE: 'Asia/Dubai',
  GB: 'Europe/London',
  FR: 'Europe/Paris',
  CH: 'Europe/Zurich',
  AU: 'Australia/Sydney',
};
const zoneOf = new Map(cities.map(({ code, country }) => [code, zones[country] ?? 'UTC']));

const readers = new Map<string, Intl.DateTimeFormat>();
const known = new Map<string, number>();

/** How far the clocks of a city or a country are ahead of UTC on that day, in milliseconds. */
function offset(place: string, moment: number): number {
  const zone = zoneOf.get(place) ?? zones[place] ?? 'UTC';
  const key = `${zone} ${Math.floor(moment / (24 * HOUR))}`;
  const found = known.get(key);
  if (found !== undefined) return found;
  const reader =
    readers.get(zone) ?? new Intl.DateTimeFormat('en', { timeZone: zone, timeZoneName: 'longOffset', hour: 'numeric' });
  readers.set(zone, reader);
  const name = reader.formatToParts(moment).find(({ type }) => type === 'timeZoneName')?.value ?? '';
  const [, sign, hours = 0, minutes = 0] = /GMT([+-])(\d\d):(\d\d)/.exec(name) ?? [];
  const ahead = (sign === '-' ? -1 : 1) * (Number(hours) + Number(minutes) / 60) * HOUR;
  known.set(key, ahead);
  return ahead;
}

/** The moment at which the clocks of a city show a minute of a day ("2026-03-05"). */
export function momentAt(city: string, day: string, minute: number): number {
  const shown = Date.parse(`${day}T00:00:00Z`) + minute * 60_000;
  return shown - offset(city, shown);
}

/** "2026-03-05T01:30:00+09:00" */
export function clockText(city: string, moment: number): string {
  const ahead = offset(city, moment);
  const minutes = Math.abs(ahead) / 60_000;
  const two = (value: number) => String(Math.floor(value)).padStart(2, '0');
  const shown = new Date(moment + ahead).toISOString().slice(0, 19);
  return `${shown}${ahead < 0 ? '-' : '+'}${two(minutes / 60)}:${two(minutes % 60)}`;
}

export const dayAt = (city: string, moment: number): string => clockText(city, moment).slice(0, 10);

/** A day as many services write it: as its midnight in UTC, which is the day before in America. */
export const midnightOf = (day: string): string => `${day}T00:00:00.000Z`;

/** The day so many days after another. */
export const dayAfter = (day: string, days = 1): string =>
  new Date(Date.parse(`${day}T00:00:00Z`) + days * 24 * HOUR).toISOString().slice(0, 10);
