import { readPlaceDate } from '@/core/locale/readPlaceDate';
import { Fields } from '@/core/network/Fields';

export const CancellationType = {
  Free: 'FREE.CANCELLATION',
  Conditional: 'CANCEL.CONDITION',
  None: 'NON.REFUNDABLE',
} as const;

/** The service writes the local hour, although it marks it as UTC. */
export const cancellationDeadline = (cancelBefore: string) => readPlaceDate(cancelBefore.replace(/z/gi, ''));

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
  /** The type, until its deadline has passed. */
  get lastingType(): string {
    const deadline = cancellationDeadline(this.cancelBefore);
    return deadline && deadline < new Date() ? '' : this.type;
  }
}
