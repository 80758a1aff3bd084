import type { Family } from '@/modules/account/models/Family';

/** The names as travel documents write them. */
export const passportNames = ({ firstname, firstnameEn, lastname, lastnameEn }: Omit<Family, 'title'>) => ({
  firstname: firstnameEn || firstname,
  lastname: lastnameEn || lastname,
});
