/*
 * Reads the contact part of a Personal or Family reply into observable fields.
 */
import { makeAutoObservable } from 'mobx';
import { Fields } from '@/core/network/Fields';
import { ContactPhone } from './ContactPhone';

/** How a person is reached, in an emergency too. */
export class PersonalContact {
  phone: ContactPhone;
  emergencyHomeNumber: ContactPhone;
  emergencyMobileNumber: ContactPhone;
  email: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    // All three phones are built even when the reply lacks them, so they are never undefined here,
    // unlike the phone of Personal or Family.
    this.phone = new ContactPhone(fields.value('phone'));
    this.emergencyHomeNumber = new ContactPhone(fields.value('home_phone_emergency'));
    this.emergencyMobileNumber = new ContactPhone(fields.value('mobile_phone_emergency'));
    this.email = fields.text('email');
    makeAutoObservable(this);
  }
}
