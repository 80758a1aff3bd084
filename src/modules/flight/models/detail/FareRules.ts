import { Fields } from '@/core/network/Fields';

/** The airline's rules for a fare, as plain texts. */
export class FareRules {
  readonly rules: readonly string[];

  constructor(reply?: unknown) {
    this.rules = new Fields(reply).texts('rules');
  }
}
