/*
 * Drives PhoneInput as a user would and looks at the text shown, the digits reported and the look
 * of the field. Typing changes only the shown text; a report comes at the first drawing, on
 * leaving after typing, and on a change of country. Tests that count reports therefore have to
 * reckon with the one from the first drawing.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { PhoneInput } from './PhoneInput';

const number = () => screen.getByLabelText<HTMLInputElement>('Mobile');
const countryButton = () => screen.getByRole('button', { name: /\+66/ });
const props = { title: 'Mobile', buttonText: '+66', phoneISO: 'TH' };

test('a number is typed in its form and reported as digits when the field is left', async () => {
  const onChangeText = vi.fn();
  const { rerender } = render(<PhoneInput {...props} onChangeText={onChangeText} />);
  // The first drawing has already reported the empty number.
  onChangeText.mockClear();
  await userEvent.type(number(), '0812345678');
  expect(number().value).toBe('081-234-5678');
  expect(onChangeText).not.toHaveBeenCalled();
  await userEvent.tab();
  expect(onChangeText.mock.calls).toEqual([['0812345678']]);
  rerender(<PhoneInput {...props} value="021234567" onChangeText={onChangeText} />);
  expect(number().value).toBe('02-123-4567');
});

test('every country gets the number anew, whole', () => {
  const onChangeText = vi.fn();
  const { rerender } = render(<PhoneInput {...props} value="213" onChangeText={onChangeText} />);
  rerender(<PhoneInput {...props} phoneISO="US" value="213" onChangeText={onChangeText} />);
  // One report for the first drawing and one for the new country, although the value stayed "213".
  expect(onChangeText.mock.calls).toEqual([['213'], ['213']]);
  expect(number().value).toBe('(213)');
  rerender(<PhoneInput {...props} phoneISO="US" value="212" onChangeText={onChangeText} />);
  expect(number().value).toBe('(212)');
});

test.each(['9', '๙'])('a digit in the middle can be corrected: %s', async (digit) => {
  render(<PhoneInput {...props} value="0812345678" />);
  // The caret starts behind the 2 in "081-234-5678"; the 9 takes its place and the caret is back
  // at 5. The Thai digit has to end up as the same 9.
  await userEvent.type(number(), `{Backspace}${digit}`, { initialSelectionStart: 5, initialSelectionEnd: 5 });
  expect(number().value).toBe('081-934-5678');
  expect(number().selectionStart).toBe(5);
});

test('the country button opens the choice, unless it is disabled', async () => {
  const onClickButton = vi.fn();
  const { rerender } = render(<PhoneInput {...props} onClickButton={onClickButton} />);
  await userEvent.click(countryButton());
  rerender(<PhoneInput {...props} disabled onClickButton={onClickButton} />);
  // The check is off so that user-event still sends the click to a disabled button instead of
  // throwing.
  await userEvent.click(countryButton(), { pointerEventsCheck: 0 });
  expect(onClickButton).toHaveBeenCalledTimes(1);
  expect(number().readOnly).toBe(false);
});

const border = (element: Element) => getComputedStyle(element).borderTopColor;
test('the number that a form started with looks passed until it is edited', async () => {
  const { rerender } = render(<PhoneInput {...props} defaultValue="1" errorMessage="Wrong" />);
  const pill = number().parentElement!;
  const green = 'rgb(71, 199, 92)';
  expect(border(pill)).toBe(green);
  // With the focus the mode is only a hint, so the border changes and errorMessage stays hidden.
  await userEvent.click(number());
  expect(border(pill)).not.toBe(green);
  expect(screen.queryByText('Wrong')).toBeNull();
  // An error outweighs the number that the form started with.
  rerender(<PhoneInput {...props} defaultValue="1" errorMessage="Wrong" mode="error" />);
  expect(border(pill)).toBe('rgb(255, 96, 74)');
  expect(screen.getByRole('alert').textContent).toBe('Wrong');
});
