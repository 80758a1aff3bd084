/*
 * Turns the price state of a booking into labelled groups of printable rows: tickets, extras,
 * taxes and fees, then offers. Extras are first merged into counted entries, while the other rows
 * come straight from the reservation, the coupon and the points. Rows for a tax, fee or discount
 * exist where the amount is above zero, and a group left without rows is dropped at the end, so a
 * caller can draw each group it gets without checking for emptiness.
 */
import { moneyText } from '@/core/locale/moneyText';
import { t } from '@/core/locale/Translations';
import { sumOf } from '@/core/sumOf';
import { AddonUtil } from '../../addons/AddonUtil';
import type { Reservation } from '../../models/booking/Reservation';
import type { SSRStructure } from '../../models/booking/SSRModel';
import type { Prices } from '../../stores/booking/bookedPrices';

/**
 * The value is finished text with its currency and, for a discount, its minus sign, so rows can't
 * be added up from here.
 */
export interface PriceRow {
  readonly title?: string;
  readonly subTitle: string;
  readonly value: string;
  /** Taken off. */
  readonly isOff?: boolean;
}
export interface PriceGroup {
  /** A label key. */
  readonly label: string;
  readonly rows: readonly PriceRow[];
}

/** What was bought besides the tickets: those with the same text are one entry, whatever each costs. */
function boughtExtras(reservation: Reservation): { text: string; extras: readonly SSRStructure[] }[] {
  const groups = new Map<string, { text: string; extras: SSRStructure[] }>();
  const infos = reservation.journeys.flatMap(({ bookingInfo }) => bookingInfo);
  for (const { structure } of infos.flatMap(({ purchasedSSRs }) => purchasedSSRs)) {
    const text = AddonUtil.renderPurchasedSSR(structure, reservation);
    // The category is part of the key, so equal texts from two categories stay two entries.
    const key = `${structure.category} ${text}`;
    const group = groups.get(key) ?? { text, extras: [] };
    group.extras.push(structure);
    groups.set(key, group);
  }
  // No group is empty, because an extra is pushed before the group is stored; the fallback
  // satisfies the type of an indexed read.
  const category = ({ extras: [first] }: { extras: readonly SSRStructure[] }) => first?.category ?? '';
  // The two comparisons give 1, -1 or 0. The sort is stable, so entries of one category keep the
  // order in which they were first met.
  return [...groups.values()].sort((a, b) => Number(category(a) > category(b)) - Number(category(a) < category(b)));
}

/** What a reservation's total is made of. `paymentFee` is what the way of payment took on top. */
export function priceGroups(prices: Prices, paymentFee = 0): readonly PriceGroup[] {
  const { reservation, currency, coupon, kudoraPoint, getTicketByJourney } = prices;
  // Without a reservation there is nothing to split up, and the caller gets an empty list.
  if (!reservation) return [];
  const amount = (value: number) => `${moneyText(value)} ${currency}`;
  // Returns a list of one or none, so that callers can spread it: 0 adds no row, 50 adds one.
  const row = (subTitle: string, value: number): PriceRow[] => (value > 0 ? [{ subTitle, value: amount(value) }] : []);
  // Expects the discount as a positive number and puts the minus in front itself: 50 is shown as
  // "-50" with the currency, while -50 would give no row.
  const off = (subTitle: string, value: number): PriceRow[] =>
    value > 0 ? [{ subTitle, value: `-${amount(value)}`, isOff: true }] : [];
  const taxes = [
    ...row(t('flight.tax.and.fee'), reservation.totalTax),
    ...row(t('flight.processing.fee'), reservation.totalFee),
  ];
  // A single code stays on the line of its label. For a list, the empty first item makes the text
  // start with a line break, so A and B become "\nA\nB", each on its own line.
  const codes = typeof coupon.code === 'string' ? coupon.code : ['', ...coupon.code].join('\n');
  return [
    {
      label: 'flight.modal.details.ticket',
      rows: getTicketByJourney.map(({ title, subTitle = '', total }) => ({ title, subTitle, value: total })),
    },
    {
      label: 'flight.modal.details.addon',
      rows: boughtExtras(reservation).map(({ text, extras }) => ({
        title: `${extras.length} x `,
        subTitle: text,
        value: amount(sumOf(extras, ({ price }) => price)),
      })),
    },
    {
      label: 'flight.modal.details.taxAndFee',
      rows: taxes.length > 0 ? [...taxes, ...row(t('flight.payment.fee'), paymentFee)] : [],
    },
    {
      label: 'flight.modal.details.special.offer',
      rows: [
        ...off(t('flight.discount'), reservation.totalDiscount),
        ...off(t('flight.coupon.use.text', { value: codes }), coupon.discount),
        ...off(t('flight.kudora.use.text', { value: moneyText(kudoraPoint.pointToUse) }), kudoraPoint.discount),
      ],
    },
  ].filter(({ rows }) => rows.length > 0);
}
