import { Fields } from '@/core/network/Fields';
import { Airline } from '../trip/Airline';

/** A frequent-flyer programme. */
export class MileageProgram {
  readonly id: string;
  readonly name: string;
  readonly airline: Airline;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.text('id');
    this.name = fields.text('name');
    this.airline = new Airline(fields.value('airline'));
  }

  /** What pickers show, and key their rows by. */
  get displayValue(): string {
    return this.name;
  }
  get itemKey(): string {
    return this.id;
  }
}
