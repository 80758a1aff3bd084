/*
 * Reads a hotel's policies into a short and a full list of the same shape, then uses their lengths
 * as fallbacks for the two flags.
 */
import { Fields } from '@/core/network/Fields';
import { readList } from './readList';

const policy = (fields: Fields) => ({
  key: fields.text('key'),
  headingText: fields.text('headingText'),
  description: fields.text('description'),
});
export type PolicyEntry = Readonly<ReturnType<typeof policy>>;

export class ModelContentPolicies {
  readonly policiesHighlights: readonly PolicyEntry[];
  readonly policies: readonly PolicyEntry[];
  readonly isVisible: boolean;
  readonly isSeeDetail: boolean;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.policiesHighlights = readList(fields, 'policiesHighlights', policy);
    this.policies = readList(fields, 'policies', policy);
    // An explicit flag wins over the list: one highlight gives true, but with `isVisible: false`
    // in the reply it gives false.
    this.isVisible = fields.flag('isVisible', this.policiesHighlights.length > 0);
    this.isSeeDetail = fields.flag('isSeeDetail', this.policies.length > 0);
  }
}
