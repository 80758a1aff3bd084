/*
 * Reads the reply to a transfer into its two sides, the sender's and the receiver's, which share
 * one shape. `PointSender` takes the call's success as its sign and does not read these values.
 */
import { Fields } from '@/core/network/Fields';

/** One side of a transfer that was made. */
export class TransferTransaction {
  readonly amount: number;
  readonly id: number;
  readonly status: string;
  readonly transferId: number;
  readonly type: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.amount = fields.number('amount');
    this.id = fields.number('id');
    this.status = fields.text('status');
    this.transferId = fields.number('transferId');
    this.type = fields.text('type');
  }
}

export class TransferPointsResponse {
  /**
   * The capital first letter follows the key in the reply.
   */
  readonly SenderTransaction: TransferTransaction;
  readonly ReceiverTransaction: TransferTransaction;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    // The nested value goes in raw, because `TransferTransaction` wraps it in `Fields` itself.
    this.SenderTransaction = new TransferTransaction(fields.value('SenderTransaction'));
    this.ReceiverTransaction = new TransferTransaction(fields.value('ReceiverTransaction'));
  }
}
