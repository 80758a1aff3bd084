/*
 * Reads one suggested place, pairing the texts and picture to show with the searchable place it
 * stands for.
 */
import { Fields } from '@/core/network/Fields';
import { CarAutoCompleteModels } from './CarAutoCompleteModels';

/** A place that the content service suggests. */
export class CarContentSuggest {
  readonly id: string;
  readonly title: string;
  readonly subtitle: string;
  /** "city" or "airport". */
  readonly type: string;
  readonly value: CarAutoCompleteModels;
  /** The picture's address. */
  readonly image: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.text('id');
    this.title = fields.text('title');
    this.subtitle = fields.text('subtitle');
    this.type = fields.text('type');
    // Handed on raw, not as a `Fields`, because `CarAutoCompleteModels` wraps its reply itself.
    this.value = new CarAutoCompleteModels(fields.value('value'));
    this.image = fields.text('image.data.attributes.url');
  }
}
