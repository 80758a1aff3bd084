import { makeAutoObservable } from 'mobx';
import { GenderManager } from '../lookups/GenderManager';
import { TitleNameManager } from '../lookups/TitleNameManager';
import { copyRecord } from './copyRecord';
import { Gender } from './Gender';
import type { Passport } from './Passport';
import { PassportIssuedCountry } from './PassportIssuedCountry';
import { ProfileNationality } from './ProfileNationality';
import { TitleName } from './TitleName';

/** A passport as a form edits it and sends it: an empty one, or one made of a stored passport. Days are "2031-05-06". */
export class PersonalPassport {
  title = new TitleName();
  firstnameEn = '';
  middlenameEn = '';
  lastnameEn = '';
  birthdate = '';
  nationality = new ProfileNationality();
  gender = new Gender();
  height = '';
  placeofBirth = '';
  IDnumber = '';
  /** The passport's number. */
  no = '';
  issued_date: string | null = '';
  expire_date: string | null = '';
  issued_country = new PassportIssuedCountry();
  noExpired = false;
  /** The authority: no form shows it, and it goes back as it was. */
  issuedBy: string | undefined = undefined;

  constructor(stored?: Passport) {
    if (stored) {
      const { id: _id, title_id, gender_id, ...same } = copyRecord(stored);
      const title = TitleNameManager.getTitleNameFromId(title_id);
      Object.assign(this, same, { title, gender: GenderManager.getGenderFromId(gender_id) });
    }
    makeAutoObservable(this);
  }
}
