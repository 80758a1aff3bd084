import { Fields } from '../network/Fields';
import { session } from '../session';

/** A country as the flight service knows it, named in the language of the moment. */
export class Country {
  readonly id: string | undefined;
  readonly code: string;
  readonly name: string | undefined;
  readonly flagIconUrl: string | undefined;

  constructor(entry?: unknown) {
    const fields = new Fields(entry);
    const country = fields.record('country');
    const text = (...paths: string[]) => paths.map((path) => country.text(path)).find(Boolean);
    this.id = fields.optionalText('id');
    this.code = country.text('code').toUpperCase();
    this.name = text(`name_locale.${session.locale.toLowerCase()}`, 'name.en', 'name');
    this.flagIconUrl = text('flag_icon_url', 'flagIconUrl');
  }

  /** What pickers show, and key their rows by. */
  get displayValue(): string {
    return `${this.code} - ${this.name ?? ''}`;
  }
  get itemKey(): string {
    return this.id ?? '';
  }
}
