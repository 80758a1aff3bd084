/*
 * Reads the status out of a reply envelope once and derives from it whether an answer is still
 * due.
 */
import { Fields } from '@/core/network/Fields';

const ANSWERS = ['CONFIRMED', 'CANCELED', 'PARTIAL_CANCEL'];

/** Whether the hotel has answered a booking. */
export class ModelBookingStatus {
  readonly status: string;

  constructor(envelope?: unknown) {
    this.status = new Fields(envelope).text('data.status');
  }

  /**
   * A status outside ANSWERS, even an unknown one, counts as waiting.
   */
  get waitingConfirm(): boolean {
    return !ANSWERS.includes(this.status);
  }
}
