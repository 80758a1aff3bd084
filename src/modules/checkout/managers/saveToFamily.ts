import { runInAction } from 'mobx';
import { AppNationalityManager } from '@/core/lookups/AppNationalityManager';
import type { Country } from '@/core/lookups/Country';
import type { Nationality } from '@/core/lookups/NationalityManager';
import { session } from '@/core/session';
import { InTurn } from '@/core/state/InTurn';
import type { FamilyStore } from '@/modules/account/family/stores/FamilyStore';
import { ContactPhone } from '@/modules/account/models/ContactPhone';
import { Family } from '@/modules/account/models/Family';
import { PersonalMileage } from '@/modules/account/models/PersonalMileage';
import { TitleName } from '@/modules/account/models/TitleName';
import { settle } from '@/platform/settle';
import type { MileageProgram } from '../models/MileageProgram';
import type { PassengerTitle } from '../models/PassengerTitle';
import { CountryManager } from './CountryManager';
import { FamilyMemberManager } from './FamilyMemberManager';

/** So long (ms) the next save waits, and the form with it: a call may never end. */
const PATIENCE = 20_000;
const turns = new InTurn();

const isSame = (name: string, other: string): boolean => name.toUpperCase() === other.toUpperCase();

/**
 * Forms write names in capitals or in Thai, also those of somebody who was chosen from the family. Whoever is the only
 * one to have them is meant, and keeps the names that the profile has.
 */
function nameAsKnown(traveller: Family, family: readonly Family[]): void {
  const { firstnameEn, midnameEn, lastnameEn } = traveller;
  const isMeant = (first: string, last: string) => isSame(first, firstnameEn) && isSame(last, lastnameEn);
  const [member, ...others] = family.filter(
    (each) => isMeant(each.firstnameEn, each.lastnameEn) || isMeant(each.firstname, each.lastname),
  );
  if (others.length > 0 || !member?.firstnameEn || !member.lastnameEn) return;
  traveller.firstnameEn = member.firstnameEn;
  traveller.lastnameEn = member.lastnameEn;
  if (isSame(member.midnameEn, midnameEn)) traveller.midnameEn = member.midnameEn;
}

/**
 * Saves a traveller of a booking in the member's profile. Never fails: the booking has the traveller in any case.
 * `describe` is called once the profile's own lists are there, and the family as it is now: a whole record is written
 * back, and what another phone has changed must stay.
 */
export function saveToFamily(store: FamilyStore, describe: (traveller: Family) => void): Promise<void> {
  const { token } = session;
  const { ProfileStore } = store.rootStore;
  const save = async () => {
    await Promise.all([
      AppNationalityManager.nationalities.length === 0 && AppNationalityManager.fetch(),
      CountryManager.countries.length === 0 && CountryManager.fetch(),
      ProfileStore.setUpFamilyList(),
    ]);
    if (!(await ProfileStore.isFamilyKnown()) || session.token !== token) return;
    const traveller = new Family();
    runInAction(() => {
      describe(traveller);
      nameAsKnown(traveller, ProfileStore.profileFamily);
    });
    await store.addToFamilyMember(traveller);
  };
  return turns.run(() => settle(save, undefined, PATIENCE));
}

/** Writes a person who answers for a booking into a record of the profile. */
export const contactAsFamily =
  (person: {
    readonly title: PassengerTitle | TitleName | undefined;
    readonly firstname: string;
    readonly lastname: string;
    readonly phone: { readonly value: string; readonly phoneCode?: { readonly code: string | undefined } };
    readonly email: string;
  }) =>
  (traveller: Family): void => {
    const { title, phone } = person;
    traveller.title = title instanceof TitleName ? title : FamilyMemberManager.convertTitleFlightToMember(title);
    traveller.firstnameEn = person.firstname.trim();
    traveller.lastnameEn = person.lastname.trim();
    traveller.contact.phone = new ContactPhone({
      ccode: phone.phoneCode?.code,
      number: phone.value.replace(/[()\s-]/g, ''),
      type: 'default',
    });
    traveller.contact.email = person.email.trim();
  };

/** Writes a passenger into a record of the profile, which has ids of its own for nationalities and countries. */
export const passengerAsFamily =
  (person: {
    readonly title: PassengerTitle | undefined;
    readonly firstname: string;
    readonly lastname: string;
    readonly birthDate: string;
    readonly nationality: Nationality | undefined;
    readonly passportNumber: string;
    readonly passportExpiryDate?: string;
    readonly country?: Country;
    readonly mileageProgram?: MileageProgram;
    readonly mileage?: string;
  }) =>
  (traveller: Family): void => {
    const { nationality, country, mileageProgram: program, mileage } = person;
    traveller.title = FamilyMemberManager.convertTitleFlightToMember(person.title);
    traveller.firstnameEn = person.firstname.trim();
    traveller.lastnameEn = person.lastname.trim();
    traveller.birthdate = person.birthDate;
    traveller.nationality.id = AppNationalityManager.getNationalityFromCode(nationality?.code)?.id;
    traveller.passport.no = person.passportNumber.trim();
    traveller.passport.expire_date = person.passportExpiryDate ?? '';
    traveller.passport.issued_country.id = CountryManager.getCountryFromCode(country?.code)?.code ?? '';
    traveller.phone = new ContactPhone();
    if (program && mileage)
      traveller.mileage = [
        Object.assign(new PersonalMileage(), {
          id: program.id,
          mileage_airline_id: program.id,
          mileage_airline_code: program.airline.code,
          mileage_airline_name: program.name,
          mileage_number: mileage.trim(),
        }),
      ];
  };
