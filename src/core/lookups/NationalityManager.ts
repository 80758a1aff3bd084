/*
 * Fetches the nationalities for traveller forms and gives each the texts a picker needs.
 * `LocaleList` does the fetching, once for each language, so `init` must have succeeded before
 * `nationality` holds anything.
 */
import { Fields } from '../network/Fields';
import { PlainAPIRequest } from '../network/PlainAPIRequest';
import { ServiceURLs } from '../network/ServiceURLs';
import { LocaleList } from './LocaleList';

class GetNationalityAPIRequest extends PlainAPIRequest {
  readonly url = `${ServiceURLs.flight.apiStandard}/nationalities`;
}

export class Nationality {
  readonly id: string | undefined;
  readonly name: string;
  private upperCode = '';

  constructor(entry?: unknown) {
    const fields = new Fields(entry);
    this.id = fields.optionalText('id');
    // Goes through the setter below, so "th" is held as "TH" and `displayValue` shows it that way.
    this.code = fields.text('code');
    this.name = fields.text('name');
  }

  /** The code in capitals, however it is written. */
  get code(): string {
    return this.upperCode;
  }
  set code(code: string) {
    this.upperCode = code.toUpperCase();
  }

  /** What pickers show, and key their rows by. */
  get displayValue(): string {
    return `${this.code} - ${this.name}`;
  }
  get itemKey(): string {
    // Entries without an id share the empty key.
    return this.id ?? '';
  }
  toString(): string {
    return this.displayValue;
  }
}

/** The nationalities that traveller forms offer. */
class Nationalities extends LocaleList<Nationality> {
  get nationality(): readonly Nationality[] {
    return this.entries;
  }
}

export const NationalityManager = new Nationalities(GetNationalityAPIRequest, Nationality);
