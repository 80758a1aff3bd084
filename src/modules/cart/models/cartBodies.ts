import { answerRecords, personRecord, type TaxInvoice } from '@/modules/activities/models/booking/bodies';
import type { Answers } from '@/modules/activities/models/booking/questions';
import type { SavedPerson } from '@/modules/activities/models/booking/SavedPerson';
import type { DiscountValue } from '@/modules/promotion/discount/DiscountStrategy';
import type { ActivitiesCartItem } from './ActivitiesCartItem';

/** The rate keys by the keys of their items. */
export type RateKeys = Readonly<Record<string, string>>;

/** One item with its people, as every call of a checkout tells it. `visitors` stand in the order of the item's. */
export function orderLine(
  { id, itemId, booked }: ActivitiesCartItem,
  contact: SavedPerson,
  visitors: readonly (SavedPerson | undefined)[],
  answers: Answers,
) {
  const paxes = booked.visitors.flatMap(({ row }, position) => {
    const person = visitors[position];
    return person ? { paxAmount: row.received, ...personRecord(person, person.nationality?.code ?? '') } : [];
  });
  return { key: id, itemId: Number(itemId), booked, paxes, answers: answerRecords(booked, contact, answers) };
}
export type OrderLine = ReturnType<typeof orderLine>;

export const activityEntry = ({ key, booked, paxes, answers }: OrderLine, rateKeys: RateKeys) => ({
  activityDetail: { rateKey: rateKeys[key] ?? '', activityId: booked.activityId, showTime: booked.showTime },
  serviceDate: booked.serviceDate,
  paxes,
  answers,
});

/** What a booking from the cart says beside its items and its cart. */
export const bookingFields = (
  orderRef: string,
  contact: SavedPerson,
  { coupon, kudora }: DiscountValue,
  taxInvoice: TaxInvoice,
) => ({
  kudora: kudora.using ? { order_ref: orderRef, id: kudora.id } : null,
  coupon: (coupon.using && coupon.codes[0]) || '',
  bookingHolder: personRecord(contact, contact.nationality?.name ?? ''),
  taxInvoice,
});
