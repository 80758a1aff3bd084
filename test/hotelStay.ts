/*
 * Prepares hotel bookings for tests against the sandbox. `hotelServices` registers hooks, so it
 * has to be called while tests are being collected, not inside one. The functions it returns share
 * one world, and the token in `AuthManager` decides whether a reservation is made at the guest's
 * or the member's price.
 */
import { beforeAll, beforeEach } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { defaultPhoneNumber } from '@/core/lookups/PhoneNumberValue';
import { rootStore } from '@/core/rootStore';
import { HotelAlertManager } from '@/modules/hotel/managers/HotelAlertManager';
import type { BaseContact } from '@/modules/hotel/stores/booking/BaseContact';
import { KudoraManager } from '@/modules/loyalty/points/managers/KudoraManager';
import { prebook } from '../sandbox/hotel/booking/stays.ts';
import { hotelById } from '../sandbox/hotel/catalogue.ts';
import { ratesOf } from '../sandbox/hotel/rates.ts';
import { usualStay } from '../sandbox/hotel/stay.ts';
import { sampleMembers } from '../sandbox/member/sampleMembers.ts';
import { startServices } from './services';

/**
 * Fills a contact form and submits it. Whatever is passed in `change` replaces the usual first
 * name or email; the email is otherwise made from the family name.
 */
export async function savePerson(
  form: BaseContact,
  familyName: string,
  { value = '0891112222', ...change }: { firstName?: string; email?: string; value?: string } = {},
): Promise<void> {
  const mobileNumber = { phoneCode: { ...defaultPhoneNumber.phoneCode, code: '66' }, value };
  const person = { selectedTitleIndex: 0, firstName: 'MALI', familyName, email: `${familyName}@example.com` };
  form.fill({ ...person, mobileNumber, ...change });
  await form.setContactUser();
}

/** A sandbox, and for every test new stores with a guest. Its rooms cost 3,200, and 3,000 for members. */
export async function hotelServices() {
  const { world } = await startServices();
  // Fetched once for all the tests, whereas the stores below are made anew for each.
  beforeAll(() => Promise.all([ConfigurationManager.fetch(), KudoraManager.fetch()]));
  beforeEach(() => {
    // Emptied in place, so the world goes on using the same array.
    world.faults.length = 0;
    // Without a token `reserve` books as a guest, so no test inherits the member of the one
    // before.
    AuthManager.token = '';
    RootStore.create();
    HotelAlertManager.init();
  });

  // Has to come before `reserve` or `confirm` if the booking is to have the member's price.
  function signIn() {
    const member = world.members.add(sampleMembers()[0]);
    AuthManager.token = world.members.signIn(member);
    rootStore().AuthStore.setAuthenticated(true, AuthManager.token);
    return member;
  }

  function reserve(lines = 1) {
    const [hotel, stay] = [hotelById('h100002'), usualStay()];
    const offered = hotel && ratesOf(hotel, stay)[1];
    if (!hotel || !offered) throw new Error('The catalogue lacks this hotel');
    // Both prices are fixed here, so the amounts do not depend on what the catalogue's rate says.
    const rate = { ...offered, price: { ...offered.price, sellingPrice: 3200, memberPrice: 3000 } };
    const price = AuthManager.token
      ? ({ kind: 'member', amount: 3000 } as const)
      : ({ kind: 'guest', amount: 3200 } as const);
    const line = { hotel, stay, rate, ...price };
    // With 3 lines the first is followed by two more references to the same object. `lines` must
    // be at least 1, as an array of negative length throws.
    return prebook(world, [line, ...Array(lines - 1).fill(line)]);
  }

  /** Opens the confirmation of a new prebooking: SUKSAN books for JAIDEE. */
  async function confirm(lines?: number) {
    // The store is set up from the reservation first, and only then are its two contact forms
    // filled, one after the other.
    const reservation = reserve(lines);
    const { HotelBookingUIStore: store } = rootStore().HotelRootStore;
    await store.initialize(reservation);
    await savePerson(store.contactUIStore, 'SUKSAN');
    await savePerson(store.contactGuestsUIStore, 'JAIDEE');
    return { store, reservation };
  }
  return { world, signIn, reserve, confirm };
}
