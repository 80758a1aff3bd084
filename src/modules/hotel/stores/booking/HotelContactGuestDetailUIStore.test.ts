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
  guest.mobileNumber = { ...guest.mobileNumber }; // the phone field reports this when it is drawn
  expect(guest).toMatchObject({ isSameAsContact: true, familyName: 'SUKSAN' });
  guest.firstName = 'DAO';
  expect(guest).toMatchObject({ isSameAsContact: false, firstName: 'DAO', familyName: 'SUKSAN' });

  await guest.setContactUser();
  guest.atContract(true);
  guest.clearFields();
  guest.init();
  expect(guest).toMatchObject({ isSameAsContact: false, firstName: 'DAO' });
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
