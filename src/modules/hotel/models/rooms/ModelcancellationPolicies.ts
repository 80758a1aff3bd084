export type CancellationAction = 'Since' | 'Before' | 'After' | 'noRefund';

export const FREE_CANCELLATION = 'hotel.tag.cancellation.free';
export const CHARGED_CANCELLATION = 'hotel.tag.cancellation.charges';
export const NO_REFUND = 'hotel.tag.cancellation.non.refundable';

/** What cancelling costs from one moment on. */
export class ModelcancellationPolicies {
  /** The refund in per cent and as an amount; below 0 when the charge is above the price. */
  readonly value: number;
  readonly amount: number;
  readonly refundPercent: number;
  readonly refundAmount: number;
  readonly type: 'complete' | 'primary' | 'error';
  readonly currency: string;
  /** The label of its title. */
  readonly key: string;
  /** Chooses the wording of its date. */
  readonly action: CancellationAction;

  constructor(
    readonly chargesAmount: number,
    readonly from: Date,
    readonly total: number,
    action: Exclude<CancellationAction, 'noRefund'>,
    currency = '',
  ) {
    const isFree = chargesAmount <= 0;
    const isPartial = chargesAmount < total;
    const shareCharged = total > 0 ? chargesAmount / total : Number(!isFree);
    this.value = this.refundPercent = 100 - shareCharged * 100;
    this.amount = this.refundAmount = total - chargesAmount;
    this.type = isFree ? 'complete' : isPartial ? 'primary' : 'error';
    this.key = isFree ? FREE_CANCELLATION : isPartial ? CHARGED_CANCELLATION : NO_REFUND;
    this.currency = currency.toUpperCase();
    this.action = action === 'Since' && this.key === NO_REFUND ? 'noRefund' : action;
  }
}

/** The first step decides. */
export const isFreeToCancel = (steps: readonly ModelcancellationPolicies[]): boolean =>
  steps[0]?.key === FREE_CANCELLATION;
