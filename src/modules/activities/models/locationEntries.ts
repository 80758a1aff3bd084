import { t } from '@/core/locale/Translations';
import { settings } from '@/core/settings';
import type { ActivityDetail } from './ActivityDetail';
import type { ActivityRoute, Coordinates, RoutePoint } from './ActivityPlaces';
import { placeLine } from './placeLine';

/** One board of the location tab. */
export interface LocationEntry {
  readonly title: string;
  /** "ADDRESS", "OPENING", or the type of a point. */
  readonly locationType: string;
  readonly detail: string;
  readonly map?: Coordinates;
}

const WEEK = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];

const entry = (locationType: string, detail: string, map?: Coordinates): LocationEntry => ({
  title: t(locationType),
  locationType,
  detail,
  map,
});

/** Whether the days follow one another within one week. */
const detectDistance = (days: readonly string[]) =>
  days.every((day, place) => day === WEEK[WEEK.indexOf(days[0] ?? '') + place]);

function dayLabel(days: readonly string[]): string {
  const names = days.map((day) => t(`activity.sub.7day.${day.toLowerCase()}`));
  if (names.length === 0) return '';
  return `${names.length > 1 && detectDistance(days) ? `${names[0]} - ${names.at(-1)}` : names.join(' & ')}  `;
}

function pointEntry({ order, type, address, city, geolocation }: RoutePoint): LocationEntry {
  const place = [address, city].filter(Boolean).join(', ');
  return entry(type || 'ADDRESS', place ? `${order ? `${order}) ` : ''}${place}` : '-', geolocation);
}

/** The points of the first route, or the town where there is no route; then the opening hours. */
export function genLocation(detail: ActivityDetail): readonly LocationEntry[] {
  const { routes, opened } = detail.places;
  const points = routes[0]?.points?.filter(({ address, city, geolocation }) => address || city || geolocation);
  const hours = opened
    .filter(({ openingTime, closeTime }) => openingTime && closeTime)
    .map(({ weekDays, openingTime, closeTime }) =>
      entry('OPENING', `${dayLabel(weekDays)}${openingTime} - ${closeTime}`),
    );
  return [...(points?.map(pointEntry) ?? [entry('ADDRESS', placeLine(detail))]), ...hours];
}

/** "Your visit (from 09:00 to 17:00 8 hours)" */
export function renderPointOfInterestItem({ timeFrom, timeTo, duration }: ActivityRoute): string {
  const hours = duration / 3600;
  const parts = [
    timeFrom && `${t('activity.itinerary.from')} ${timeFrom}`,
    timeTo && `${t('activity.itinerary.to')} ${timeTo}`,
    hours && `${hours} ${t('activity.itinerary.hours', { count: hours })}`,
  ].filter(Boolean);
  return t('activity.point.of.interest') + (parts.length ? ` (${parts.join(' ')})` : '');
}

/** The service's text stays one segment of the address, whatever it holds. */
export const mapLink = (text: string, { latitude, longitude }: Coordinates): string =>
  `${settings.hosts.maps}/maps/search/${encodeURIComponent(text)}/@${latitude},${longitude},15z`;
