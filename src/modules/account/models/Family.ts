/*
 * Reads one saved traveller from a raw reply into plain fields. Values that are records themselves
 * go to the model of that part, which does its own reading. Unlike Personal, the object doesn't
 * make itself observable, yet several of its parts, such as the address, passport and contact, do
 * so in their own constructors.
 */
import { plainDay } from '@/core/locale/plainDay';
import { Fields } from '@/core/network/Fields';
import { Address } from './Address';
import { ContactPhone } from './ContactPhone';
import { ImagePassport } from './ImagePassport';
import { ImageProfile } from './ImageProfile';
import { Passport } from './Passport';
import { PersonalContact } from './PersonalContact';
import { PersonalMileage } from './PersonalMileage';
import { ProfileNationality } from './ProfileNationality';
import { type Id, readId } from './readId';
import { TitleName } from './TitleName';

/** A traveller whom the member saved. Booking forms offer them, fill their fields from them and save new ones. */
export class Family {
  id: Id | null;
  customerId: Id | null;
  firstname: string;
  /** The names as travel documents write them. */
  firstnameEn: string;
  midname: string;
  midnameEn: string;
  lastname: string;
  lastnameEn: string;
  /** "1990-05-12" */
  birthdate: string | undefined;
  title: TitleName;
  phone: ContactPhone | undefined;
  passport: Passport;
  /** "Yes" or "No" */
  covidVaccine: string | undefined;
  address: Address;
  taxInvoiceAddress: Address;
  IDnumber: string | undefined;
  nationality: ProfileNationality;
  imageProfile: ImageProfile;
  mileage: readonly PersonalMileage[];
  imagePassport: ImagePassport;
  contact: PersonalContact;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    const phone = fields.value('phone');
    // Both ids become null, not undefined, when none is found; `??` leaves any other value as it
    // is, even 0 or an empty string.
    this.id = readId(fields, '_id') ?? null;
    this.customerId = readId(fields, 'customer_id') ?? null;
    this.firstname = fields.text('firstname');
    this.firstnameEn = fields.text('firstname_en');
    this.midname = fields.text('midname');
    this.midnameEn = fields.text('midname_en');
    this.lastname = fields.text('lastname');
    this.lastnameEn = fields.text('lastname_en');
    this.birthdate = plainDay(fields.optionalText('birthdate'));
    // The whole title comes nested in this reply, while Personal keeps a title id and looks the
    // title up in the list.
    this.title = new TitleName(fields.value('title'));
    // Without a phone the field stays undefined instead of holding a blank ContactPhone, so
    // callers must check it. The passport below is an object even when the reply has none.
    this.phone = phone ? new ContactPhone(phone) : undefined;
    this.passport = new Passport(fields.value('passport'));
    this.covidVaccine = fields.optionalText('covidVaccine');
    this.address = new Address(fields.value('address'));
    this.taxInvoiceAddress = new Address(fields.value('taxinvoiceaddress'));
    this.IDnumber = fields.optionalText('IDnumber');
    this.nationality = new ProfileNationality(fields.value('nationality'));
    this.imageProfile = new ImageProfile(fields.value('image_profile'));
    this.mileage = fields.list('mileage').map((entry) => new PersonalMileage(entry));
    this.imagePassport = new ImagePassport(fields.value('image_passport'));
    this.contact = new PersonalContact(fields.value('contact'));
  }
}
