/*
 * Mounts the real screen with a real list store and checks how a chosen calling code reaches a
 * form's field. A test puts codes into the shared manager and opens the screen on a `Form`. It
 * then presses rows and Done by their accessible roles and reads the form back. The last two tests
 * empty the manager first, so that the store has to fetch and the outcome of that fetch can be
 * steered.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { makeAutoObservable } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { CountryPhoneCode, CountryPhoneCodeManager } from '@/core/lookups/CountryPhoneCodeManager';
import { defaultPhoneNumber, type PhoneNumberValue } from '@/core/lookups/PhoneNumberValue';
import { setRootStore } from '@/core/rootStore';
import { SelectCountryPhoneCodeScreen } from './SelectCountryPhoneCodeScreen';
import { SelectCountryPhoneCodeStore } from './SelectCountryPhoneCodeStore';

/**
 * Ids follow the position, 1 for the United States to 4 for the Netherlands. The first two share
 * the calling code 1, so a choice between them can be told apart only by id, not by code.
 */
const codes = [
  ['1', 'US', 'United States'],
  ['1', 'CA', 'Canada'],
  ['66', 'TH', 'Thailand'],
  ['31', 'NL', 'Netherlands'],
].map(
  ([code, country, name], index) => new CountryPhoneCode({ id: index + 1, code, country: { code: country, name } }),
);
const [, canada, thailand] = codes as [CountryPhoneCode, CountryPhoneCode, CountryPhoneCode];

class Form {
  /**
   * MobX turns this plain record into an observable one but keeps the class instance in
   * `phoneCode` by reference, which is why tests can compare it with `toBe`.
   */
  mobileNumber?: PhoneNumberValue = { phoneCode: thailand, value: '0812345678' };
  /**
   * A copy, so that no form holds the shared default record itself.
   */
  emergency = { home: { ...defaultPhoneNumber } };
  constructor() {
    makeAutoObservable(this);
  }
}

let list: SelectCountryPhoneCodeStore;
beforeEach(() => {
  // With codes already there, `getPhoneCountry` reaches no `await` and fills the list within the
  // screen's layout effect. That is why tests can read the rows straight after `open`.
  CountryPhoneCodeManager.countryPhoneCodes = codes;
  list = new SelectCountryPhoneCodeStore();
  setRootStore({ SelectCountryPhoneCodeStore: list } as RootStore);
});

/**
 * Cuts the label before its calling code: "Canada (+1)" becomes "Canada".
 */
const names = (rows: HTMLElement[]) => rows.map((row) => row.getAttribute('aria-label')?.split(' (')[0]);
const rows = () => names(screen.queryAllByRole('radio'));
const marked = () => names(screen.queryAllByRole('radio', { checked: true }));
const doneButton = () => screen.queryByRole('button', { name: 'flight.button.done' });
/**
 * One mock serves the whole file, so its calls can add up from test to test; an exact count is
 * asked for only in the first test.
 */
const goBack = vi.fn();
const open = (params: { store: Form; valueName: string; valueSelected?: string }) =>
  render(<SelectCountryPhoneCodeScreen route={{ params }} navigation={{ goBack, isFocused: () => true }} />);

test('the chosen code goes into the field, whose number stays', async () => {
  const store = new Form();
  open({ store, valueName: 'mobileNumber', valueSelected: '66' });
  // "66" lifts Thailand from third place to first, and the others keep their order. The mark comes
  // from the field's own code, not from `valueSelected`.
  expect([rows(), marked()]).toEqual([['Thailand', 'United States', 'Canada', 'Netherlands'], ['Thailand']]);
  await userEvent.click(screen.getByRole('radio', { name: 'Canada (+1)' }));
  // A press on a row changes only the screen's own state; the form is written when Done is
  // pressed.
  expect(store.mobileNumber?.phoneCode).toBe(thailand);
  await userEvent.click(doneButton()!);
  expect(store.mobileNumber).toEqual({ phoneCode: canada, value: '0812345678' });
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a field inside a record that has no code yet', async () => {
  const store = new Form();
  open({ store, valueName: 'emergency.home', valueSelected: '' });
  // An empty `valueSelected` matches no code, so the list keeps the manager's order.
  expect([rows()[0], marked()]).toEqual(['United States', []]);
  await userEvent.click(screen.getByRole('radio', { name: 'Thailand (+66)' }));
  await userEvent.click(doneButton()!);
  expect(store.emergency.home).toEqual({ phoneCode: thailand, value: '' });
});

test('nothing can be taken over before there is a choice', async () => {
  const store = new Form();
  // Must come before `open`, because the screen reads the field's code only once, when it mounts.
  store.mobileNumber = undefined;
  open({ store, valueName: 'mobileNumber' });
  expect(doneButton()).toBeNull();
  await userEvent.click(screen.getByRole('radio', { name: 'Thailand (+66)' }));
  await userEvent.click(doneButton()!);
  // Spreading an undefined field adds nothing, so the new record holds the code alone.
  expect(store.mobileNumber).toEqual({ phoneCode: thailand });
});

test('the search finds names, calling codes and country codes, and is forgotten with the screen', async () => {
  const { unmount } = open({ store: new Form(), valueName: 'mobileNumber' });
  const search = screen.getByRole('textbox');
  // "TH" is in Thailand and in Netherlands, whatever the case. "1" is in +1 twice and in +31,
  // while "+6" matches only from the plus sign on.
  for (const [text, found] of [
    ['TH', ['Thailand', 'Netherlands']],
    ['+6', ['Thailand']],
    ['1', ['United States', 'Canada', 'Netherlands']],
    ['ca', ['Canada']],
  ] as const) {
    // Without this, each text would be typed behind the one before: "TH+6".
    await userEvent.clear(search);
    await userEvent.type(search, text);
    expect(rows()).toEqual(found);
  }
  unmount();
  // The store outlives the screen, so the last text, "ca", would greet the next opening if the
  // effect's cleanup did not clear it.
  expect(list.search).toBe('');
});

test('codes that are still to come are listed when they are there, for the newest opening', async () => {
  // Only an empty manager makes the store fetch.
  CountryPhoneCodeManager.countryPhoneCodes = [];
  const answers: (() => void)[] = [];
  vi.spyOn(CountryPhoneCodeManager, 'fetch').mockImplementation(async () => {
    await new Promise<void>((resolve) => answers.push(resolve));
    CountryPhoneCodeManager.countryPhoneCodes = codes;
    return 'success';
  });
  // Both calls now wait in the mock, their resolvers kept in order of asking: 0 for "31", 1 for
  // "66".
  const [older, newer] = [list.getPhoneCountry('31'), list.getPhoneCountry('66')];
  // The newer request is answered first. When the older one follows, its `counts()` is false and
  // it returns before it writes, so "66" and Thailand stay.
  answers[1]?.();
  await newer;
  answers[0]?.();
  await older;
  expect([list.valueSelected, list.phoneCodeList[0]]).toEqual(['66', thailand]);
});

test('codes that cannot be fetched leave the list as it was', async () => {
  CountryPhoneCodeManager.countryPhoneCodes = [];
  vi.spyOn(CountryPhoneCodeManager, 'fetch').mockRejectedValue(new Error('offline'));
  open({ store: new Form(), valueName: 'mobileNumber', valueSelected: '66' });
  // The screen swallows the failure of its own call, so the store is asked directly to show that
  // it does pass the error on.
  await expect(list.getPhoneCountry('66')).rejects.toThrow('offline');
  expect(rows()).toEqual([]);
});
