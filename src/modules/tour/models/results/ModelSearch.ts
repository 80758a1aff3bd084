import { Fields } from '@/core/network/Fields';

/** How far a search has come. */
export class ModelSearch {
  readonly isCompleted: boolean;
  /** The tours of all its pages. */
  readonly totals: number;
  readonly searchId: string | undefined;

  constructor(source?: unknown) {
    const fields = new Fields(source);
    this.isCompleted = fields.flag('isCompleted');
    this.totals = fields.number('totals');
    this.searchId = fields.optionalText('searchId');
  }
}
