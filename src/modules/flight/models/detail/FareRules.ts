import { Fields } from '@/core/network/Fields';
import { readTexts } from '../readTexts';

/** The airline's rules for a fare, as plain texts. */
export class FareRules {
  readonly rules: readonly string[];

  constructor(reply?: unknown) {
    this.rules = readTexts(new Fields(reply), 'rules');
  }
}
