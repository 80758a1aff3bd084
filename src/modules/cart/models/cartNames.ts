import { nameWithTitle, type PersonNames } from '@/modules/activities/models/booking/SavedPerson';

/** The cart names everybody with their title, the contact in capitals. */
export const cartNames: PersonNames = {
  contact: (person) => nameWithTitle(person).toUpperCase(),
  visitor: nameWithTitle,
};
