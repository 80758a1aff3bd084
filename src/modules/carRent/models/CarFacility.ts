import { Fields } from '@/core/network/Fields';

/** Something that a car has: doors, seats, a gearbox. */
export class CarFacility {
  /** Label keys, both taking `value`. */
  readonly key: string;
  readonly keyShort: string;
  readonly value: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.key = fields.text('key');
    this.keyShort = fields.text('keyShort');
    this.value = fields.text('value');
  }
}
