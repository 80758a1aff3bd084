/*
 * Reads a stored passport from a raw reply into observable fields. Title and gender stay bare ids
 * here; PersonalPassport, the form's version, is built from this object and turns those ids into
 * full records through the lookup managers.
 */
import { makeAutoObservable } from 'mobx';
import { plainDay } from '@/core/locale/plainDay';
import { Fields } from '@/core/network/Fields';
import { PassportIssuedCountry } from './PassportIssuedCountry';
import { ProfileNationality } from './ProfileNationality';
import { type Id, readId } from './readId';

/** A passport as the service keeps it. */
export class Passport {
  /**
   * PersonalPassport takes out `id`, `title_id` and `gender_id` and assigns the remaining fields
   * to itself by name, so a field renamed here must be renamed there too.
   */
  id: Id | undefined;
  title_id: number | undefined;
  firstnameEn: string;
  middlenameEn: string;
  lastnameEn: string;
  birthdate: string;
  nationality: ProfileNationality;
  gender_id: number | undefined;
  height: string;
  placeofBirth: string;
  IDnumber: string;
  /** The passport's number. */
  no: string;
  issued_date: string | null;
  expire_date: string | null;
  issued_country: PassportIssuedCountry;
  noExpired: boolean;
  issuedBy: string | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.id = readId(fields, '_id');
    this.title_id = fields.optionalNumber('title_id');
    this.firstnameEn = fields.text('firstnameEn');
    this.middlenameEn = fields.text('middlenameEn');
    this.lastnameEn = fields.text('lastnameEn');
    this.birthdate = plainDay(fields.text('birthdate'));
    this.nationality = new ProfileNationality(fields.value('nationality'));
    this.gender_id = fields.optionalNumber('gender_id');
    this.height = fields.text('height');
    this.placeofBirth = fields.text('placeofBirth');
    this.IDnumber = fields.text('IDnumber');
    this.no = fields.text('no');
    // Both days end as null when there is none, while birthdate above is typed as a string
    // throughout.
    this.issued_date = plainDay(fields.optionalText('issued_date')) ?? null;
    this.expire_date = plainDay(fields.optionalText('expire_date')) ?? null;
    this.issued_country = new PassportIssuedCountry(fields.value('issued_country'));
    this.noExpired = Boolean(fields.value('noExpired'));
    this.issuedBy = fields.optionalText('issued_by');
    makeAutoObservable(this);
  }
}
