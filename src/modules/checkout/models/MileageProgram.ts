/*
 * Turns one entry of the programme list into fixed fields that pickers can show, with the
 * airline's name in the language of the session at that moment.
 */
import { Fields, type Id } from '@/core/network/Fields';
import { session } from '@/core/session';

/** A frequent-flyer programme. */
export class MileageProgram {
  readonly id: Id | null;
  readonly name: string;
  readonly airline: { readonly code: string; readonly name: string; readonly primaryIconUrl: string | undefined };

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.id('id') ?? null;
    this.name = fields.text('name');
    // The first text that is not empty wins: for th, airline.name.th, then airline.name.en, then
    // airline.name. A change of language needs new objects.
    const names = [`airline.name.${session.locale.toLowerCase()}`, 'airline.name.en', 'airline.name'];
    this.airline = {
      code: fields.text('airline.code'),
      name: names.map((path) => fields.text(path)).find(Boolean) ?? '',
      primaryIconUrl: fields.optionalText('airline.primaryIconUrl'),
    };
  }

  /** What pickers show, and key their rows by. */
  get displayValue(): string {
    return this.name;
  }
  get itemKey(): string {
    // Id 1 gives "1", and a missing id gives an empty key.
    return String(this.id ?? '');
  }
}
