/*
 * Checks the store against started test services instead of a mocked manager, so keys, saved lists
 * and failures come from real calls. Each test gets a new store on a signed-in root and sets its
 * fields directly, as the screens do. Faults pushed into the shared world make the next calls to
 * the invoice path fail or lag.
 */
import { beforeEach, expect, test } from 'vitest';
import { AuthManager } from '@/core/auth/AuthManager';
import { startServices } from '../../../../test/services';
import { signedIn } from '../../../../test/signedIn';
import { TaxInvoiceGlobalStore } from './TaxInvoiceGlobalStore';
import { TaxInvoiceManager } from './TaxInvoiceManager';

/**
 * Started once for the whole file; the tests share this world.
 */
const { world } = await startServices();
const PATH = '/utility/tax-invoice/api/tax-invoice';
let store: TaxInvoiceGlobalStore;
let toast: { message: string };

const thai = { buildingInfo: '99/1', district: 'Bang Rak', city: 'Bangkok', postalCode: '10500' };
/**
 * With just nameEn set, the country already counts as chosen.
 */
const thailand = { nameEn: 'Thailand', code: null, name: null, icon: null };
const company = { openTaxInvoice: true, taxNumber: '0105500000001', name: 'Mango Lane' };
/** A form that is filled in. */
const complete = { ...company, ...thai, country: thailand };

beforeEach(async () => {
  // Emptied in place, so a fault that one test left unused does not hit the next.
  world.faults.length = 0;
  const { root } = await signedIn(world);
  store = new TaxInvoiceGlobalStore(root);
  // Keeps the store itself, not its message, so a test reads whatever was shown last.
  toast = root.StickyStore;
});

// Presence is what counts: a foreign address passes with the postcode '1' and without any Thai
// part, while blanks count as missing.
test.each([
  ['nothing asked for', {}, false],
  ['nothing typed', { openTaxInvoice: true }, true],
  ['no country', { ...company, ...thai }, true],
  ['a Thai address', complete, false],
  ['no name', { ...complete, name: '' }, true],
  ['a tax number of blanks', { ...complete, taxNumber: '  ' }, true],
  ['no district', { ...complete, district: '' }, true],
  ['a postcode of blanks', { ...complete, postalCode: ' ' }, true],
  ['a foreign address without its text', { ...complete, isThailand: false }, true],
  ['a foreign one', { ...company, isThailand: false, address: '1 Pier', country: thailand, postalCode: '1' }, false],
])('holds the checkout back while something is missing: %s', (_name, fields, isHeldBack) => {
  expect(Object.assign(store, fields).isDisable()).toBe(isHeldBack);
});

test.each([
  [{ road: 'R', unitNo: 'U' }, 'Thailand Bangkok Bang Rak\nR U 99/1 10500'],
  [{}, 'Thailand Bangkok Bang Rak\n99/1 10500'],
  [{ buildingInfo: '', postalCode: '' }, 'Thailand Bangkok Bang Rak'],
  [{ isThailand: false, address: '1 Pier\nSingapore' }, '1 Pier\nSingapore'],
])('writes the address of %o as one text', (fields, text) => {
  // The row's fields override the complete form. Empty parts leave no gap, and when the whole
  // second line is empty its line break goes too.
  expect(Object.assign(store, complete, fields).addressFormat).toBe(text);
});

test('an address is edited apart, and taken over without the parts of the other kind', () => {
  Object.assign(store, complete).setTemp();
  // Changes the object in place, which is why setTemp has to copy the country instead of sharing
  // it.
  Object.assign(store.countryTemp, { id: 'SG', nameEn: 'Singapore' }); // the country picker does the same
  store.isThailandTemp = false;
  expect([store.country.nameEn, store.billAddressOtherEmptyTemp]).toEqual(['Thailand', true]);
  store.addressTemp = '1 Pier';
  expect(store.billAddressOtherEmptyTemp).toBe(false);
  store.saveBillAddress();
  // The building '99/1' is emptied in both copies, so it cannot return at the next edit.
  expect(store).toMatchObject({ isThailand: false, address: '1 Pier', buildingInfo: '', buildingInfoTemp: '' });
  expect([store.dataJSON.country, store.isDisable()]).toEqual(['Singapore', false]);

  // The saved country is a copy as well, so a later pick stays in the Temp field until it is
  // saved.
  Object.assign(store.countryTemp, { nameEn: 'Japan' });
  expect(store.country.nameEn).toBe('Singapore');
  store.clearTaxInvocie();
  expect([store.countryTemp.nameEn, store.isThailandTemp, store.openTaxInvoice]).toEqual([null, true, false]);
});

/** Opens the sheet and takes the entry at `index`. */
async function take(index: number) {
  // The list must have arrived before an entry can be taken from it.
  await store.openModel();
  store.setData(store.taxInvoiceAddress[index]!);
  store.closeModel();
  return store.refKey;
}
const savedNames = async () => (await TaxInvoiceManager.getTaxInvoiceAll()).map(({ name }) => name);

test('a saved address is used by its key until it is changed', async () => {
  store.useTaxInvoice();
  const key = await take(1);
  expect([key, store.isDisable()]).toEqual([expect.any(String), false]);
  // Nothing was changed since setData recorded the contents, so the saved key is reused.
  expect(await store.keyForReservation()).toBe(key);

  store.taxNumber = '0105500000002';
  const changed = await store.keyForReservation();
  // The new key replaces the old one in the store, which lets the retry below reuse it.
  expect([changed, store.refKey]).toEqual([expect.any(String), changed]);
  expect(changed).not.toBe(key);
  // The reservation was refused, and the traveller tries again: first as it was, then with another address.
  expect(await store.keyForReservation()).toBe(changed);
  store.postalCode = '10501';
  expect(await store.keyForReservation()).not.toBe(changed);

  // The edits made records of their own; the saved one keeps its key and its postcode.
  expect((await TaxInvoiceManager.getTaxInvoiceAll())[1]).toMatchObject({ refKey: key, postalCode: '10500' });
  // Unticks the box. The store still holds a key, but a reservation must not carry it.
  store.useTaxInvoice();
  expect(await store.keyForReservation()).toBe('');
});

test('an address is kept in the account on request, and removed from it', async () => {
  // Read first, so the test does not depend on which addresses the account starts with.
  const before = await savedNames();
  Object.assign(store, complete, { name: 'New', isSave: true });
  await store.keyForReservation();
  expect(await savedNames()).toEqual(['New', ...before]);
  store.name = 'Newer';
  const key = await store.keyForReservation();
  // The second order carries the key of the first, and 'Newer' takes the place of 'New' instead of
  // joining it.
  expect(await savedNames()).toEqual(['Newer', ...before]);
  // The second removal is refused, and the manager turns that error into false.
  expect([await TaxInvoiceManager.deleteTaxInvoice(key), await TaxInvoiceManager.deleteTaxInvoice(key)]).toEqual([
    true,
    false,
  ]);
  expect(await savedNames()).toEqual(before);
});

test('a visitor gets an invoice too', async () => {
  AuthManager.token = undefined;
  Object.assign(store, complete);
  expect(await store.keyForReservation()).toMatch(/./);
  await store.openModel();
  // An empty list does not keep the sheet closed.
  expect([store.taxInvoiceAddress, store.isOpenModel]).toEqual([[], true]);
});

test('the traveller hears of an invoice that could not be ordered, and the next try orders it', async () => {
  world.faults.push({ path: PATH, kind: 'refused', times: 1 });
  Object.assign(store, complete);
  // A failed order leaves an empty key, which counts as none, so the next call orders again.
  expect([await store.keyForReservation(), store.refKey]).toEqual(['', '']);
  expect(toast.message).toBe('tax.invoice.create.failed');
  expect(await store.keyForReservation()).toMatch(/./);
});

test('answers that come after the traveller has left change nothing', async () => {
  world.faults.push({ path: PATH, kind: 'slow', ms: 60, times: 2 });
  Object.assign(store, complete);
  // Both requests are under way before the form is cleared; the two slow answers cover one each.
  const [key, sheet] = [store.keyForReservation(), store.openModel()];
  store.clearTaxInvocie();
  // The caller still gets its key, but the store ignores it, because clearing has moved on to
  // another form number.
  expect(await key).toMatch(/./);
  await sheet;
  expect([store.refKey, store.isOpenModel]).toEqual([null, false]);
});

test('nothing that a member filled in is left for the next', async () => {
  await store.openModel();
  store.setData(store.taxInvoiceAddress[0]!);
  // Makes sure that something was filled in; otherwise the last check would pass without proving
  // anything.
  expect(store.name).not.toBe('');
  // Clearing the sign-in is enough: the store listens for a member leaving and forgets its form,
  // sheet and list.
  store.rootStore.AuthStore.clear();
  expect(store).toMatchObject({ name: '', taxNumber: '', refKey: null, isOpenModel: false, taxInvoiceAddress: [] });
});
