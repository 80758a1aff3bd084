import { addDays } from 'date-fns/addDays';
import { addYears } from 'date-fns/addYears';
import { isValid } from 'date-fns/isValid';
import { startOfDay } from 'date-fns/startOfDay';
import { readByPattern } from './readByPattern';
import { type DateValue, readDate } from './readDate';
import { readTypedDate } from './readTypedDate';

const LONGEST_LIFE = 120;
const LONGEST_PASSPORT = 100;
const MONTHS_LEFT_ON_PASSPORT = 3;
const ADULT_AGE = 12;

// A rule takes the midnight at which a day starts. No comparison holds for an invalid date, so every rule refuses it.
type Rule = (day: Date) => boolean;

const isUpToToday: Rule = (day) => day <= new Date() && day >= fromNow(-LONGEST_LIFE);
const isBeforeToday: Rule = (day) => dayAfter(day) < new Date() && dayAfter(day) >= fromNow(-LONGEST_LIFE);
const lastsLongEnough: Rule = (day) => dayAfter(day) >= fromNow(0, MONTHS_LEFT_ON_PASSPORT);
const isPassportDate: Rule = (day) => dayAfter(day) >= new Date() && dayAfter(day) <= fromNow(LONGEST_PASSPORT);

/** The checks that forms run on typed dates. An empty value passes where `emptyOk` is offered and left alone. */
export class DateChecks {
  checkValid(text?: string, emptyOk = true): boolean {
    return text ? isValid(readByPattern(text, 'DD/MM/YYYY')) : emptyOk;
  }

  checkDateFormatAndLessThanEqualNow(text?: string, emptyOk = true): boolean {
    return text ? isUpToToday(readTypedDate(text)) : emptyOk;
  }
  checkDateFormatAndLessNow(value: DateValue): boolean {
    return isBeforeToday(dayOf(value));
  }

  checkDatePassportExpired(text?: string, emptyOk = true): boolean {
    return text ? lastsLongEnough(readTypedDate(text)) : emptyOk;
  }
  checkDatePassportExpiredV2(value: DateValue): boolean {
    return lastsLongEnough(dayOf(value));
  }

  checkDatePassportInvalid(text?: string, emptyOk = true): boolean {
    return text ? isPassportDate(readTypedDate(text)) : emptyOk;
  }
  checkDatePassportInvalidV2(value: DateValue): boolean {
    return isPassportDate(dayOf(value));
  }

  validateAdult(text?: string, emptyOk = true): boolean {
    return text ? adultFrom(text) <= new Date() : emptyOk;
  }
  validateChild(text?: string, emptyOk = true): boolean {
    return text ? adultFrom(text) >= new Date() && isUpToToday(readTypedDate(text)) : emptyOk;
  }
  /** Stops a day before the child is an adult. */
  validateChildAndInfant(text?: string, emptyOk = true): boolean {
    return text ? addDays(adultFrom(text), -1) >= new Date() && isUpToToday(readTypedDate(text)) : emptyOk;
  }
}

function dayOf(value: DateValue): Date {
  return startOfDay(readDate(value) ?? Number.NaN);
}

function dayAfter(day: Date): Date {
  return addDays(day, 1);
}

function adultFrom(birthDate: string): Date {
  return addYears(readTypedDate(birthDate), ADULT_AGE);
}

/** A calendar step from now. A day that the month lacks runs over: three months from 30 November is 2 March. */
function fromNow(years: number, months = 0): Date {
  const now = new Date();
  now.setFullYear(now.getFullYear() + years, now.getMonth() + months);
  return now;
}
