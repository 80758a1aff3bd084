/*
 * Holds one group of hotel rules under its heading, each rule with two values as text and an icon
 * key made from its own key.
 */
import { Fields } from '@/core/network/Fields';

export class ModelItemPolicy {
  readonly key: string;
  readonly keyIcon: string;
  readonly value1: string;
  readonly value2: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.key = fields.text('key');
    // The icon key is the rule's key behind "hotel.", so "pets" gives "hotel.pets".
    this.keyIcon = `hotel.${this.key}`;
    this.value1 = fields.text('value1');
    this.value2 = fields.text('value2');
  }
}

/** A hotel's rules of one kind. */
export class ModelPolicy {
  readonly items: readonly ModelItemPolicy[];

  constructor(
    readonly headerKey: string,
    entries: readonly unknown[],
  ) {
    this.items = entries.map((entry) => new ModelItemPolicy(entry));
  }
}
