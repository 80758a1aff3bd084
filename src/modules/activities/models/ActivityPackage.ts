import type { DateValue } from '@/core/locale/readDate';
import { Fields } from '@/core/network/Fields';
import { Amounts } from './Amounts';
import { CancellationPolicy } from './CancellationPolicy';
import { get_operation_index, OperationDate } from './OperationDate';

/** A heading with its lines, which hold short markup. */
export interface DetailSection {
  readonly key: string;
  /** A label key, or the heading itself. */
  readonly title: string;
  readonly content: readonly string[];
  readonly cancelBefore?: string;
}

/** A question that the organiser asks of whoever books. */
export interface ExtraData {
  readonly code: string;
  readonly text: string;
  readonly required: boolean;
}

export const readSections = (fields: Fields, path: string): readonly DetailSection[] =>
  fields.records(path).map((each) => ({
    key: each.text('key'),
    title: each.text('title'),
    content: each.texts('content'),
  }));

export const readExtraDatas = (fields: Fields): readonly ExtraData[] =>
  fields.records('extraDatas').map((each) => ({
    code: each.text('code'),
    text: each.text('text'),
    required: each.flag('required'),
  }));

/** The lowest price of one kind of visitor. */
export class PriceEntry extends Amounts {
  readonly priceName: string;
  constructor(reply?: unknown) {
    super(reply);
    this.priceName = new Fields(reply).text('priceName');
  }
}

/** The first of those that cost the least. */
const cheapestPriceStrategy = (entries: readonly PriceEntry[], isMember: boolean) =>
  entries.reduce<PriceEntry | undefined>(
    (held, entry) => (held && held.sellingPrice(isMember) <= entry.sellingPrice(isMember) ? held : entry),
    undefined,
  );

/** One way to buy an activity: a kind of ticket, an option of a tour. */
export class ActivityPackage {
  readonly packageId: string;
  readonly packageName: string;
  readonly packageDetails: readonly DetailSection[];
  readonly ticketValidity: string;
  readonly redeemStart: string;
  readonly redeemEnd: string;
  /** Seconds. */
  readonly duration: number;
  readonly amountsFrom: readonly PriceEntry[];
  readonly extraDatas: readonly ExtraData[];
  readonly operationDates: readonly OperationDate[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.packageId = fields.text('packageId');
    this.packageName = fields.text('packageName');
    this.packageDetails = readSections(fields, 'packageDetails');
    this.ticketValidity = fields.text('ticketValidity');
    this.redeemStart = fields.text('redeemStart');
    this.redeemEnd = fields.text('redeemEnd');
    this.duration = fields.number('duration');
    this.amountsFrom = fields.list('amountsFrom').map((entry) => new PriceEntry(entry));
    this.extraDatas = readExtraDatas(fields);
    this.operationDates = fields.list('operationDates').map(OperationDate.from);
  }

  withOperationDates(days: readonly unknown[]): ActivityPackage {
    return Object.assign(new ActivityPackage(), this, { operationDates: days.map(OperationDate.from) });
  }

  findOperationDate(day: DateValue): OperationDate | undefined {
    return this.operationDates[get_operation_index(this.operationDates, day)];
  }

  /** What its card shows: an adult's price whenever it has one, even if a child pays less. */
  cheapestPrice(isMember: boolean): PriceEntry | undefined {
    const adults = this.amountsFrom.filter(({ priceName }) => priceName.toUpperCase() === 'ADULT');
    return cheapestPriceStrategy(adults.length ? adults : this.amountsFrom, isMember);
  }

  /** The policy of its first day. */
  get cancellationPolicy(): CancellationPolicy | undefined {
    return this.operationDates[0]?.cancellationPolicy;
  }

  /** For a day that it does not hold only the kind of policy is known: another day's deadline is not this one's. */
  cancellationPolicyOn(day: string | undefined): CancellationPolicy | undefined {
    const usual = this.cancellationPolicy;
    if (!day) return usual;
    return this.findOperationDate(day)?.cancellationPolicy ?? (usual && new CancellationPolicy({ type: usual.type }));
  }
}

export const find_package = (packages: readonly ActivityPackage[] = [], packageId = ''): ActivityPackage | undefined =>
  packageId ? packages.find((each) => each.packageId === packageId) : undefined;
