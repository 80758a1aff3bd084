import { fullName } from '@/modules/checkout/models/fullName';

/** A person's name in the capitals of a ticket. */
export const ticketName = (person: { readonly firstname: string; readonly lastname: string }): string =>
  fullName(person.firstname.trim(), person.lastname.trim()).toUpperCase();
