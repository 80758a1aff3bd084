import { Fields } from '@/core/network/Fields';

export const CURRENT_LOCATION = 'current-location';

/** What a traveller looks for: a typed text, a suggestion, a category or the place where they are. */
export class ModelAutoComplete {
  /** "activity", "location", "current-location", or empty for a keyword. */
  readonly type: string;
  readonly title: string;
  /** Searched for in place of the title, unless it is empty. */
  readonly key: string;
  readonly country: string;
  readonly destination: string;
  readonly activityId: string;

  constructor(source?: unknown) {
    const fields = new Fields(source);
    this.type = fields.text('type');
    this.title = fields.text('title');
    this.key = fields.text('key');
    this.country = fields.text('country');
    this.destination = fields.text('destination');
    this.activityId = fields.text('activityId');
  }

  get keyword(): string {
    return this.key || this.title;
  }
}
