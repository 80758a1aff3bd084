import { Fields } from '@/core/network/Fields';
import { type Favourites, HotelData } from './HotelData';

class HotelFavDataModel {
  readonly hotelFavData: Favourites;

  /** Fails without the list: taking it for empty would wipe the member's favourites at the next heart. */
  constructor(jsonData: unknown) {
    const pairs = new Fields(jsonData).value('dataHotel');
    if (!Array.isArray(pairs)) throw new Error('The favourites cannot be read');
    this.hotelFavData = new Map(pairs.filter(Array.isArray).map(([id, entry]) => [String(id), new HotelData(entry)]));
  }
}

class HotelAttributes {
  readonly jsonData: Favourites;
  readonly userID: string;

  constructor(attributes: unknown) {
    const fields = new Fields(attributes);
    this.jsonData = new HotelFavDataModel(fields.value('jsonData')).hotelFavData;
    this.userID = fields.text('userID');
  }
}

/** The record in which the member service keeps a member's favourite hotels. */
export class Favorite {
  readonly id: string;
  readonly attributes: HotelAttributes;

  constructor(record: unknown) {
    const fields = new Fields(record);
    this.id = fields.text('id');
    this.attributes = new HotelAttributes(fields.value('attributes'));
  }
}
