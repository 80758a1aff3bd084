import { Fields } from '@/core/network/Fields';
import { readPlace, type SearchPlace } from './SearchPlace';

/** The two groups of suggestions. */
export const AirportSuggestEnum = {
  domestic: 'domestic',
  inter: 'inter',
} as const;
export type AirportSuggestEnum = (typeof AirportSuggestEnum)[keyof typeof AirportSuggestEnum];

/** A place that the content service suggests, with a picture. */
export class AirportSuggest {
  readonly id: string;
  readonly title: string;
  readonly subTitle: string;
  readonly value: string;
  /** Its group: an `AirportSuggestEnum` value. */
  readonly type: string;
  readonly image: string;
  readonly locale: string;
  /** Without a place there is nothing to fly to. */
  readonly data: SearchPlace | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.text('id');
    this.title = fields.text('attributes.title');
    this.subTitle = fields.text('attributes.sub_title');
    this.value = fields.text('attributes.value');
    this.type = fields.text('attributes.type');
    this.image = fields.text('attributes.image.data.attributes.url');
    this.locale = fields.text('attributes.locale');
    this.data = readPlace(fields.value('attributes.data'));
  }
}
