/*
 * Adds to the inherited stay what identifies a returned search: its id, its place and its
 * coordinates, which may be missing.
 */
import { Fields } from '@/core/network/Fields';
import { DataSearchHotel } from '../DataSearchHotel';
import { type StayInterval, stayInterval } from '../stayDays';

/** A search as the service tells it back. */
export class Search extends DataSearchHotel {
  readonly searchId: string;
  readonly latitude?: number;
  readonly longitude?: number;
  readonly placeName: string;
  readonly placeType: string;
  readonly calenDarInterval: Readonly<StayInterval>;

  constructor(record?: unknown) {
    super(record);
    const fields = new Fields(record);
    this.searchId = fields.text('searchId');
    this.latitude = fields.optionalNumber('latitude');
    this.longitude = fields.optionalNumber('longitude');
    this.placeName = fields.text('placeName');
    this.placeType = fields.text('placeType');
    // Uses the days that the parent constructor has set, and stays empty unless both can be read.
    this.calenDarInterval = stayInterval(this.checkIn, this.checkOut);
  }
}
