/*
 * Reads one form of address from a reply: its id and its text.
 */
import { Fields } from '@/core/network/Fields';

export class PassengerTitle {
  readonly id: string;
  readonly title: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = fields.text('id');
    this.title = fields.text('title');
  }
}
