/*
 * Renders small forms around the real fields and checks how the send button and the error message
 * behave while somebody types. The value lives in the test form's own state: a field hands its
 * text up through `onChangeText`, and `disabled` is worked out from it. The first test never
 * leaves the field before it looks at the button, so the value has to reach the form while the
 * field still has the focus.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type ReactNode, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { DatePicker } from './inputs/DatePicker';
import { PhoneInput } from './inputs/PhoneInput';
import { TextInput } from './inputs/TextInput';
import { SubmitButton } from './SubmitButton';

/**
 * Lets one form test run over different fields: each takes the form's value and its setter.
 */
type Draw = (value: string, onChange: (value: string) => void) => ReactNode;
const text: Draw = (value, onChange) => <TextInput editable value={value} onChangeText={onChange} />;
const phone: Draw = (value, onChange) => <PhoneInput phoneISO="TH" value={value} onChangeText={onChange} />;
const date: Draw = (value, onChange) => <DatePicker editable date={value} onChangeText={onChange} />;

/** Complete with ten characters. */
function Form({ field, onSend }: { field: Draw; onSend: (value: string) => void }) {
  const [value, setValue] = useState('');
  return (
    <>
      {field(value, setValue)}
      <SubmitButton text="Send" disabled={value.length !== 10} onPress={() => onSend(value)} />
    </>
  );
}
function open(field: Draw) {
  const onSend = vi.fn();
  render(<Form field={field} onSend={onSend} />);
  return onSend;
}
const button = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Send' });
const type = (typed: string) => userEvent.type(screen.getByRole('textbox'), typed);

// The eight digits of the date count as ten characters once they are handed up as 1990-05-12, so
// the form's length rule fits all three rows.
test.each([
  ['text', text, 'somchai123', 'somchai123'],
  ['number', phone, '0812345678', '0812345678'],
  ['date', date, '12051990', '1990-05-12'],
])('a form is on with the last character of a %s, and off with one too many gone', async (_, field, typed, sent) => {
  const onSend = open(field);
  await type(typed.slice(0, -1));
  expect(button().disabled).toBe(true);
  // `keyboard` goes to whatever has the focus, so the field is neither clicked again nor left
  // between the checks.
  await userEvent.keyboard(typed.slice(-1));
  expect(button().disabled).toBe(false);
  await userEvent.keyboard('{Backspace}');
  expect(button().disabled).toBe(true);
  await userEvent.keyboard(typed.slice(-1));
  await userEvent.click(button());
  // Exactly one call, with the complete value: the button was off twice on the way, and nothing
  // was sent then.
  expect(onSend.mock.calls).toEqual([[sent]]);
});

/** Its owner keeps no blanks around a name. */
function Name() {
  const [value, setValue] = useState('ANN B');
  return (
    <>
      <TextInput editable value={value} onChangeText={(next) => setValue(next.trim())} mode="error" errorMessage="?" />
      <SubmitButton text="Send" />
    </>
  );
}

test('what the form makes of a text neither changes nor judges it while it is typed', async () => {
  render(<Name />);
  // Without the B the field reads "ANN " while its owner already holds "ANN". The trimmed value
  // must not be written back yet, or the blank before the next word would be lost.
  await type('{Backspace}');
  expect([screen.getByRole<HTMLInputElement>('textbox').value, screen.queryByRole('alert')]).toEqual(['ANN ', null]);
  await userEvent.keyboard('C ');
  // Leaving the field ends the typing: now the owner's trimmed text shows and the error may
  // appear.
  await userEvent.tab();
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('ANN C');
  // `getByRole` throws when nothing matches, so it is a check without `expect`.
  screen.getByRole('alert');
});
