import { Fields } from '@/core/network/Fields';
import { type HotelPlace, readPlace } from './HotelPlace';

/** A popular destination. */
export class SuggestContent {
  readonly id: string;
  readonly province: string;
  readonly country: string;
  readonly value: HotelPlace;
  /** The address of its picture. */
  readonly image: string;

  constructor(attributes?: unknown) {
    const fields = new Fields(attributes);
    this.id = fields.text('id');
    this.province = fields.text('title');
    this.country = fields.text('subtitle');
    this.value = readPlace(fields.value('value'));
    this.image = fields.text('img.data.attributes.url');
  }

  /** The place under the names on its tile. */
  get place(): HotelPlace {
    return { ...this.value, name: this.province, regionADMName: this.country };
  }
}
