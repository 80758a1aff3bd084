/*
 * Checks FormGuide with real fields: a press on the disabled Save button marks what is missing and
 * moves the focus, one field at a time, as the form gets filled. One field lies inside an Unfold
 * and one has a mere warning, so that unfolding and the order of errors and warnings can be seen
 * too.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { SubmitButton } from '../SubmitButton';
import { FormGuide, Unfold } from './FormGuide';
import { PhoneInput } from './PhoneInput';
import { SelectInput } from './SelectInput';
import { TextInput } from './TextInput';

const unfold = vi.fn();

function Form() {
  const [country, setCountry] = useState('');
  const [name, setName] = useState('');
  const [phone, setPhone] = useState('');
  return (
    <FormGuide>
      <TextInput editable title="Nickname" mode="warning" errorMessage="no nickname" />
      <SelectInput
        useAsterisk
        title="Country"
        value={country}
        errorMessage="no country"
        onPress={() => setCountry('TH')}
      />
      <Unfold value={unfold}>
        <TextInput editable useAsterisk title="Name" value={name} onChangeText={setName} errorMessage="no name" />
      </Unfold>
      <PhoneInput isNeeded title="Phone" phoneISO="TH" value={phone} onChangeText={setPhone} errorMessage="no number" />
      <SubmitButton text="Save" disabled />
    </FormGuide>
  );
}

const wrong = () => screen.queryAllByRole('alert').map(({ textContent }) => textContent);
const focused = () => document.activeElement?.getAttribute('aria-label');
const save = () => userEvent.click(screen.getByRole('button', { name: 'Save' }));

test('a press on the button of an incomplete form marks what is missing and leads to the first of it', async () => {
  // Nothing is laid out here: the fields lie in their order.
  vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect').mockImplementation(function (this: HTMLElement) {
    return { top: [...document.querySelectorAll('*')].indexOf(this) } as DOMRect;
  });
  render(<Form />);
  // The nickname's warning has no warningMessage, so it draws no alert.
  expect(wrong()).toEqual([]);
  await save();
  // The guide waits twice 50 ms before it moves the focus, so the test has to wait too.
  await waitFor(() => expect(focused()).toMatch(/^Country/));
  screen.getByRole('button', { name: /^Country/, description: 'no country' });
  expect(wrong()).toEqual(['no country', 'no name', 'no number']);
  // Country lies outside `Unfold`, whose default does nothing.
  expect(unfold).not.toHaveBeenCalled();

  // Enter presses the focused Country button, which sets "TH" and leaves Name as the first gap.
  await userEvent.keyboard('{Enter}');
  await save();
  await waitFor(() => expect(focused()).toBe('Name'));
  expect(unfold).toHaveBeenCalledOnce();
  // One letter fills the name, and its error goes without another press on Save.
  await userEvent.keyboard('M');
  expect(wrong()).toEqual(['no number']);
  await save();
  await waitFor(() => expect(focused()).toBe('Phone')); // the field, not the button of its country
  await userEvent.keyboard('812345678');
  expect(wrong()).toEqual([]);
  await save();
  // It lies above all the others, yet errors sort before warnings, so its turn comes when no error
  // is left.
  await waitFor(() => expect(focused()).toBe('Nickname')); // a warning alone can hold a form back
});
