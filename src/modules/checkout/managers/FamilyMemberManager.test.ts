/*
 * Checks whom the family lists offer for a trip, and what happens to passports and titles on the
 * way. The helpers build a person from a few values and ask the four lists about that one person,
 * so that a result reads as a line of roles. The birthday test also compares the lists with the
 * date bounds of the form, since a person offered in a role must have a birth date that the form
 * accepts for it.
 */
import { describe, expect, it } from 'vitest';
import { dateBounds, isWithin } from '@/common/components/Base/inputs/dateEntry';
import { DateManager } from '@/core/locale/DateManager';
import { readDate } from '@/core/locale/readDate';
import { Family } from '@/modules/account/models/Family';
import { birthDateRange } from '../models/travellerDates';
import { FamilyMemberManager } from './FamilyMemberManager';

const titles = { 'Mr.': 1, 'Mrs.': 2, Master: 4, Miss: 5 } as const;
/**
 * Without a birth date and a title the person counts as unknown, and each of the lists lets them
 * in.
 */
const person = (birthdate?: string, title?: keyof typeof titles, expire_date?: string) =>
  new Family({ birthdate, title: title && { _id: titles[title], name_en: title }, passport: { expire_date } });

/**
 * Taken off the object, which works as long as none of the four relies on `this`.
 */
const { getAdults, getChildren, getInfants, getContactInfoMember } = FamilyMemberManager;
/** The roles in which the person may travel. */
const roles = (member: Family, travel: string) =>
  Object.entries({ adult: getAdults, child: getChildren, infant: getInfants, contact: getContactInfoMember })
    .filter(([, list]) => list(travel, [member]).length > 0)
    .map(([role]) => role)
    .join(' ');

describe('who fits', () => {
  // Twelve years before 2025-05-10 is 2013-05-10, and that day itself already makes an adult. A
  // missing birth date is read as now, later than 2023-05-10, hence the infant; the title "Mr."
  // alone makes him a contact as well.
  it.each([
    ['12 on the day', person('2013-05-10', 'Miss'), '2025-05-10T00:00:00', 'adult contact'],
    ['a man without a birth date', person(undefined, 'Mr.'), '2025-05-10T09:00:00', 'infant contact'],
    ['somebody unknown', person(), '2025-05-10T09:00:00', 'adult child infant contact'],
  ])('%s', (_name, member, travel, fitting) => {
    expect(roles(member, travel)).toBe(fitting);
  });

  // The three days bring in a leap day, the end of February in a common year and the turn of a
  // year, where adding years or days slips most easily.
  it.each(['2024-02-29', '2026-02-28', '2026-12-31'])('every birthday is of one kind, round %s', (day) => {
    const around = (date: Date) => [-3, -2, -1, 0, 1, 2, 3].map((days) => DateManager.addDays(date, days));
    const written = (date: Date) => DateManager.format(date, 'yyyy-MM-dd');
    for (const trip of around(readDate(day)!))
      for (const birthday of [-2, -12].flatMap((years) => around(DateManager.addYears(trip, years)))) {
        const [lastDay, born] = [written(trip), written(birthday)];
        // Ages are worked out a third way, by comparing texts, to be independent of the date
        // functions under test. Born 2024-02-29, one turns 2 at "2026-02-29", a day that does not
        // exist but sorts after 2026-02-28 and before 2026-03-01: still an infant on the first, a
        // child on the second.
        const isOfAge = (age: number) => `${birthday.getFullYear() + age}${born.slice(4)}` <= lastDay;
        const kind = (isOfAge(12) && 'adult') || (isOfAge(2) && 'child') || 'infant';
        const accepting = (['adult', 'child', 'infant'] as const).filter((type) => {
          const { min, max } = birthDateRange(type, lastDay);
          return isWithin(birthday, dateBounds(min, max));
        });
        // Half an hour before midnight with an offset, the trip must still count by its written
        // day, whatever the zone of the phone. Adults are also contacts, so that role is cut off
        // before comparing.
        const offered = roles(person(born), `${lastDay}T23:30:00+07:00`).replace(' contact', '');
        // The dates stand on both sides so that a failure names the pair that caused it.
        expect({ lastDay, born, accepting, offered }).toEqual({ lastDay, born, accepting: [kind], offered: kind });
      }
  });
});

it('hands out neither a title that no child has nor a passport that ends too soon, and changes no record', () => {
  // Both are ten at the trip. Six months before their expiry dates are 2025-05-09 and 2025-05-11,
  // so with a trip on 2025-05-10 his passport date is dropped and hers stays.
  const boy = person('2015-01-01', 'Mr.', '2025-11-09');
  const girl = person('2015-01-01', 'Miss', '2025-11-11');
  const travel = '2025-05-10T08:00:00';
  expect(getChildren(travel, [boy, girl])).toMatchObject([
    { title: null, passport: { expire_date: null } },
    { title: { name_en: 'Miss' }, passport: { expire_date: '2025-11-11' } },
  ]);
  // The blanks belong to a copy; the record passed in keeps its title and date.
  expect(boy).toMatchObject({ title: { _id: 1 }, passport: { expire_date: '2025-11-09' } });
});

// The expiry less six months must be later than the trip, not equal to it: 2025-07-10 gives
// midnight of 2025-01-10, which fails for that very moment. 2025-08-31 gives 2025-02-28, as
// February has no 31st.
it.each([
  ['2025-07-10', '2025-01-09T08:00:00', true],
  ['2025-07-10', '2025-01-10T08:00:00', false],
  ['2025-07-10', '2025-01-10T00:00:00', false],
  ['2025-08-31', '2025-02-28T00:00:00', false],
])('a passport until %s is good for %s: %s', (expiry, travel, isUsable) => {
  expect(FamilyMemberManager.isUsablePassport(expiry, travel)).toBe(isUsable);
});

it.each([
  [
    { _id: 1, name_en: 'Mr.' },
    { id: '1', title: 'mr' },
  ],
  [
    { _id: 4, name_en: 'Master' },
    { id: '4', title: 'mstr' },
  ],
  [undefined, { id: '-1', title: '' }],
])('the title %j travels as %j', (title, expected) => {
  const flight = FamilyMemberManager.convertTitleMemberToFlight(new Family({ title }).title);
  expect(flight).toEqual(expected);
  // Just the id is compared on the way back, because the name does not survive: "Master" went out
  // as "mstr". A missing title comes back as -1.
  expect(FamilyMemberManager.convertTitleFlightToMember(flight)._id).toBe(title?._id ?? -1);
});
