/*
 * Describes what a transfer asks for and reads the preview shown before it, with both parties
 * going through `partyOf`.
 */
import { Fields } from '@/core/network/Fields';

/**
 * `PointSender` compares bodies as JSON text, so the same transfer must be built with its fields
 * in the same order.
 */
export interface TransferBody {
  /**
   * Given as a positive number: sending 50 is later recognised by a transaction of -50.
   */
  readonly amount: number;
  readonly referrer:
    | { readonly phone: { readonly ccode: string; readonly number: string } }
    | { readonly wendoraId: string };
}

export interface TransferParty {
  readonly accountName: string;
  readonly accountNumber: string;
  /** A name or a label key. */
  readonly program: string;
}

const partyOf = (fields: Fields): TransferParty => ({
  accountName: fields.text('account_name'),
  accountNumber: fields.text('wendoraId'),
  program: fields.text('program'),
});

export class TransferPreview {
  readonly sender: TransferParty;
  readonly receiver: TransferParty;
  readonly amount: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.sender = partyOf(fields.record('sender'));
    this.receiver = partyOf(fields.record('receiver'));
    this.amount = fields.number('amount');
  }
}
