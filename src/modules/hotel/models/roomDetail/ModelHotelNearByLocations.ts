/*
 * Holds one group of places near a hotel under its heading, each with a distance that is converted
 * only when a screen asks for it in a certain unit.
 */
import { Fields } from '@/core/network/Fields';
import { distanceIn } from '../content/distanceIn';

export class ModelItemhotelNearByLocation {
  readonly key: string;
  /** The distance in metres. */
  readonly distance: number;
  readonly unit: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.key = fields.text('locationName');
    this.distance = fields.number('distance');
    this.unit = fields.text('unit');
  }

  /**
   * For 3218 metres and "Mi" the result is distance "2" and unit "mi".
   */
  getUnitApp(unitId: string) {
    return distanceIn(unitId, this.distance, this);
  }
}

/** The places of one kind around a hotel. */
export class ModelHotelNearByLocations {
  readonly items: readonly ModelItemhotelNearByLocation[];

  constructor(
    readonly headerKey: string,
    entries: readonly unknown[],
  ) {
    this.items = entries.map((entry) => new ModelItemhotelNearByLocation(entry));
  }
}
