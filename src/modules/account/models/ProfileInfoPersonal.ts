/*
 * Reads a member's names, birthday, ids and nationality from a reply into read-only fields. Names
 * that are absent become empty texts, while an absent title, gender, birthday or `IDnumber` stays
 * undefined, so a reader can tell that none was given.
 */
import { plainDay } from '@/core/locale/plainDay';
import { Fields } from '@/core/network/Fields';
import { ProfileNationality } from './ProfileNationality';

/** The part of a member's personal data that one form edits. Each field is one of `Personal`, and replaces it. */
export class ProfileInfoPersonal {
  readonly titleId: number | undefined;
  readonly firstname: string;
  readonly firstnameEn: string;
  readonly midname: string;
  readonly midnameEn: string;
  readonly lastname: string;
  readonly lastnameEn: string;
  readonly genderId: number | undefined;
  readonly birthdate: string | undefined;
  readonly IDnumber: string | undefined;
  readonly nationality: ProfileNationality;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.titleId = fields.optionalNumber('title_id');
    this.firstname = fields.text('firstname');
    this.firstnameEn = fields.text('firstname_en');
    this.midname = fields.text('midname');
    this.midnameEn = fields.text('midname_en');
    this.lastname = fields.text('lastname');
    this.lastnameEn = fields.text('lastname_en');
    this.genderId = fields.optionalNumber('gender_id');
    // Keeps the day and drops the time: "1990-05-12T00:00:00.000Z" becomes "1990-05-12", with no
    // shift into the phone's time zone.
    this.birthdate = plainDay(fields.optionalText('birthdate'));
    this.IDnumber = fields.optionalText('IDnumber');
    this.nationality = new ProfileNationality(fields.value('nationality'));
  }
}
