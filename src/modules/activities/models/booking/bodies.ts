/*
 * Builds the request bodies for ordering, prebooking and filling the cart from what the traveller
 * chose and typed. Prices go back as they were received, taken from each row's `received` value
 * and not from its parsed fields. `createActivity` combines the item, its people and its answers
 * into one activity, while the cart's body carries blank people. The prebooking bodies then wrap
 * those results together with the order reference.
 */
import { Fields } from '@/core/network/Fields';
import type { DiscountValue } from '@/modules/promotion/discount/DiscountStrategy';
import type { PaxAmount } from '../PaxAmount';
import type { BookedItem } from './BookedItem';
import { type Answers, isEmail, isPhoneNumbers } from './questions';
import { format_phone_numbers, type SavedPerson } from './SavedPerson';

export interface TaxInvoice {
  readonly companyName: string;
  readonly taxId: string;
  readonly address: string;
}

/**
 * Falls back to an empty object, so that callers can spread or destructure the result.
 */
const receivedDetails = ({ received }: PaxAmount): object => new Fields(received).value('amountDetails') ?? {};

/** A person as the service takes them. Each call has its own way to write the nationality. */
export const personRecord = (person: SavedPerson, nationality: string) => ({
  surname: person.lastName,
  name: person.firstName,
  middlename: person.middleName,
  title: person.title?.title ?? '',
  email: person.email,
  nationality,
  phones: [format_phone_numbers(person.phoneNumber)],
  zipCode: '',
  address: '',
});

/** None for a package without questions. */
export function answerRecords({ questions }: BookedItem, contact: SavedPerson, answers: Answers) {
  if (questions.length === 0) return undefined;
  // The contact's details win over a typed answer. The email test runs first, so a code that
  // matches both tests gets the address. A question without an answer is still sent, with ''.
  const answerTo = (code: string) => {
    if (isEmail(code)) return contact.email;
    return isPhoneNumbers(code) ? format_phone_numbers(contact.phoneNumber) : (answers[code] ?? '');
  };
  return questions.map(({ code, text }) => ({ question: { code, text }, answer: answerTo(code) }));
}

/** "TH THAI" */
const nationalityWords = ({ nationality }: SavedPerson) =>
  (nationality?.displayValue ?? '')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/[^a-z\d\u0080-\uffff]+/gi, ' ')
    .trim()
    .toUpperCase();

/**
 * Here the nationality is its bare code, whereas `createActivity` writes it out in words.
 */
export const contactInfo = (contact: SavedPerson) => personRecord(contact, contact.nationality?.code ?? '');

/** `visitors` stand in the order of the item's. */
export const createActivity = (
  item: BookedItem,
  contact: SavedPerson,
  visitors: readonly (SavedPerson | undefined)[],
  answers: Answers,
) => ({
  serviceDate: item.serviceDate,
  activityDetail: { rateKey: item.rateKey, activityId: item.activityId, showTime: item.showTime },
  answers: answerRecords(item, contact, answers),
  paxes: item.visitors.flatMap(({ row }, position) => {
    // Matched by position alone. A place without a person yields [], which `flatMap` drops, so
    // `paxes` can be shorter than the item's visitors.
    const person = visitors[position];
    // The person's answers are spread last and replace a received detail of the same name.
    const paxAmount = { paxType: row.paxType, amountDetails: { ...receivedDetails(row), ...person?.answers } };
    return person ? { ...personRecord(person, nationalityWords(person)), paxAmount } : [];
  }),
});

/** The visitors of an item that goes into the cart: prices without names. */
export const paxTypeAdded = ({ visitors }: BookedItem) =>
  visitors.map(({ row }) => {
    // Takes `priceId` out of the details; the rest is sent on.
    const { priceId: _priceId, ...amountDetails }: { priceId?: unknown } = receivedDetails(row);
    const names = { title: '', name: '', surname: '', middlename: '', email: '', nationality: '' };
    // `amountDetails` follows the spread, so it replaces the received one that still has its
    // `priceId`.
    return {
      paxAmount: { ...(row.received as object), amountDetails },
      ...names,
      zipCode: '',
      address: '',
      phones: [],
    };
  });

export function createActivityForAddToCart(item: BookedItem) {
  const { serviceDate, activityId, packageId, showTime } = item;
  return { serviceDate, activity: { activityId, packageId, showTime, paxes: paxTypeAdded(item) } };
}

/** `order` is the body that the order reference was asked with. */
export const createPrebooking = (
  orderRef: string,
  order: object,
  { coupon, kudora }: DiscountValue,
  taxInvoice: TaxInvoice,
) => ({
  coupons: coupon.using ? coupon.codes : [],
  orderRef,
  kudora: kudora.using ? { code: String(kudora.id) } : null,
  taxInvoice,
  ...order,
});

/**
 * `activities` and `orderRef` override the same names in `fields`; in `createPrebooking` it is
 * `order` that overrides.
 */
export const createCartPreBookings = (activities: readonly object[], fields: object, orderRef: string) => ({
  ...fields,
  activities,
  orderRef,
});
