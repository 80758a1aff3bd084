/*
 * Describes the passport's fields as rows, in one table for the member and one for the family.
 * Each row ties a property of PersonalPassport to its menu switch, its label and a function that
 * turns the stored value into text. Most rows leave that function to textOf, which chooses the
 * format by the field; a few of the member's rows bring their own. The view and the form can thus
 * go through the same table.
 */
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import type { PersonalPassport } from '../../models/PersonalPassport';
import type { FieldRow } from './FieldRow';

/**
 * The two properties left out have no row of their own. A property added to PersonalPassport joins
 * this type by itself, and textOf then has to be able to show it.
 */
export type PassportField = Exclude<keyof PersonalPassport, 'noExpired' | 'issuedBy'>;

/** Only these can be switched off: without any other the passport cannot be saved. */
export const optionalFields: readonly PassportField[] = ['middlenameEn', 'lastnameEn', 'expire_date'];

/** A line of the passport's view, and a field of its form. */
export interface PassportRow extends FieldRow<PersonalPassport> {
  /**
   * Tells which property the row stands for, which text alone, being a function, cannot.
   */
  readonly field: PassportField;
}

const short = (text?: string) => TextFormatUtil.textLength15Format(text);

/**
 * The default text of a row: dates are formatted as dates, all else is cut by short.
 */
function textOf(passport: PersonalPassport, field: PassportField): string {
  // Comparing with the literal names also narrows the type, so that dateFormat is given only the
  // date fields.
  if (field === 'birthdate' || field === 'issued_date' || field === 'expire_date')
    return TextFormatUtil.dateFormat(passport[field]);
  // What remains is either a text, shown as it is, or a chosen record, shown by its name. The
  // family's title comes this way and shows name, while the member's row shows name_en.
  const value = passport[field];
  return short(typeof value === 'string' ? value : value.name);
}

/**
 * Later parameters fall back on earlier ones. With two arguments, as in 'height' and
 * 'family.personal.passport.height', the switch key is the label key too and the text comes from
 * textOf.
 */
const row = (
  field: PassportField,
  configKey: string,
  titleKey = configKey,
  text: PassportRow['text'] = (passport) => textOf(passport, field),
): PassportRow => ({ field, configKey, titleKey, text });

/** The member's own passport. */
export const passportEdit = [
  row(
    'title',
    'profile.personal.passport.title.name',
    'account.profile.personal.passport.title.name',
    ({ title }) => title.name_en,
  ),
  row('firstnameEn', 'profile.personal.passport.first.name', 'account.profile.placeholder.passport.first.name'),
  row('middlenameEn', 'profile.personal.passport.middle.name', 'account.profile.placeholder.passport.middle.name'),
  row('lastnameEn', 'profile.personal.passport.last.name', 'account.profile.placeholder.passport.last.name'),
  row('birthdate', 'profile.personal.passport.birthdate', 'account.profile.title.passport.birthdate'),
  row('nationality', 'profile.personal.passport.nationality', 'account.profile.titlr.passport.nationality'),
  row('gender', 'profile.personal.passport.gender', 'account.profile.titlr.passport.gender'),
  row('height', 'profile.personal.passport.height', 'account.profile.placeholder.passport.height'),
  row('placeofBirth', 'profile.personal.passport.place.birth', 'account.profile.placeholder.passport.place.birth'),
  row('IDnumber', 'profile.personal.passport.id.number', 'account.profile.placeholder.passport.id.number'),
  row('no', 'profile.personal.passport.passport.number', 'account.profile.placeholder.passport.number'),
  row('issued_date', 'profile.personal.passport.issue', 'account.profile.title.passport.issue'),
  row('expire_date', 'profile.personal.passport.expired', 'account.profile.placeholder.passport.expired'),
  row(
    'issued_country',
    'profile.personal.passport.issue.country',
    'account.profile.placeholder.issue.country',
    ({ issued_country }) => short(issued_country.nameEn),
  ),
];

/** A family member's: each switch has a label of the same key. */
export const passportData = [
  row('title', 'family.personal.passport.title.name'),
  row('firstnameEn', 'family.personal.passport.first.name'),
  row('middlenameEn', 'family.personal.passport.middle.name'),
  row('lastnameEn', 'family.personal.passport.family.name'),
  row('birthdate', 'family.personal.passport.birthdate'),
  row('nationality', 'family.personal.passport.nationality'),
  row('gender', 'family.personal.passport.gender'),
  row('height', 'family.personal.passport.height'),
  row('placeofBirth', 'family.personal.passport.place.birth'),
  row('IDnumber', 'family.personal.passport.id.number'),
  row('no', 'family.personal.passport.passport.number'),
  row('issued_date', 'family.personal.passport.issue'),
  row('expire_date', 'family.personal.passport.expired'),
  row('issued_country', 'family.personal.passport.country'),
];
