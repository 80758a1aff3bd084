import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type ReactNode, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { DatePicker } from './inputs/DatePicker';
import { PhoneInput } from './inputs/PhoneInput';
import { TextInput } from './inputs/TextInput';
import { SubmitButton } from './SubmitButton';

type Draw = (value: string, onChange: (value: string) => void) => ReactNode;
const text: Draw = (value, onChange) => <TextInput editable value={value} onChangeText={onChange} />;
const phone: Draw = (value, onChange) => <PhoneInput phoneISO="TH" value={value} onChangeText={onChange} />;
const date: Draw = (value, onChange) => <DatePicker editable date={value} onChangeText={onChange} />;

/** Complete with ten characters. */
function Form({ field, onSend, onRefused }: { field: Draw; onSend: (value: string) => void; onRefused?: () => void }) {
  const [value, setValue] = useState('');
  return (
    <>
      {field(value, setValue)}
      <SubmitButton text="Send" disabled={value.length !== 10} onPress={() => onSend(value)} onRefused={onRefused} />
    </>
  );
}
function open(field: Draw, onRefused?: () => void) {
  const onSend = vi.fn();
  render(<Form {...{ field, onSend, onRefused }} />);
  return onSend;
}
const button = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Send' });
const type = (typed: string) => userEvent.type(screen.getByRole('textbox'), typed);
const tap = () => userEvent.click(button(), { pointerEventsCheck: 0 });

test.each([
  ['text', text, 'somchai123', 'somchai123'],
  ['number', phone, '0812345678', '0812345678'],
  ['date', date, '12051990', '1990-05-12'],
])('the tap that ends the typing of a %s sends it', async (_, field, typed, sent) => {
  const onSend = open(field);
  expect(button().disabled).toBe(true);
  await type(typed);
  await tap();
  expect(onSend.mock.calls).toEqual([[sent]]);
});

test('a form that the last field leaves incomplete, or spoils, is not sent', async () => {
  const onSend = open(text);
  await type('somchai');
  await tap();
  expect(button().disabled).toBe(true);
  await type('123');
  await userEvent.tab();
  expect(button().disabled).toBe(false);
  await type('4');
  await tap();
  expect(onSend).not.toHaveBeenCalled();
});

test('a form can ask for the presses that do not send it', async () => {
  const onRefused = vi.fn();
  const onSend = open(text, onRefused);
  await tap();
  await type('somchai');
  await tap();
  expect(onRefused).toHaveBeenCalledTimes(2);
  expect(onSend).not.toHaveBeenCalled();
});
