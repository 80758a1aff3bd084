/*
 * Reads the hotel section, whose items add a reference to the title, rating and price that
 * `PricedItem` reads from the same entry.
 */
import { Fields } from '@/core/network/Fields';
import { PricedItem } from './PricedItem';
import { SectionWithIcon } from './Section';

export class HotelContentItem extends PricedItem {
  /** The hotel's id at the hotel service. */
  readonly refID: string;

  constructor(reply?: unknown) {
    super(reply);
    this.refID = new Fields(reply).text('refID');
  }
}

export class ContentHotel extends SectionWithIcon<HotelContentItem> {
  constructor(reply?: unknown) {
    super(reply, HotelContentItem);
  }
}
