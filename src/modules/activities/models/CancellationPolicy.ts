import { Fields } from '@/core/network/Fields';

export const CancellationType = {
  Free: 'FREE.CANCELLATION',
  Conditional: 'CANCEL.CONDITION',
  None: 'NON.REFUNDABLE',
} as const;

export class CancellationPolicy {
  /** A `CancellationType`; empty when the service names none. */
  readonly type: string;
  /** An ISO date-time, or empty. */
  readonly cancelBefore: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.type = fields.text('type');
    this.cancelBefore = fields.text('cancelBefore');
  }

  get canCancel(): boolean {
    return this.type === CancellationType.Free || this.type === CancellationType.Conditional;
  }
}
