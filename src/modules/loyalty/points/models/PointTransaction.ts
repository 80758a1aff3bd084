/*
 * Reads one row of the member's points history, which `PointSender` also uses to find out whether
 * a transfer was made.
 */
import { Fields } from '@/core/network/Fields';
import { dateOf } from './dateOf';

export class PointTransaction {
  /**
   * Compared with the ids from before a transfer to pick out new rows.
   */
  readonly id: string;
  readonly createdAt?: Date;
  /** The points: above 0 earned, below 0 spent or sent. */
  readonly amount: number;
  readonly description: string;
  readonly type: string;
  /**
   * A row with `fail` does not count as a transfer made.
   */
  readonly status: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.text('id');
    this.createdAt = dateOf(fields, 'createdAt');
    this.amount = fields.number('amount');
    this.description = fields.text('description');
    this.type = fields.text('type');
    this.status = fields.text('status');
  }
}
