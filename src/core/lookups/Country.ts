import { Fields } from '../network/Fields';
import { session } from '../session';

/** A country as the flight service knows it. */
export class Country {
  readonly id: string | undefined;
  readonly code: string;
  readonly flagIconUrl: string | undefined;
  private readonly nameIn: (locale: string) => string | undefined;

  constructor(entry?: unknown) {
    const fields = new Fields(entry);
    const country = fields.record('country');
    const text = (...paths: string[]) => paths.map((path) => country.text(path)).find(Boolean);
    this.id = fields.optionalText('id');
    this.code = country.text('code').toUpperCase();
    this.nameIn = (locale) => text(`name_locale.${locale.toLowerCase()}`, 'name.en', 'name');
    this.flagIconUrl = text('flag_icon_url', 'flagIconUrl');
  }

  /** The name in the language of the moment: the list outlives a change. */
  get name(): string | undefined {
    return this.nameIn(session.locale);
  }
  /** What pickers show, and key their rows by. */
  get displayValue(): string {
    return `${this.code} - ${this.name ?? ''}`;
  }
  get itemKey(): string {
    return this.id ?? '';
  }
}
