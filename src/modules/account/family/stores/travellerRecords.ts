import { isIdentityCard } from '@/core/validation/isIdentityCard';
import { copyRecord } from '../../models/copyRecord';
import type { Family } from '../../models/Family';
import { localNames } from '../../models/localNames';
import { Passport } from '../../models/Passport';
import type { PersonalMileage } from '../../models/PersonalMileage';
import { sameMileage } from '../../models/sameMileage';

/** Whether a value says something: a phone has a number then, another record an id. */
function isGiven(value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return Boolean(value) && value !== -1;
  const { number, id, _id } = value as { number?: unknown; id?: unknown; _id?: unknown };
  return isGiven(number ?? id ?? _id);
}

/** A copy with the given values. A booking asks for few of them, and an empty one takes nothing away. */
const withGiven = <T extends object>(record: T, values: Partial<T>): T =>
  Object.assign(copyRecord(record), Object.fromEntries(Object.entries(values).filter(([, value]) => isGiven(value))));

/**
 * The passport, with what a booking has told of it. Without a number that is nothing, and an identity card's number says
 * nothing of a passport either. The names in it change only with its number.
 */
function getPassport({ title, passport, ...traveller }: Family, stored?: Family): Passport {
  const held = stored?.passport.no ? stored.passport : new Passport();
  if (!passport.no || isIdentityCard(passport.no)) return held;
  const { firstnameEn, midnameEn: middlenameEn, lastnameEn, birthdate, nationality } = traveller;
  const { no, issued_date, expire_date, issued_country } = passport;
  return withGiven(held, {
    ...(no !== held.no && { firstnameEn, middlenameEn, lastnameEn }),
    title_id: title._id,
    birthdate,
    nationality,
    no,
    issued_date,
    expire_date,
    issued_country,
  });
}

/** The number to keep as that of the identity card. A passport's takes its place only where there is none. */
function numberOf({ IDnumber, passport }: Family, stored?: Family): string | undefined {
  const isKept = isIdentityCard(stored?.IDnumber) && !isIdentityCard(passport.no);
  return IDnumber || (isKept ? stored?.IDnumber : passport.no);
}

/** The record of a traveller who is new to the family. */
export const factoryMember = (traveller: Family): Family =>
  Object.assign(copyRecord(traveller), {
    ...localNames(traveller),
    IDnumber: numberOf(traveller),
    passport: getPassport(traveller),
  });

/** The record of a family member, with what a booking has told of them. */
export const margeMember = (stored: Family, traveller: Family): Family =>
  Object.assign(
    withGiven(stored, {
      title: traveller.title,
      firstnameEn: traveller.firstnameEn,
      midnameEn: traveller.midnameEn,
      lastnameEn: traveller.lastnameEn,
      IDnumber: numberOf(traveller, stored),
      birthdate: traveller.birthdate,
      nationality: traveller.nationality,
      phone: traveller.phone,
      covidVaccine: traveller.covidVaccine,
    }),
    {
      contact: withGiven(stored.contact, { phone: traveller.contact.phone, email: traveller.contact.email }),
      passport: getPassport(traveller, stored),
    },
    localNames({ ...traveller, midnameEn: traveller.midnameEn || stored.midnameEn }, stored),
  );

/** The traveller's frequent-flyer number, unless there is none or the family member has it already. */
export function getNewMileage({ mileage: [entry] }: Family, stored?: Family): PersonalMileage | undefined {
  const isHeld = entry && stored?.mileage.some((held) => sameMileage(held, entry));
  return entry?.mileage_number && !isHeld ? entry : undefined;
}
