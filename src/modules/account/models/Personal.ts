/*
 * Turns the service's reply about the signed-in member into one observable object, in a single
 * pass of the constructor. Nested records go to their own models, which read their part of the
 * reply through Fields in the same way. The title is the exception: only its id is stored, and a
 * getter asks TitleNameManager for the record at each read.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { plainDay } from '@/core/locale/plainDay';
import { Fields } from '@/core/network/Fields';
import { TitleNameManager } from '../lookups/TitleNameManager';
import { Address } from './Address';
import { ContactEmail } from './ContactEmail';
import { ContactPhone } from './ContactPhone';
import { Email } from './Email';
import { ImagePassport } from './ImagePassport';
import { ImageProfile } from './ImageProfile';
import { Passport } from './Passport';
import { PersonalContact } from './PersonalContact';
import { PersonalMileage } from './PersonalMileage';
import { ProfileNationality } from './ProfileNationality';
import { type Id, readId } from './readId';
import { Tier } from './Tier';
import type { TitleName } from './TitleName';

/** Everything personal that the service keeps of the signed-in member. */
export class Personal {
  titleId: number | undefined;
  rankId: Id | undefined;
  firstname: string;
  /** The names as travel documents write them. */
  firstnameEn: string;
  midname: string;
  midnameEn: string;
  lastname: string;
  lastnameEn: string;
  genderId: number | undefined;
  /** "1990-05-12" */
  birthdate: string | undefined;
  tier: Tier;
  address: Address;
  taxinvoiceaddress: Address;
  referral_from_id: Id | null;
  phone: ContactPhone | undefined;
  email: ContactEmail | undefined;
  lineid: string | undefined;
  passport: Passport | undefined;
  idcard: string | undefined;
  imageCover: ImageProfile;
  imageProfile: ImageProfile;
  imagePassport: ImagePassport;
  /** All that was uploaded, newest last. */
  image: readonly ImageProfile[];
  IDnumber: string | undefined;
  nationality: ProfileNationality;
  /** "Yes" or "No" */
  covidVaccine: string | undefined;
  profileMobiles: readonly ContactPhone[];
  profileEmails: readonly Email[];
  mileage: readonly PersonalMileage[];
  contact: PersonalContact;
  /** The code of whoever invited this member. */
  referrer_code: string | undefined;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    // These three are read first because their absence is kept: without a value the field stays
    // undefined and callers must check it. The tier, addresses, images and contact get an object
    // even when the reply has nothing for them.
    const [phone, email, passport] = [fields.value('phone'), fields.value('email'), fields.value('passport')];
    this.titleId = fields.optionalNumber('title_id');
    this.rankId = readId(fields, 'rank_id');
    this.firstname = fields.text('firstname');
    this.firstnameEn = fields.text('firstname_en');
    this.midname = fields.text('midname');
    this.midnameEn = fields.text('midname_en');
    this.lastname = fields.text('lastname');
    this.lastnameEn = fields.text('lastname_en');
    this.genderId = fields.optionalNumber('gender_id');
    this.birthdate = plainDay(fields.optionalText('birthdate'));
    this.tier = new Tier(fields.value('tier'));
    this.address = new Address(fields.value('address'));
    this.taxinvoiceaddress = new Address(fields.value('taxinvoiceaddress'));
    this.referral_from_id = readId(fields, 'referral_from_id') ?? null;
    this.phone = phone ? new ContactPhone(phone) : undefined;
    this.email = email ? new ContactEmail(email) : undefined;
    this.lineid = fields.optionalText('lineid');
    this.passport = passport ? new Passport(passport) : undefined;
    this.idcard = fields.optionalText('idcard');
    this.imageCover = new ImageProfile(fields.value('image_cover'));
    this.imageProfile = new ImageProfile(fields.value('image_profile'));
    this.imagePassport = new ImagePassport(fields.value('image_passport'));
    // map keeps the order of the reply, and the newest-last order of this field rests on that.
    this.image = fields.list('image').map((entry) => new ImageProfile(entry));
    this.IDnumber = fields.optionalText('IDnumber');
    this.nationality = new ProfileNationality(fields.value('nationality'));
    this.covidVaccine = fields.optionalText('covidVaccine');
    this.profileMobiles = fields.list('profile_mobiles').map((entry) => new ContactPhone(entry));
    // The list goes through Email and the main address above through ContactEmail, because the two
    // read their flags differently; the classes can't be swapped.
    this.profileEmails = fields.list('profile_emails').map((entry) => new Email(entry));
    this.mileage = fields.list('mileage').map((entry) => new PersonalMileage(entry));
    this.contact = new PersonalContact(fields.value('contact'));
    this.referrer_code = fields.optionalText('referrer_code');
    // `false` leaves title a plain getter instead of a MobX computed, so no cached record can
    // outlive a change of the list. The four lists are watched by reference: assign a new array to
    // make observers react, since a change inside the old one goes unseen.
    makeAutoObservable(this, {
      title: false,
      image: observableRef,
      profileMobiles: observableRef,
      profileEmails: observableRef,
      mileage: observableRef,
    });
  }

  /** The title from the list as it is now. */
  get title(): TitleName {
    // Reading the observable titleId here lets an observer of title react when the id changes,
    // though title has no annotation of its own. A member without a title id passes undefined to
    // the lookup.
    return TitleNameManager.getTitleNameFromId(this.titleId);
  }
}
