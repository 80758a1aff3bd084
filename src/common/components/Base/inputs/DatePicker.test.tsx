/*
 * Types dates into the picker's field and picks them on its wheels, then compares what the field
 * shows with what the owner receives. The form keeps the date in state and logs each change, so a
 * test sees both the result and how often it was reported. Typed text is handed over when the
 * field is left, a picked date when it is confirmed.
 */
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { DatePicker, type DatePickerProps } from './DatePicker';

Element.prototype.scrollTo ??= () => {}; // jsdom has none

/**
 * Shared by the tests of this file, so a test that reads it empties it first.
 */
let emitted: string[] = [];
/**
 * `props` are spread last, so a test can replace any of the defaults.
 */
function Form({ start, ...props }: Partial<DatePickerProps> & { start?: string }) {
  const [date, setDate] = useState(start);
  const change = (next: string) => {
    emitted.push(next);
    setDate(next);
  };
  return <DatePicker editable title="Birth" placeholder="DD/MM/YYYY" date={date} onChangeText={change} {...props} />;
}
const field = () => screen.getByLabelText<HTMLInputElement>('Birth');
/**
 * Buttons and wheels are found by their translation keys, which stand here in place of translated
 * words.
 */
const open = () => userEvent.click(screen.getByRole('button', { name: 'calendar.select.placeholder' }));
const confirm = () => userEvent.click(screen.getByRole('button', { name: 'calendar.button.submit' }));

// The columns are the keys typed, the text while typing, the value handed over and the text after
// leaving. A real date within the range is handed over as 2024-01-05. One that does not exist, or
// lies past `maxDate`, goes up as it was typed, though 1 Jan 2031 is still shown in readable form.
test.each([
  ['05012024', '05/01/2024', '2024-01-05', '5 Jan 2024'],
  ['29022024', '29/02/2024', '2024-02-29', '29 Feb 2024'],
  ['29022023', '29/02/2023', '29/02/2023', '29/02/2023'],
  ['3102', '31/02', '31/02', '31/02'],
  ['01012031', '01/01/2031', '01/01/2031', '1 Jan 2031'],
])('typing %s', async (typed, masked, value, shown) => {
  emitted = [];
  render(<Form maxDate="2030-12-31" />);
  await userEvent.type(field(), typed);
  expect([field().value, emitted]).toEqual([masked, []]);
  await userEvent.tab();
  expect([field().value, emitted]).toEqual([shown, [value]]);
});

// The picker has messages of its own for the year 2533 and for 31 February. 12 May 2999 is a real
// date beyond the range, so the owner's message shows.
test.each([
  ['12052533', 'calendar.date.error.year'],
  ['31021990', 'calendar.date.error.day'],
  ['12052999', 'the range'],
])('%s is not accepted, and the field says why: %s', async (typed, reason) => {
  render(<Form mode="error" errorMessage="the range" minDate="1900-01-01" maxDate="2024-12-31" />);
  await userEvent.type(field(), typed);
  expect(screen.queryByText(reason)).toBeNull();
  await userEvent.tab();
  await screen.findByText(reason);
});

test('the date of the owner is shown as people read it, and as it is typed while it is edited', async () => {
  render(<Form start="2024-01-05" />);
  expect(field().value).toBe('5 Jan 2024');
  await userEvent.click(field());
  expect(field().value).toBe('05/01/2024');
  await userEvent.clear(field());
  expect(field().placeholder).toBe('DD/MM/YYYY');
});

// One month down from 31 January 2024 gives 29 February, the last day of that month. Escape drops
// the turn, so nothing is handed over.
test('a date is picked on the wheels, or left as it was', async () => {
  emitted = [];
  render(<Form start="2024-01-31" minDate="2023-06-15" maxDate="2024-12-31T12:00" />);
  await open();
  screen.getByRole('spinbutton', { name: 'calendar.date.month' }).focus();
  await userEvent.keyboard('{ArrowDown}{Escape}');
  await waitFor(() => expect(screen.queryByRole('spinbutton', { name: 'calendar.date.month' })).toBeNull());
  expect(emitted).toEqual([]);

  await open();
  screen.getByRole('spinbutton', { name: 'calendar.date.month' }).focus();
  await userEvent.keyboard('{ArrowDown}');
  await confirm();
  expect([field().value, emitted]).toEqual(['29 Feb 2024', ['2024-02-29']]);
});

// With no date set and the earliest one far ahead, the wheels start on that earliest day. The time
// in `minDate` is not part of the result.
test('picking without a turn gives the nearest date that may be chosen', async () => {
  emitted = [];
  render(<Form minDate="2999-05-04T10:00" />);
  await open();
  await confirm();
  expect(emitted).toEqual(['2999-05-04']);
});
