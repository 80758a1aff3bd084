import { describe, expect, it } from 'vitest';
import { Family } from '@/modules/account/models/Family';
import { FamilyMemberManager } from './FamilyMemberManager';

const titles = { 'Mr.': 1, 'Mrs.': 2, Master: 4, Miss: 5 } as const;
const person = (birthdate?: string, title?: keyof typeof titles, expire_date?: string) =>
  new Family({ birthdate, title: title && { _id: titles[title], name_en: title }, passport: { expire_date } });

const { getAdults, getChildren, getInfants, getContactInfoMember } = FamilyMemberManager;
/** The roles in which the person may travel. */
const roles = (member: Family, travel: string) =>
  Object.entries({ adult: getAdults, child: getChildren, infant: getInfants, contact: getContactInfoMember })
    .filter(([, list]) => list(travel, [member]).length > 0)
    .map(([role]) => role)
    .join(' ');

describe('who fits', () => {
  it.each([
    ['the day before 12, in the morning', person('2013-05-10', 'Miss'), '2025-05-09T08:00:00', ''],
    ['the day before 12, at midnight', person('2013-05-10', 'Miss'), '2025-05-09T00:00:00', 'child'],
    ['12 on the day', person('2013-05-10', 'Miss'), '2025-05-10T00:00:00', 'adult contact'],
    ['2 on the day', person('2023-05-10', 'Miss'), '2025-05-10T09:00:00', 'child infant'],
    ['2 the day before', person('2023-05-10', 'Miss'), '2025-05-11T09:00:00', 'child'],
    ['born on a leap day', person('2012-02-29', 'Mr.'), '2024-02-29T00:00:00', 'adult contact'],
    ['a man without a birth date', person(undefined, 'Mr.'), '2025-05-10T09:00:00', 'infant contact'],
    ['somebody unknown', person(), '2025-05-10T09:00:00', 'adult child infant contact'],
  ])('%s', (_name, member, travel, fitting) => {
    expect(roles(member, travel)).toBe(fitting);
  });
});

it('hands out neither a title that no child has nor a passport that ends too soon, and changes no record', () => {
  const boy = person('2015-01-01', 'Mr.', '2025-11-09');
  const girl = person('2015-01-01', 'Miss', '2025-11-11');
  const travel = '2025-05-10T08:00:00';
  expect(getChildren(travel, [boy, girl])).toMatchObject([
    { title: null, passport: { expire_date: null } },
    { title: { name_en: 'Miss' }, passport: { expire_date: '2025-11-11' } },
  ]);
  expect(boy).toMatchObject({ title: { _id: 1 }, passport: { expire_date: '2025-11-09' } });
});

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
  expect(FamilyMemberManager.convertTitleFlightToMember(flight)._id).toBe(title?._id ?? -1);
});
