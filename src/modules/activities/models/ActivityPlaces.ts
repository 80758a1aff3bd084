/*
 * Reads the parts of an activity's detail that tell of place and time: routes, opening periods,
 * starting points and end points. The constructor takes the same reply as the detail itself and
 * follows dotted paths into its nested records. `readPoint` flattens the place that a route point
 * refers to.
 */
import { Fields } from '@/core/network/Fields';

export interface Coordinates {
  readonly latitude: number;
  readonly longitude: number;
}

export interface RoutePoint {
  /** 0 for none. */
  readonly order: number;
  readonly type: string;
  readonly address: string;
  readonly city: string;
  readonly geolocation?: Coordinates;
}

export interface ActivityRoute {
  readonly timeFrom: string;
  readonly timeTo: string;
  /** Seconds. */
  readonly duration: number;
  /**
   * Undefined when the route has no `points` at all, as distinct from an empty list.
   */
  readonly points?: readonly RoutePoint[];
}

export interface OpeningPeriod {
  /** "MONDAY" to "SUNDAY". */
  readonly weekDays: readonly string[];
  readonly openingTime: string;
  readonly closeTime: string;
}

/**
 * The place's own type wins; the point's type steps in when that is empty.
 */
function readPoint(point: Fields): RoutePoint {
  const place = point.record('pointOfInterest');
  // A position needs both numbers, so one alone gives none. The test below is against undefined
  // because 0 is a valid latitude or longitude.
  const [latitude, longitude] = [
    place.optionalNumber('geolocation.latitude'),
    place.optionalNumber('geolocation.longitude'),
  ];
  return {
    order: point.number('order'),
    type: place.text('type') || point.text('type'),
    address: place.text('address'),
    city: place.text('city'),
    geolocation: latitude === undefined || longitude === undefined ? undefined : { latitude, longitude },
  };
}

/** Where and when an activity takes place, read from its detail. */
export class ActivityPlaces {
  readonly routes: readonly ActivityRoute[];
  readonly opened: readonly OpeningPeriod[];
  readonly startingPoints: readonly { readonly country: string; readonly pickupInstructions: readonly string[] }[];
  readonly endPoints: readonly string[];

  constructor(detail?: unknown) {
    const fields = new Fields(detail);
    // Shared by the pickup instructions of a start and the end points, which both keep their text
    // in `description`.
    const descriptions = (of: Fields, path: string) => of.records(path).map((each) => each.text('description'));
    this.routes = fields.records('routes').map((route) => ({
      timeFrom: route.text('timeFrom'),
      timeTo: route.text('timeTo'),
      duration: route.number('duration'),
      points: route.has('points') ? route.records('points').map(readPoint) : undefined,
    }));
    this.opened = fields.records('scheduling.opened').map((period) => ({
      weekDays: period.texts('weekDays'),
      openingTime: period.text('openingTime'),
      closeTime: period.text('closeTime'),
    }));
    this.startingPoints = fields.records('location.startingPoints').map((start) => ({
      country: start.text('meetingPoint.country.name'),
      pickupInstructions: descriptions(start, 'pickupInstructions'),
    }));
    this.endPoints = descriptions(fields, 'location.endPoints');
  }
}
