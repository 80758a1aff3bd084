import type { TargetMarket } from '../OperationDate';
import type { PaxAmount } from '../PaxAmount';
import { getPaxTypeKey } from './visitorLabels';

/** A price row, and how many visitors are counted on it. */
export interface VisitorItem {
  readonly raw: PaxAmount;
  readonly quantity: number;
  /** The codes of the nationalities that may have this price; empty for all. */
  readonly nationable: readonly string[];
}

/** The visitors by keys such as "adult-[0]", or "child-[1]-th" for the row of a market. */
export type VisitorItems = Readonly<Record<string, VisitorItem>>;

export const isSameMarket = (a = '', b = ''): boolean => getPaxTypeKey(a) === getPaxTypeKey(b);

export const nationalitiesOf = (markets: readonly TargetMarket[], code: string | undefined): readonly string[] => [
  ...new Set(
    markets
      .filter((market) => !!code && isSameMarket(market.code, code))
      .flatMap(({ nationalities }) => nationalities.map((each) => each.code.toUpperCase())),
  ),
];

/** The rows of a show time that has one price for everybody. A price that is listed twice is offered once. */
export function initPax(rows: readonly PaxAmount[]): VisitorItems {
  const items: Record<string, VisitorItem> = {};
  for (const raw of rows.filter(({ hasPrice }) => hasPrice)) {
    const index = rows.findIndex(({ amountDetails }) => amountDetails.priceId === raw.amountDetails.priceId);
    items[`${getPaxTypeKey(raw.paxType)}-[${index}]`] ??= { raw, quantity: 0, nationable: [] };
  }
  return items;
}

/** The rows that one market adds. */
export function marketItems(rows: readonly PaxAmount[], markets: readonly TargetMarket[], code: string): VisitorItems {
  const items: Record<string, VisitorItem> = {};
  const nationable = nationalitiesOf(markets, code);
  for (const [index, raw] of rows.filter(({ hasPrice }) => hasPrice).entries())
    if (raw.requiredTarget && isSameMarket(raw.requiredTarget.code, code))
      items[`${getPaxTypeKey(raw.paxType)}-[${index}]-${getPaxTypeKey(code)}`] = { raw, quantity: 0, nationable };
  return items;
}
