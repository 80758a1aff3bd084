/*
 * Gathers what a page shows about a hotel from two levels of one reply: the name, address, stars,
 * place and score come from a nested record, the pictures from the record around it. The score
 * passes through scoreConvert, which decides whether there is one to show.
 */
import { Fields } from '@/core/network/Fields';
import { ModelImage } from '../ModelImage';
import { scoreConvert } from '../scoreConvert';
import { ModelImageGroup } from './ModelImageGroup';
import { ModelLocationPoint } from './ModelLocationPoint';

/** A hotel's name, place and pictures. */
export class ModelHotelInfo {
  readonly hotelId: string;
  readonly hotelName: string;
  readonly hotelAddress: string;
  readonly hotelDescription: string;
  readonly hotelStar: number;
  readonly regionName: string;
  readonly locationPoint: ModelLocationPoint;
  /** Neither is set for a score that is too low to be shown. */
  readonly score?: number;
  readonly scoreKey?: string;
  readonly popularImages: readonly ModelImage[];
  readonly hotelImage: readonly ModelImageGroup[];

  /**
   * The header names the nested record, so replies that keep the hotel under another field can use
   * the same class.
   */
  constructor(data?: unknown, header = 'hotelInfo') {
    const fields = new Fields(data);
    const hotel = fields.record(header);
    this.hotelId = hotel.text('hotelId');
    this.hotelName = hotel.text('hotelName');
    this.hotelAddress = hotel.text('hotelAddress');
    this.hotelDescription = hotel.text('hotelDescription');
    this.hotelStar = hotel.number('hotelStar');
    this.regionName = hotel.text('regionName');
    this.locationPoint = new ModelLocationPoint(hotel.value('locationPoint'));
    // The number and its label key come from one conversion, so they belong together.
    const review = scoreConvert(hotel.number('score'));
    this.score = review.score;
    this.scoreKey = review.scoreKey;
    // Read from the outer record; looking for it under the header would miss it.
    this.popularImages = fields.list('popularImages').map((address) => new ModelImage(address));
    this.hotelImage = fields.list('hotelImage').map((group) => new ModelImageGroup(group));
  }
}
