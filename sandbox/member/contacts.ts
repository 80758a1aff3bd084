import { Refusal } from '../reply.ts';
import { type Email, newEmail, newMobile, type Phone } from './person.ts';

/** An e-mail address or a mobile number that belongs, or will belong, to an account. */
export interface Contact {
  /** Where a code is sent: "+66812345678". */
  readonly to: string;
  /** How an account keeps it. */
  readonly account: { readonly emails: [Email] } | { readonly phones: [Phone] };
  /** The id of the account's entry whose place it is to take. */
  readonly replaces?: string;
}

export function emailContact(address: string): Contact {
  if (!/^\S+@\S+\.\S{2,}$/.test(address)) throw new Refusal('EMAIL', 'Not an e-mail address');
  return { to: address.toLowerCase(), account: { emails: [newEmail(address)] } };
}

export function mobileContact(code: string, number: string): Contact {
  const phone = newMobile(code, number);
  const to = phone.cnumber.replaceAll('-', '');
  if (!phone.ccode || !/^\+\d{9,15}$/.test(to)) throw new Refusal('MOBILE', 'Not a mobile number');
  return { to, account: { phones: [phone] } };
}
