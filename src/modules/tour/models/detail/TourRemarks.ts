import { Fields } from '@/core/network/Fields';

const stripTags = (html: string) =>
  html
    .replace(/<br\b[^>]*>|<\/p>/gi, ' ')
    .replace(/<[^>]+>/g, '')
    .trim();

/** Every closed paragraph of the entries is a row. */
export const genConditionPayment = (entries: readonly string[] = []): readonly string[] =>
  entries.join('').split('</p>').slice(0, -1);

type Rows = readonly string[];

/** A tour's conditions, as rows of plain text. */
export class TourRemarks {
  readonly include: Rows;
  readonly exclude: Rows;
  readonly payment: Rows;
  /** Stands under the rows of the payment. */
  readonly paymentRemark: string;
  readonly cancel: Rows;
  readonly other: Rows;
  /** None when the operator sends no such list; an empty one still has its heading. */
  readonly irresponsibility: Rows | undefined;
  readonly important: Rows;
  readonly visa: Rows;
  readonly recommend: Rows;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    const entries = (name: string) => fields.list(name).map((entry) => new Fields(entry).text('detail'));
    const rows = (name: string) => entries(name).map(stripTags);
    this.include = rows('include');
    this.exclude = rows('exclude');
    this.payment = genConditionPayment(entries('payment').slice(0, -1)).map(stripTags);
    this.paymentRemark = rows('payment').at(-1) ?? '';
    this.cancel = rows('cancel');
    this.other = rows('other');
    this.irresponsibility = fields.has('irresponsibility') ? rows('irresponsibility') : undefined;
    this.important = rows('important');
    this.visa = rows('visa');
    this.recommend = rows('recommend');
  }
}
