import { DateManager } from '@/core/locale/DateManager';
import { type DateValue, readDate } from '@/core/locale/readDate';
import { Fields } from '@/core/network/Fields';
import { Amounts } from './Amounts';
import { CancellationPolicy } from './CancellationPolicy';
import { PaxAmount, readTarget, type Target } from './PaxAmount';

export interface TargetMarket {
  readonly code: string;
  readonly nationalities: readonly Target[];
}

export const readTargetMarkets = (fields: Fields): readonly TargetMarket[] =>
  fields.records('targetMarkets').map((market) => ({
    code: market.text('code'),
    nationalities: market.records('nationalities').map(readTarget),
  }));

/** A show time of one day. */
export class OperationDetail {
  /** "09:00", with a language "09:00 EN", or empty for the whole day. */
  readonly showTime: string;
  /** The places left, and the most for one booking (0: any number). */
  readonly allotment: { readonly remain: number; readonly limit: number };
  /** Empty unless it is priced by market. */
  readonly requiredTargets: readonly Target[];
  readonly resourceData: { readonly rateKey: string; readonly cancellationPolicies: readonly CancellationPolicy[] };
  readonly paxAmounts: readonly PaxAmount[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.showTime = fields.text('showTime');
    this.allotment = { remain: fields.number('allotment.remain'), limit: fields.number('allotment.limit') };
    this.requiredTargets = fields.records('requiredTargets').map(readTarget);
    this.resourceData = {
      rateKey: fields.text('resourceData.rateKey'),
      cancellationPolicies: fields
        .list('resourceData.cancellationPolicies')
        .map((each) => new CancellationPolicy(each)),
    };
    this.paxAmounts = fields.list('paxAmounts').map((row) => new PaxAmount(row));
  }
}

/** A day on which a package takes place. */
export class OperationDate {
  /** "yyyy-MM-dd" */
  readonly date: string;
  readonly amountFrom: Amounts;
  readonly targetMarkets: readonly TargetMarket[];
  readonly operationDetails: readonly OperationDetail[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.date = fields.text('date');
    this.amountFrom = new Amounts(fields.value('amountFrom'));
    this.targetMarkets = readTargetMarkets(fields);
    this.operationDetails = fields.list('operationDetails').map((each) => new OperationDetail(each));
  }

  /** The calendar hands over days that are read already together with new ones. */
  static from(entry: unknown): OperationDate {
    return entry instanceof OperationDate ? entry : new OperationDate(entry);
  }

  /** The policy of its first show time. */
  get cancellationPolicy(): CancellationPolicy | undefined {
    return this.operationDetails[0]?.resourceData.cancellationPolicies[0];
  }
}

/** The place of a day among them; -1 when it is not there, or is no day at all. */
export function get_operation_index(days: readonly OperationDate[] = [], day?: DateValue): number {
  const wanted = readDate(day);
  return days.findIndex(({ date }) => {
    const each = readDate(date);
    return each && wanted && DateManager.isSameDay(each, wanted);
  });
}
