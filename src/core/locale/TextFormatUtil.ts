/*
 * Turns contact details, dates, names and codes into short display texts. Most date forms hand a
 * small template to `write`, which reads the value once, prepares the padded parts and gives an
 * empty text when there is no date. The phone forms all go through `readPhone` and fall back to an
 * empty text in the same way. Nothing is kept between calls.
 */
import type { PhoneNumber } from 'libphonenumber-js/max';
import { parsePhoneNumberFromString } from '@/platform/kits';
import { DateManager } from './DateManager';
import { Datetime } from './Datetime';
import { NumberFormat } from './NumberFormat';
import type { DateValue } from './readDate';
import { t } from './Translations';

/**
 * Days, hours and minutes come padded to two digits. `monthNumber` counts from 1, and `year` stays
 * a number so that a form can shorten it.
 */
type DateParts = { day: string; month: string; monthNumber: number; year: number; hours: string; minutes: string };

/** Contact details, names and dates in the fixed forms of this house. What is missing or unreadable gives no text. */
class TextForms {
  /** The months of the date forms below, whatever the language of the app. */
  readonly monthEng = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

  /** "081-234-5678" as "***-***-5678". */
  FormatSensorPhone(phone = ''): string {
    // Stars a digit only when a hyphen follows later in the text, so the last group stays readable
    // and a number without hyphens comes back unchanged.
    return phone.replace(/\d(?=.*-)/g, '*');
  }
  /** "somchai.d@mail.com" as "somc***.d@mail.com". */
  FormatSensorEmail(email = ''): string {
    // The limit drops whatever follows a second @. Without any @ the domain is empty, and the join
    // below adds none.
    const [name = '', ...domain] = email.split('@', 2);
    // Slices past the end are empty, so a name of up to four characters stays as it is and 'abcde'
    // becomes 'abcd*'.
    return [name.slice(0, 4) + name.slice(4, 7).replace(/./g, '*') + name.slice(7), ...domain].join('@');
  }
  maskMobileNumber(phone = ''): string {
    // Fewer than four characters are shown whole: '567' gives '* 567'.
    return `* ${phone.slice(-4)}`;
  }
  maskEmail(email = ''): string {
    const [name = ''] = email.split('@', 1);
    return name;
  }
  memberId(_tierName: string, id: number | string = ''): string {
    return String(id);
  }

  dateFormat(value: DateValue): string {
    return this.write(value, ({ day, month, year }) => `${day}-${month}-${year}`);
  }
  dateTimeFormat(value: DateValue): string {
    return this.write(value, (at) => `${at.day} ${at.month} ${at.year} | ${at.hours}.${at.minutes}`);
  }
  dateTimeFormat2(value: DateValue): string {
    // The remainder is not padded: 2025 gives 25, 2005 gives 5.
    return this.write(value, (at) => `${at.day} ${at.month} ${at.year % 100} ${at.hours}.${at.minutes}`);
  }
  dateTimeFormat3(value: DateValue): string {
    return this.write(value, (at) => `${at.day}-${at.monthNumber}-${at.year % 100} ${at.hours}.${at.minutes}`);
  }
  dateTimeFormat4(value: DateValue): string {
    // Goes past `write` because its full month name follows the language of the app, unlike
    // `monthEng`; it therefore checks for a missing value itself.
    return value ? Datetime.format(value, 'DD MMMM YYYY') : '';
  }
  /** The nearer, the finer: the time today, the weekday this week, else the date. */
  dateTimeFormat5(value: DateValue): string {
    return this.write(value, ({ day, month, hours, minutes }, date) => {
      // Has to be asked before the week, since today is also part of this week.
      if (DateManager.isToday(date)) return `${hours}:${minutes}`;
      return DateManager.isThisWeek(date) ? DateManager.daysFormat(date) : `${day} ${month}`;
    });
  }

  /** "+66 81 234 5678" as "+6681-234-5678". */
  cnumberFormat(phone?: string): string {
    // The first `replace` removes one blank only, joining the calling code to the first group; the
    // blanks left then become hyphens.
    return this.phoneFormatInterNational(phone).replace(' ', '').replaceAll(' ', '-');
  }
  phoneFormatInterNational(phone?: string): string {
    return readPhone(phone)?.formatInternational() ?? '';
  }
  phoneFormatNational(phone?: string): string {
    return readPhone(phone)?.formatNational() ?? '';
  }
  phoneFormatNationalAndCallingCode(phone?: string): string {
    const number = readPhone(phone);
    // The national form keeps its leading zero, so '+66812345678' gives '+66 081-234-5678'.
    return number ? `+${number.countryCallingCode} ${number.formatNational().replaceAll(' ', '-')}` : '';
  }

  firstLetterUpperCase(text = ''): string {
    return text.charAt(0).toUpperCase() + text.slice(1);
  }
  secretCodeBase32(code = ''): string {
    // `$&` is the matched group itself. The last group may be shorter and also gets a blank after
    // it.
    return code.replace(/.{1,4}/g, '$& ');
  }
  getLocaleCurrency(unit: string): string {
    // 'BAHT' and 'baht' both take the translated name; any other unit is given back as written.
    return unit.toLowerCase() === 'baht' ? t('my.coupon.badge.unit') : unit;
  }
  textLength15Format(text = ''): string {
    // The limit is exclusive: a text of exactly 15 characters is kept whole and still gets the
    // dots.
    return text.length < 15 ? text : `${text.slice(0, 15)}...`;
  }
  /** A text over the limit keeps two characters more than the limit. */
  renderShortName(text = '', limit = 18): string {
    // With the limit 18, a text of 19 keeps all its characters before the dots and one of 25 keeps
    // 20.
    return text.length <= limit ? text : `${text.slice(0, limit + 2)}...`;
  }

  /**
   * Passes the date along with its parts, because `dateTimeFormat5` also has to compare it with
   * today and this week.
   */
  private write(value: DateValue, form: (parts: DateParts, date: Date) => string): string {
    const date = Datetime.createDatetime(value, false);
    if (!date) return '';
    // Counts from 0, which suits the index into `monthEng`; `monthNumber` adds one for people.
    const month = date.getMonth();
    const parts = {
      day: NumberFormat.leadingZero(date.getDate(), 2),
      month: this.monthEng[month] ?? '',
      monthNumber: month + 1,
      year: date.getFullYear(),
      hours: NumberFormat.leadingZero(date.getHours(), 2),
      minutes: NumberFormat.leadingZero(date.getMinutes(), 2),
    };
    return form(parts, date);
  }
}

function readPhone(phone = ''): PhoneNumber | undefined {
  // No default country is passed, so only a number with its calling code can be read; '0812345678'
  // gives undefined.
  return parsePhoneNumberFromString(phone);
}

export const TextFormatUtil = new TextForms();
