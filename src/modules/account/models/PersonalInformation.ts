import { makeAutoObservable } from 'mobx';
import { AppNationality } from '@/core/lookups/AppNationalityManager';
import type { PersonalMileage } from './PersonalMileage';
import { PersonalPassport } from './PersonalPassport';
import { TitleName } from './TitleName';

/** What the profile forms edit of a person. */
export class PersonalInformation {
  title = new TitleName();
  firstname = '';
  /** The names as travel documents write them: the forms ask for these. */
  firstnameEn = '';
  midname = '';
  midnameEn = '';
  lastname = '';
  lastnameEn = '';
  /** "1990-05-12" */
  birthdate: string | undefined = undefined;
  nationality = new AppNationality();
  mileage: readonly PersonalMileage[] = [];
  /** "Yes" or "No" */
  covidVaccine: string | undefined = undefined;
  IDnumber: string | undefined = undefined;
  passport = new PersonalPassport();

  constructor(known: Partial<PersonalInformation> = {}) {
    Object.assign(this, known);
    makeAutoObservable(this);
  }
}
