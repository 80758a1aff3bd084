/*
 * Checks how the guest form of a stay follows the contact form, on the real stores after the hotel
 * services are set up. Saving the contact gives the guest form something to copy. A changed field
 * ends that tie, and a later correction of the contact reaches the saved guest only while both are
 * the same person.
 */
import { expect, it } from 'vitest';
import { CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { rootStore } from '@/core/rootStore';
import { Family } from '@/modules/account/models/Family';
import { hotelServices, savePerson } from '../../../../../test/hotelStay';

await hotelServices();
const forms = () => {
  const { HotelContactUIStore: contact, HotelContactGuestDetailUIStore: guest } = rootStore().HotelRootStore;
  return { contact, guest };
};

it('copies the contact until a field really changes, and opens again as it was saved', async () => {
  const { contact, guest } = forms();
  guest.init();
  expect(guest).toMatchObject({ isCheckBoxAutoFieldContrant: false, isSameAsContact: false });

  await savePerson(contact, 'SUKSAN');
  guest.init();
  // A new object with the same contents is no change: the copy must survive it.
  guest.mobileNumber = { ...guest.mobileNumber }; // the phone field reports this when it is drawn
  expect(guest).toMatchObject({ isSameAsContact: true, familyName: 'SUKSAN' });
  guest.firstName = 'DAO';
  expect(guest).toMatchObject({ isSameAsContact: false, firstName: 'DAO', familyName: 'SUKSAN' });

  await guest.setContactUser();
  guest.atContract(true);
  // The form is now empty but nothing of that is saved, so the next opening must bring DAO back.
  guest.clearFields();
  guest.init();
  expect(guest).toMatchObject({ isSameAsContact: false, firstName: 'DAO' });
});

it.each<[string, Parameters<typeof savePerson>[2], boolean]>([
  ['the first name stays', { email: 'mali@example.com', value: '0891113333' }, true],
  ['the address and the number stay', { firstName: 'MALEE' }, true],
  ['somebody else takes the place', { firstName: 'DAO', email: 'dao@example.com' }, false],
])('who is the same as the contact follows a correction: %s', async (_name, change, follows) => {
  const { contact, guest } = forms();
  await savePerson(contact, 'SUKSAN');
  guest.init();
  await guest.setContactUser();
  const saved = guest.contactUser;
  // The family name changes in every row, so the rest has to tell a correction from another
  // person. DAO with a new address leaves the saved guest untouched.
  await savePerson(contact, 'SUKSANT', { email: 'SUKSAN@example.com', ...change });
  expect(guest.contactUser).toEqual(follows ? contact.contactUser : saved);
});

it('takes a relative’s name in English, and the own number where there is no contact number', async () => {
  await CountryPhoneCodeManager.fetch();
  const { guest } = forms();
  const names = { firstname: 'ดาว', firstname_en: 'Dao' };
  guest.onSelectFamilyMember(new Family({ ...names, phone: { ccode: '+44', cnumber: '+447400123456' } }));
  expect(guest).toMatchObject({
    firstName: 'Dao',
    mobileNumber: { value: '07400123456', phoneCode: { code: '44' } },
  });
});
