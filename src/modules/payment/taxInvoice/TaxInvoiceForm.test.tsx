/*
 * Drives the rendered form, saved-address picker and address screen as a traveller would, over
 * real stores. In the first test the list of saved addresses is replaced by a spy. The components
 * and the assertions share one store, so a press can be checked both on the screen and in the
 * fields behind it.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { AuthStore } from '@/core/auth/AuthStore';
import { setRootStore } from '@/core/rootStore';
import { TaxInvoiceAddressScreen } from './TaxInvoiceAddressScreen';
import { TaxInvoiceForm } from './TaxInvoiceForm';
import { TaxInvoiceGlobalStore } from './TaxInvoiceGlobalStore';
import { TaxInvoiceManager } from './TaxInvoiceManager';
import { TaxInvoiceModel } from './TaxInvoiceModel';
import { TaxInvoicePicker } from './TaxInvoicePicker';

let root: RootStore;
let store: TaxInvoiceGlobalStore;
const user = userEvent.setup();
const field = (label: string) => screen.getByRole<HTMLInputElement>('textbox', { name: label });

beforeEach(() => {
  // Both constructors take the root, so it starts empty and is filled afterwards; the stores hold
  // the same object and find each other through it.
  root = {} as RootStore;
  store = new TaxInvoiceGlobalStore(root);
  setRootStore(Object.assign(root, { AuthStore: new AuthStore(root), TaxInvoiceGlobalStore: store }));
});

test('members fill the form with a saved address, and removing the invoice empties it', async () => {
  const saved = { taxNumber: '0105', name: 'Mango Lane', isThailand: false, address: '1 Pier', refKey: 'k' };
  vi.spyOn(TaxInvoiceManager, 'getTaxInvoiceAll').mockResolvedValue([new TaxInvoiceModel(saved)]);
  render(
    <>
      <TaxInvoiceForm />
      <TaxInvoicePicker />
    </>,
  );
  await user.click(screen.getByRole('checkbox'));
  // A visitor sees neither the saved addresses nor the box for saving one, which leaves the box
  // that opened the panel.
  expect(screen.queryByText('My Address')).toBeNull();
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  act(() => root.AuthStore.setAuthenticated(true, 'token'));

  await user.click(screen.getByRole('button', { name: 'My Address' }));
  // The sheet opens after its list has arrived, so the entry has to be awaited.
  await user.click(await screen.findByRole('button', { name: '0105 Mango Lane' }));
  expect(field('Company/Personal ID number').value).toBe('0105');
  expect(screen.getByRole('button', { name: 'Billing Address 1 Pier' })).toBeTruthy();
  expect([store.isOpenModel, store.refKey]).toEqual([false, 'k']);

  await user.click(screen.getByRole('button', { name: 'common.close' }));
  // The box merely toggles the panel, so empty fields here prove that closing cleared the store.
  await user.click(screen.getByRole('checkbox'));
  expect(field('Company/Personal ID number').value).toBe('');
});

test('an address goes to the checkout once it is complete and done', async () => {
  const navigation = { goBack: vi.fn(), isFocused: () => true, navigate: vi.fn() };
  render(<TaxInvoiceAddressScreen navigation={navigation} />);
  const done = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Done' });
  await user.type(field('Company / Personal Building Info'), '99/1');
  await user.click(screen.getByRole('radio', { name: 'Foreign country' }));
  await user.type(field('Address'), '1 Pier');
  await user.click(screen.getByRole('button', { name: 'COUNTRY COUNTRY' }));
  // The default makes a missing call fail in the comparison below instead of throwing here.
  const [[route, picker] = []] = navigation.navigate.mock.calls;
  // toEqual ignores undefined properties, so valueSelected need not be listed while no country is
  // chosen.
  expect([route, picker]).toEqual(['SelectCountryScreen', { store, valueName: 'countryTemp' }]);
  // Plays the country picker, which changes the country object in place.
  act(() => void Object.assign(picker.store[picker.valueName], { id: 'SG', nameEn: 'Singapore' }));

  expect(done().disabled).toBe(true);
  await user.type(field('flight.comfirm.booking.tax.invoice.postal.code.title'), '089128');
  // The typed address is still in the Temp fields, out of the checkout's sight.
  expect(store.addressFormat).toBe('');
  await user.click(done());
  // The building '99/1' typed at first is gone, because the address ended as a foreign one.
  expect([store.addressFormat, store.buildingInfo, store.country.nameEn]).toEqual(['1 Pier', '', 'Singapore']);
  expect(navigation.goBack).toHaveBeenCalledOnce();
});
