import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { FilterSearch } from '../../UI/filter/FilterSearch';
import { SearchField } from './SearchField';
import { TextInput, type TextInputProps } from './TextInput';

const field = () => screen.getByLabelText<HTMLInputElement>('Code');
const pill = () => field().parentElement!;
const icon = '<svg><path fill="black"/></svg>';

test('a field keeps what is typed until it loses the focus', async () => {
  const onChangeText = vi.fn();
  const { rerender } = render(<TextInput editable useUpperCase title="Code" value="x" onChangeText={onChangeText} />);
  await userEvent.type(field(), 'ab');
  expect(field().value).toBe('XAB');
  expect(onChangeText).not.toHaveBeenCalled();
  await userEvent.tab();
  expect(onChangeText.mock.calls).toEqual([['XAB']]);
  rerender(<TextInput editable title="Code" value="new" />);
  expect(field().value).toBe('new');
});

test('digits of another keyboard keep their order in the middle of a number', async () => {
  render(<TextInput editable keyboardType="number-pad" title="Code" value="1000" />);
  await userEvent.type(field(), '๒๓', { initialSelectionStart: 1, initialSelectionEnd: 1 });
  expect(field().value).toBe('123000');
});

const heard: string[] = [];
function ShortCode() {
  const [text, setText] = useState('');
  const change = (next: string) => {
    heard.push(next);
    setText(next.slice(0, 2));
  };
  return <TextInput editable changeRealtime useUpperCase title="Code" value={text} onChangeText={change} />;
}

test('a field in real time reports every letter and shows what it is given', async () => {
  render(<ShortCode />);
  await userEvent.type(field(), 'abc');
  await userEvent.tab();
  expect(heard).toEqual(['A', 'AB', 'ABC']);
  expect(field().value).toBe('AB');
});

const GREY = 'rgb(172, 188, 200)';
test.each<[Partial<TextInputProps>, string, string, string | undefined]>([
  [{ mode: 'normal' }, GREY, 'rgb(46, 46, 46)', undefined],
  [{ mode: 'hint', errorMessage: 'Wrong' }, GREY, 'rgb(46, 46, 46)', undefined],
  [{ mode: 'error', errorMessage: 'Wrong', warningMessage: 'Hm' }, 'rgb(255, 96, 74)', 'rgb(255, 96, 74)', 'Wrong'],
  [{ mode: 'error', errorMessage: '' }, 'rgb(255, 96, 74)', 'rgb(255, 96, 74)', undefined],
  [{ mode: 'warning', errorMessage: 'Wrong', warningMessage: 'Hm' }, 'rgb(248, 214, 40)', 'rgb(248, 214, 40)', 'Hm'],
  [{ mode: 'pass' }, 'rgb(71, 199, 92)', 'rgb(46, 46, 46)', undefined],
  [{ editable: false }, GREY, GREY, undefined],
])('%o', (props, border, color, message) => {
  render(<TextInput editable title="Code" value="1" {...props} />);
  expect(getComputedStyle(pill()).borderTopColor).toBe(border);
  expect(getComputedStyle(field()).color).toBe(color);
  expect(screen.queryByRole('alert')?.textContent).toBe(message);
});

function OneLetter() {
  const [text, setText] = useState('');
  const mode = text ? 'error' : 'normal';
  return <TextInput editable title="Code" value={text} onChangeText={setText} mode={mode} errorMessage="Short" />;
}

function Search({ Kind }: { Kind: typeof SearchField | typeof FilterSearch }) {
  const [value, setValue] = useState('');
  return <Kind value={value} onChangeText={setValue} onClear={() => setValue('')} />;
}

test.each([SearchField, FilterSearch])('a search that was emptied takes what is typed next', async (Kind) => {
  render(<Search Kind={Kind} />);
  const search = screen.getByRole<HTMLInputElement>('textbox');
  await userEvent.type(search, 'Phuket');
  await userEvent.click(screen.getByRole('button'), { pointerEventsCheck: 0 });
  await userEvent.keyboard('Krabi');
  expect(search.value).toBe('Krabi');
});

test('what is wrong moves nothing under the press that leaves the field', async () => {
  render(<OneLetter />);
  const user = userEvent.setup();
  await user.type(field(), '1');
  await user.pointer({ keys: '[MouseLeft>]', target: document.body });
  expect(document.activeElement).not.toBe(field());
  expect(screen.queryByRole('alert')).toBeNull();
  await user.pointer({ keys: '[/MouseLeft]', target: document.body });
  expect(screen.getByRole('alert').textContent).toBe('Short');
});

test('what is wrong with a text is not said of the next one, which the form has not seen', async () => {
  render(<TextInput editable title="Code" value="1" mode="error" errorMessage="Wrong" />);
  await userEvent.type(field(), '2');
  expect(screen.queryByRole('alert')).toBeNull();
  await userEvent.tab();
  expect(screen.getByRole('alert').textContent).toBe('Wrong');
});

test('the placeholder gives way to the focus', async () => {
  render(<TextInput editable title="Code" placeholder="6 digits" />);
  expect(field().placeholder).toBe('6 digits');
  await userEvent.click(pill());
  expect(document.activeElement).toBe(field());
  expect(field().placeholder).toBe('');
});

test('icons and the apply button work only in a field that is on', async () => {
  const action = vi.fn();
  const apply = vi.fn();
  const more = {
    iconRight: icon,
    iconRightAction: action,
    iconRightLabel: 'Show',
    buttonRight: true,
    buttonRightText: 'Apply',
  };
  const form = (state: Partial<TextInputProps>) => (
    <TextInput editable title="Code" {...more} buttonRightAction={apply} {...state} />
  );
  const pressBoth = async () => {
    for (const name of ['Show', 'Apply'])
      await userEvent.click(screen.getByRole('button', { name }), { pointerEventsCheck: 0 });
  };
  const { rerender } = render(form({ editable: false }));
  await pressBoth();
  rerender(form({ disabled: true }));
  await pressBoth();
  expect([action, apply].map((call) => call.mock.calls.length)).toEqual([0, 0]);
  rerender(form({}));
  await pressBoth();
  expect([action, apply].map((call) => call.mock.calls.length)).toEqual([1, 1]);
});

test('a field that opens a picker takes presses and keys, but no text', async () => {
  const onPress = vi.fn();
  render(<TextInput editable title="Country" value="Thailand" onPress={onPress} />);
  const box = screen.getByRole('combobox', { name: 'Country' });
  await userEvent.click(box);
  await userEvent.keyboard('{Enter}');
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(screen.getByDisplayValue<HTMLInputElement>('Thailand').readOnly).toBe(true);
});

test('a screen can move the focus on to the field', async () => {
  let next: { focus: () => void } | null = null;
  render(
    <>
      <TextInput editable title="First" onSubmitEditing={() => next?.focus()} />
      <TextInput editable title="Code" onRef={(handle) => (next = handle)} />
    </>,
  );
  await userEvent.type(screen.getByLabelText('First'), 'a{Enter}');
  expect(document.activeElement).toBe(field());
});

test('a screen reader in a field hears what is wrong with it', () => {
  render(<TextInput editable useAsterisk title="Code" mode="error" errorMessage="Too short" />);
  const input = screen.getByRole('textbox', { name: 'Code', description: 'Too short' });
  expect([input.getAttribute('aria-invalid'), input.getAttribute('aria-required')]).toEqual(['true', 'true']);
});
