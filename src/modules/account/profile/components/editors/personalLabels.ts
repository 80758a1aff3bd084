/*
 * Holds the translation keys of the personal data fields for the user and for family members.
 * PersonalFields picks a set by whose and passes each row to fieldTexts.
 */
import type { Whose } from '../../models/Whose';
import type { FieldLabels } from './fieldTexts';

/**
 * Together with Whose this makes the table complete: a new row must be given texts for both kinds
 * of person before the code compiles.
 */
type Row = 'title' | 'firstName' | 'middleName' | 'lastName' | 'birthdate' | 'nationality' | 'idNumber';

/**
 * One tuple used by both sets, so a change here alters the ID number texts for the user as well as
 * for family.
 */
const idNumber: FieldLabels = [
  'FAMILY.MEMBER.INFORMATION.TITLE.ID.NUMBER',
  'FAMILY.MEMBER.INFORMATION.PLACEHOLDER.ID.NUMBER',
  'FAMILY.MEMBER.INFORMATION.ERROR.ID.NUMBER',
];

/**
 * A row with two keys reports its placeholder as the error: the user's title shows
 * 'account.profile.placeholder.title' when it is missing. Family nationality has a third key,
 * while the user's falls back. Order matters, since fieldTexts reads title, placeholder and error
 * by position.
 */
export const personalLabels: Record<Whose, Record<Row, FieldLabels>> = {
  profile: {
    title: ['account.profile.title.title', 'account.profile.placeholder.title'],
    firstName: [
      'account.profile.title.first.name',
      'account.profile.placeholder.first.name.en',
      'account.profile.error.first.name',
    ],
    middleName: [
      'account.profile.title.middle.name',
      'account.profile.placeholder.middle.name.en',
      'account.profile.error.middle.name',
    ],
    lastName: [
      'account.profile.title.last.name',
      'account.profile.placeholder.last.name.en',
      'account.profile.error.last.name',
    ],
    birthdate: [
      'account.profile.title.birthdate',
      'account.profile.placeholder.birthdate',
      'account.profile.error.date',
    ],
    nationality: ['account.profile.title.nationality', 'account.profile.placeholder.nationality'],
    idNumber,
  },
  // The store tells what is wrong with a first or last name: it may be a duplicate.
  family: {
    title: ['FAMILY.MEMBER.INFORMATION.TITLE.TITLE.NAME', 'FAMILY.MEMBER.INFORMATION.PLACEHOLDER.TITLE.NAME'],
    firstName: ['FAMILY.MEMBER.INFORMATION.TITLE.FIRST.NAME', 'FAMILY.MEMBER.INFORMATION.PLACEHOLDER.FIRST.NAME'],
    middleName: [
      'FAMILY.MEMBER.INFORMATION.TITLE.MIDDLE.NAME',
      'FAMILY.MEMBER.INFORMATION.PLACEHOLDER.MIDDLE.NAME',
      'FAMILY.MEMBER.INFORMATION.ERROR.MIDDLE.NAME',
    ],
    lastName: ['FAMILY.MEMBER.INFORMATION.TITLE.LAST.NAME', 'FAMILY.MEMBER.INFORMATION.PLACEHOLDER.LAST.NAME'],
    birthdate: [
      'FAMILY.MEMBER.INFORMATION.TITLE.BIRTHDATE',
      'FAMILY.MEMBER.INFORMATION.PLACEHOLDER.BIRTHDATE',
      'FAMILY.MEMBER.INFORMATION.ERROR.BIRTHDATE',
    ],
    nationality: [
      'FAMILY.MEMBER.INFORMATION.TITLE.NATIONALITY',
      'FAMILY.MEMBER.INFORMATION.PLACEHOLDER.NATIONALITY',
      'FAMILY.MEMBER.INFORMATION.ERROR.NATIONALITY',
    ],
    idNumber,
  },
};
