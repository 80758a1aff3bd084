/*
 * Takes the activities booking from a person's form to the payment, against simulated services
 * whose state the tests read through world. A draft turns fields into a person, the party keeps
 * the people, the booking store makes an order and its reference from them, and the confirmation
 * store books it. Prices, places, points and mails are then compared with what the services hold.
 * Each test starts with a new root, signed out and without spies.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { NationalityManager } from '@/core/lookups/NationalityManager';
import { APIManager } from '@/core/network/APIManager';
import { APIResponse } from '@/core/network/APIResponse';
import { Family } from '@/modules/account/models/Family';
import { KudoraManager } from '@/modules/loyalty/points/managers/KudoraManager';
import { NO_KUDORA } from '@/modules/promotion/discount/DiscountStrategy';
import { chooseActivity } from '../../../../../test/chooseActivity';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { startServices } from '../../../../../test/services';
import { activitiesPayment } from '../../components/booking/activitiesPayment';
import type { BookedItem } from '../../models/booking/BookedItem';
import { priceBreakdown } from '../../models/booking/PriceBreakdown';
import type { SavedPerson } from '../../models/booking/SavedPerson';
import { ActivitiesRetrieveStore } from '../retrieve/ActivitiesRetrieveStore';
import type { Payable } from './ActivitiesConfirmationStore';
import { type DraftSettings, PersonDraft } from './PersonDraft';

const { world } = await startServices();
let root: RootStore;
// The token lives on AuthManager, not on the root, so a new root alone would keep the last member
// signed in. The lookups have to be there before a test makes a draft or reads the configuration.
beforeEach(async () => {
  vi.restoreAllMocks();
  AuthManager.token = '';
  root = RootStore.create();
  await Promise.all([root.ActivitiesRootStore.bookingStore.party.prepare(), ConfigurationManager.fetch()]);
});

/**
 * Signs in a new member with 600 points on both sides: the services issue the token, then the root
 * of this test is told. The member is returned so that a test can follow the points or end the
 * sign-in from the services' side.
 */
function signIn() {
  const member = world.members.add({ points: { balance: 600, max_transfer: 0 } });
  AuthManager.token = world.members.signIn(member);
  root.AuthStore.setAuthenticated(true, AuthManager.token);
  return member;
}
/**
 * Gives undefined for a code that is not in the list, and a draft with that cannot be saved.
 */
const nationality = (code: string) => NationalityManager.nationality.find((each) => each.code === code);
function draftOf(fields: Partial<SavedPerson> = {}, settings?: DraftSettings) {
  const draft = new PersonDraft(settings);
  const names = { title: draft.titleList[0], firstName: 'MANA', lastName: 'DEE' };
  // The given fields are spread last, so a test can replace a valid value, also with undefined.
  draft.change({ ...names, email: 'mana@example.com', nationality: nationality('TH'), ...fields });
  draft.changePhone({ value: '0812345678' });
  return draft;
}
/** A booking whose forms are all saved. */
async function fillBooking(activityId: string, visitors: readonly string[], person = draftOf().person) {
  const { bookingStore } = root.ActivitiesRootStore;
  const item = (await chooseActivity(root, activityId, visitors)).choice as BookedItem;
  // Opening puts another party in front, so it has to come before anything is saved. That is also
  // why the party is read from the store each time and not kept in a variable.
  bookingStore.open(item);
  bookingStore.party.saveContact(person);
  // One person is saved for each position, as the store gives no order while a visitor is missing.
  for (const position of visitors.keys()) bookingStore.party.saveVisitor(item, position, person);
  return { bookingStore, item };
}
/**
 * One entry per visitor, so the adult's rate stands twice. On the skyview deck these three cost
 * 1300 by the list, 1170 for a guest and 1040 for a member, which the totals below build on.
 */
const FAMILY = ['adult-[0]', 'adult-[0]', 'child-[1]'];

describe('a form', () => {
  // Each row changes one field of a draft that is otherwise valid. A space within a name is
  // accepted, but a digit, Thai letters or blanks alone are not, nor is an address whose domain
  // has no dot.
  it.each<[Partial<SavedPerson>, boolean]>([
    [{}, true],
    [{ middleName: 'J R' }, true],
    [{ middleName: 'J2' }, false],
    [{ firstName: 'มานะ' }, false],
    [{ lastName: '  ' }, false],
    [{ title: undefined }, false],
    [{ nationality: undefined }, false],
    [{ email: 'mana@example' }, false],
  ])('with %j can be saved: %s', (fields, isValid) => {
    expect(draftOf(fields).isValidateAll).toBe(isValid);
  });

  // The third answer is just the Thai word for hotel and is refused; followed by a name, the same
  // word is accepted.
  it.each([
    ['Riverside', true],
    ['โรงแรม ริมน้ำ', true],
    ['โรงแรม', false],
    ['  ', false],
  ])('with the answer "%s" to a required question can be saved: %s', (answer, isValid) => {
    const settings = { extraDetailist: [{ code: 'HOTEL', text: '', required: true }], extradata: { HOTEL: answer } };
    expect(draftOf({}, settings).isValidateAll).toBe(isValid);
  });

  it("asks a visitor's own questions all, also the one for an e-mail address", () => {
    const draft = draftOf({}, { extraDetailist: [{ code: 'EMAIL', text: '', required: true }] });
    // The draft already has an e-mail address of its own, yet the question stays open until it is
    // answered itself.
    expect(draft.isValidateAll).toBe(false);
    draft.onChangeExtra('EMAIL', 'mana@example.com');
    expect(draft.isValidateAll).toBe(true);
  });

  it('is held back by a misspelt address and by a number that does not exist', () => {
    // The misspelt domain comes from the configuration, so the test follows that list. An @ in the
    // entry is taken off, because the address below brings its own.
    const [domain] = ConfigurationManager.get('email.domain.misspelling.list')!.split(',');
    expect(draftOf({ email: `mana@${domain?.replace('@', '')}.com` })).toMatchObject({
      shouldWarningEmail: true,
      isValidateAll: false,
    });
    const draft = draftOf();
    draft.changePhone({ value: '0812' });
    expect(draft.isValidateAll).toBe(false);
  });

  it("keeps a foreigner off a residents' ticket, also after the box was unticked", () => {
    const contact = draftOf({ nationality: nationality('JP') }).person;
    const draft = new PersonDraft({ contact, nationable: ['TH'] });
    const member = new Family({ firstname: 'Ken', nationality: { code: 'JP' } });
    const copy = () => draft.onToggleSameAsContact();
    // Ticks, unticks and ticks the box again, then picks a family member. The Japanese nationality
    // must be dropped at each step, since this ticket allows TH alone.
    for (const fill of [copy, copy, copy, () => draft.onSelectFamilyMember(member)]) {
      fill();
      expect(draft.fields.nationality).toBeUndefined();
    }
    expect(draft.nationalities).toEqual([nationality('TH')]);
  });

  // The stored number carries its country code. The form shows it as dialled at home: +44 is cut
  // from +447400123456 and a 0 put in front, which gives 07400123456.
  it.each([
    ['44', '+447400123456', '07400123456'],
    ['60', '+60123456789', '0123456789'], // written "012-345 6789"
  ])('is reached by the number that a member joined with: +%s', (ccode, cnumber, value) => {
    const draft = draftOf();
    draft.onSelectFamilyMember(new Family({ phone: { ccode, cnumber } }));
    expect(draft.fields.phoneNumber).toMatchObject({ value, phoneCode: { code: ccode } });
  });

  it('is the contact only until something is changed', () => {
    const draft = new PersonDraft({ contact: draftOf().person });
    draft.onToggleSameAsContact();
    expect(draft).toMatchObject({ isValidateAll: true, person: { sameAsContact: true } });
    // One changed field makes this another person than the contact, so later corrections of the
    // contact must not reach it.
    draft.change({ firstName: 'MANI' });
    expect(draft.person.sameAsContact).toBe(false);
  });

  it('saves to the family what it held at the press', async () => {
    signIn();
    const add = vi.spyOn(root.AccountProfileStore.FamilyStore, 'addToFamilyMember');
    const draft = draftOf({ middleName: 'J' });
    draft.toggleAddToFamily();
    const saving = draft.addToFamilySubmit();
    // The name is emptied while the save is under way. The family must still receive MANA, so the
    // fields have to be read at the press and not after a wait.
    draft.change({ firstName: '' });
    await saving;
    expect(add.mock.calls).toMatchObject([[{ firstnameEn: 'MANA', midnameEn: 'J', lastnameEn: 'DEE' }]]);
  });
});

describe('the order', () => {
  it('waits for the required answers, and stays what was chosen when another activity is opened', async () => {
    const { bookingStore, item } = await fillBooking('thai-cooking-class', ['adult-[0]']);
    // Contact and visitor are saved, but this package also requires the hotel's name, so there is
    // no order yet.
    expect(bookingStore.order).toBeUndefined();
    bookingStore.party.saveAnswers(item, { 'HOTEL NAME': 'Riverside' });
    // Choosing moves the detail store on to another activity. The order is made from the item that
    // the party holds, so it keeps the cooking class and its rate key.
    await chooseActivity(root, 'skyview-deck', FAMILY);
    const [activity] = bookingStore.order!.activities;
    expect(activity).toMatchObject({
      activityDetail: { activityId: 'thai-cooking-class', rateKey: item.rateKey },
      paxes: [{ name: 'MANA', nationality: expect.stringMatching(/^TH THAI/), phones: ['(+66) 081-234-5678'] }],
    });
    // The address and phone number are filled in from the people. The last question is not
    // required and goes out as an empty answer.
    expect(activity?.answers?.map(({ answer }) => answer)).toEqual([
      'mana@example.com',
      '(+66) 081-234-5678',
      'Riverside',
      '',
    ]);
  });

  it("sends a visitor's own answers beside the details of their price", async () => {
    const { bookingStore } = await fillBooking(
      'skyview-deck',
      ['adult-[0]'],
      draftOf({ answers: { DIET: 'None' } }).person,
    );
    expect(bookingStore.order?.activities[0]?.paxes).toMatchObject([
      { paxAmount: { amountDetails: { paxType: 'ADULT', DIET: 'None' } } },
    ]);
  });

  it('keeps its people over a sign-in and when it ends by itself, and not over a sign-out', async () => {
    const { bookingStore } = await fillBooking('skyview-deck', FAMILY);
    signIn();
    // This stands for a sign-in that ended by itself, so the traveller can go on with the typed
    // data. The clear() below is a real sign-out, after which the next user of the phone must not
    // find these people.
    root.AuthStore.setAuthenticated(false);
    expect(bookingStore.party.canGotoConfirmStep).toBe(true);
    root.AuthStore.clear();
    expect(bookingStore.party.contact).toBeUndefined();
  });

  it('follows a correction of the contact where a visitor is the same, and keeps their own answers', async () => {
    const { bookingStore, item } = await fillBooking('skyview-deck', FAMILY);
    const { party } = bookingStore;
    const contact = draftOf().person;
    // All three visitors hold the same names, but just the first is marked as the contact. The
    // mark decides who follows a correction, not equal values.
    party.saveVisitor(item, 0, { ...contact, sameAsContact: true, answers: { DIET: 'None' } });
    party.saveContact(draftOf({ lastName: 'DEEN', email: 'mani@example.com' }).person);
    const names = () => party.visitorsOf(item).map((visitor) => visitor?.lastName);
    expect(names()).toEqual(['DEEN', 'DEE', 'DEE']);
    expect(party.visitorsOf(item)[0]).toMatchObject({ sameAsContact: true, answers: { DIET: 'None' } });
    // With both names different this is someone else and not a correction, so the first visitor
    // stays DEEN.
    party.saveContact(draftOf({ firstName: 'DAO', lastName: 'SUKSAN' }).person);
    expect(names()).toEqual(['DEEN', 'DEE', 'DEE']);
  });

  it("keeps a residents' ticket for a resident when the contact's nationality is corrected", async () => {
    const { bookingStore, item } = await fillBooking('royal-heritage-museum', ['adult-[0]-th']);
    const { party } = bookingStore;
    party.saveVisitor(item, 0, { ...draftOf().person, sameAsContact: true });
    // The new last name is taken over, but JP would make the ticket invalid, so TH stays. As the
    // two now differ, the visitor loses the mark of being the same as the contact.
    party.saveContact(draftOf({ lastName: 'DEEN', nationality: nationality('JP') }).person);
    expect(party.visitorsOf(item)[0]).toMatchObject({
      lastName: 'DEEN',
      nationality: { code: 'TH' },
      sameAsContact: false,
    });
  });

  it('takes a reply without a reference for a failure', async () => {
    const { bookingStore } = await fillBooking('skyview-deck', FAMILY);
    const toast = vi.spyOn(root.StickyStore, 'show');
    // The call itself succeeds with an empty body. Without the check for a reference, the booking
    // would go on with none.
    vi.spyOn(APIManager, 'fetch').mockResolvedValue(new APIResponse({}, true));
    expect(await bookingStore.getOrderRef()).toBeUndefined();
    expect(toast.mock.calls).toMatchObject([[{ success: false }]]);
  });

  it('names a tax invoice as soon as it is wanted and complete, saved or not', () => {
    const { taxAddress: tax } = root.ActivitiesRootStore.bookingStore;
    const none = { companyName: '', taxId: '', address: '' };
    tax.toggleNeeded();
    tax.onChange('name', 'Dee Ltd');
    tax.onChange('address', 'Silom');
    // The tax number is still missing, so the invoice is sent blank as a whole and not in part.
    expect([tax.taxInvoice, tax.isIncomplete]).toEqual([none, true]);
    tax.onChange('numbers', '0105512345678');
    const invoice = { companyName: 'Dee Ltd', taxId: '0105512345678', address: 'Silom' };
    // The first round looks before taxSubmit and the second after it; both must give the same
    // invoice.
    for (const _saving of ['not saved', 'saved']) {
      expect([tax.taxInvoice, tax.isIncomplete]).toEqual([invoice, false]);
      tax.taxSubmit();
    }
    tax.toggleNeeded();
    expect([tax.taxInvoice, tax.isIncomplete]).toEqual([none, false]);
  });

  // The guest price of 150 less a coupon of 200 would be below zero, so the total stops at 1. The
  // own discount stays 200 - 150 = 50 and does not absorb the difference.
  it('leaves 1 to pay, without counting that into the own discount', () => {
    const item = { visitors: [], totals: { list: 200, guest: 150, member: 150 } } as unknown as BookedItem;
    const coupon = { using: true, items: [], codes: ['A'], totalDiscount: 200 };
    expect(priceBreakdown([item], false, { coupon, kudora: NO_KUDORA })).toMatchObject({ total: 1, WNDdiscount: 50 });
  });
});

describe('the booking', () => {
  // Collects what onBooked receives. An empty list means that nothing was booked, whether by a
  // failure or because another run was still going.
  async function submit(orderRef: string) {
    const booked: Payable[] = [];
    await root.ActivitiesRootStore.confirmationStore.submit(orderRef, async (payable) => void booked.push(payable));
    return booked;
  }

  it('is made once, at the amounts shown, and gives back places and points when it is not paid', async () => {
    const member = signIn();
    await KudoraManager.fetch();
    const { bookingStore, item } = await fillBooking('skyview-deck', FAMILY);
    const { confirmationStore } = root.ActivitiesRootStore;
    const { discounts } = confirmationStore;
    // Both presses start together: the first gets the reference and the second gets undefined, so
    // one order is made.
    const [orderRef = '', second] = await Promise.all([bookingStore.getOrderRef(), bookingStore.getOrderRef()]);
    expect(second).toBeUndefined();
    // The member's price of 1040, before the coupon and points. Signed in, init starts loading the
    // discounts without waiting for them, which is why the points are polled for below.
    confirmationStore.init(orderRef, 1040);
    discounts.onCouponChange([{ code: 'FUN100', discount: 100, using: true, availableWithKudora: true }]);
    await expect.poll(() => discounts.hasKudoraPoint).toBe(true);
    discounts.onKudoraChange(discounts.kudoraData.data[0]!);

    const toast = vi.spyOn(root.StickyStore, 'show');
    // One of the two submits books and the other ends silently, with neither a payable nor a
    // message.
    const [payable, ...others] = (await Promise.all([submit(orderRef), submit(orderRef)])).flat();
    expect([others, toast.mock.calls]).toEqual([[], []]);
    // 1300 less 260 is the member's price of 1040; the coupon takes off 100 and the points another
    // 100, which leaves 840.
    expect(payable?.prices).toMatchObject({ totalBase: 1300, WNDdiscount: 260, total: 840 });
    const bookingId = [...world.activities.bookings.keys()].at(-1);
    // The booking is fetched again as its holder would do it, with the last name in small letters.
    // Its prices must agree with those handed to the payment.
    const view = new ActivitiesRetrieveStore({ bookingId, holderLastName: 'dee' });
    await view.refetch();
    expect(payable?.prices).toMatchObject(view.data!.prices);

    expect([world.activities.taken.get(item.rateKey), member.points.balance < 600]).toEqual([3, true]);
    // An expired payment has to undo both: the three places are free again and the balance is back
    // at 600.
    world.paymentOrders.expire(world.paymentOrders.find(payable!.paymentReference)!);
    expect([world.activities.taken.get(item.rateKey), member.points.balance]).toEqual([0, 600]);
  });

  it('whose answer was lost is the one that the next try leads to, also after a way back and with a coupon', async () => {
    const { bookingStore, item } = await fillBooking('skyview-deck', FAMILY);
    const { discounts } = root.ActivitiesRootStore.confirmationStore;
    const next = async () => (await bookingStore.getOrderRef()) ?? '';
    const first = await next();
    const { size } = world.activities.bookings;
    // The services make the booking but the reply is lost, so submit hands over nothing and the
    // store remembers the order with its reference.
    loseAnswer('/preconfirm');
    expect(await submit(first)).toEqual([]);

    bookingStore.party.saveVisitor(item, 2, draftOf({ firstName: 'FAH' }).person);
    // FAH in the third place makes this a different order, which must not go out under the old
    // reference.
    expect(await next()).not.toBe(first);
    // The people are new objects with the same values. Orders are compared by content, so the
    // first reference is used again.
    bookingStore.party.saveVisitor(item, 2, draftOf().person);
    discounts.onCouponChange([{ code: 'FUN100', discount: 100, using: true, availableWithKudora: true }]);
    const [payable] = await submit(await next());
    // Counted from before the lost try. Both tries together must leave one booking, the one that
    // is now paid for.
    const made = [...world.activities.bookings.values()].slice(size);
    expect(made.map(({ payment }) => payment.reference)).toEqual([payable?.paymentReference]);
    // It was made without the coupon.
    expect(payable).toMatchObject({ agreedTotal: 1070, prices: { total: 1170, coupon: undefined } });
    // The answered try has cleared what was remembered, so even the same order now gets a new
    // reference.
    expect(await next()).not.toBe(first);
  });

  it.each([
    ['before the order', 1170],
    ['after it', 1040],
  ])('tells what it costs beside what was agreed to, when the sign-in has ended elsewhere %s', async (when, total) => {
    const member = signIn();
    const { bookingStore } = await fillBooking('skyview-deck', FAMILY);
    // The sign-in ends at the services alone, and the app still shows the member's price. Ended
    // before the order, the services charge the guest's 1170; ended after it, the order keeps
    // 1040. The agreed amount is 1040 in both cases.
    if (when === 'before the order') world.members.signOutEverywhere(member);
    const orderRef = (await bookingStore.getOrderRef()) ?? '';
    world.members.signOutEverywhere(member);
    const [payable] = await submit(orderRef);
    expect(activitiesPayment(payable!)).toMatchObject({
      agreedAmount: 1040,
      totalAmount: total,
      steps: { currentStep: 2, steps: { length: 3 } },
    });
    expect(payable?.prices).toMatchObject({ totalBase: 1300, WNDdiscount: 1300 - total });
  });

  it('is receipted with all that the card has paid', async () => {
    const { bookingStore } = await fillBooking('skyview-deck', FAMILY);
    const [payable] = await submit((await bookingStore.getOrderRef()) ?? '');
    world.paymentOrders.pay(world.paymentOrders.find(payable!.paymentReference)!, 'CREDIT_CARD');
    // A guest's price of 1170 with 23.4 on top for the card: the receipt names the whole sum, not
    // the price of the tickets.
    expect(world.outbox[0]?.text).toContain('received 1,193.4 THB for');
  });

  it('that did not load is told from one that is not there', async () => {
    const view = new ActivitiesRetrieveStore({ bookingId: 'WA1', holderLastName: 'dee' });
    // Refuses one request. The first fetch therefore counts as unanswered, while the second is
    // answered and finds no such booking; data is undefined both times.
    world.faults.push({ path: '/retrieve', kind: 'refused', times: 1 });
    for (const isUnanswered of [true, false]) {
      await view.refetch();
      expect(view).toMatchObject({ data: undefined, isUnanswered });
    }
  });

  it("is refused for a foreigner on a residents' ticket", async () => {
    // This draft is given no list of allowed nationalities, so the person keeps JP. The booking
    // must then be refused with one message and no payment.
    const foreigner = draftOf({ nationality: nationality('JP') }).person;
    const { bookingStore } = await fillBooking('royal-heritage-museum', ['adult-[0]-th'], foreigner);
    const toast = vi.spyOn(root.StickyStore, 'show');
    expect(await submit((await bookingStore.getOrderRef()) ?? '')).toEqual([]);
    expect(toast.mock.calls).toMatchObject([[{ success: false }]]);
  });
});
