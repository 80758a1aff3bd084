import { Fields } from '@/core/network/Fields';

/** A favourite hotel, as the screen with its heart showed it. */
export interface HotelFavEntry {
  readonly hotelId: string;
  /** The search that it was seen in. */
  readonly searchId?: string;
  /** The day on which the stay of that search begins. */
  readonly checkIn?: string;
  readonly hotelName?: string;
  readonly image?: string;
  readonly star?: number;
  readonly regionName?: string;
  readonly icon?: string;
  readonly currencySymbol?: string;
  readonly sellingPrice?: number;
  readonly strikethroughPrice?: number | null;
}

/** The favourites by hotel id, the newest last. */
export type Favourites = ReadonlyMap<string, HotelFavEntry>;

/** A favourite that was kept. A member's outlives its search, so that is not read. */
export class HotelData implements HotelFavEntry {
  readonly hotelId: string;
  readonly hotelName: string;
  readonly image: string;
  readonly star?: number;
  readonly regionName: string;
  readonly icon: string;
  readonly currencySymbol: string;
  readonly sellingPrice?: number;
  readonly strikethroughPrice?: number;

  constructor(record?: unknown) {
    const fields = new Fields(record);
    this.hotelId = fields.text('hotelId');
    this.hotelName = fields.text('hotelName');
    this.image = fields.text('image');
    this.star = fields.optionalNumber('star');
    this.regionName = fields.text('regionName');
    this.icon = fields.text('icon');
    this.currencySymbol = fields.text('currencySymbol');
    this.sellingPrice = fields.optionalNumber('sellingPrice');
    this.strikethroughPrice = fields.optionalNumber('strikethroughPrice');
  }
}
