import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { SelectInput, type SelectInputProps } from './SelectInput';
import { SelectTagInput } from './SelectTagInput';

const [BLACK, GREY, GREEN, RED] = ['rgb(46, 46, 46)', 'rgb(172, 188, 200)', 'rgb(71, 199, 92)', 'rgb(255, 96, 74)'];
const icon = '<svg><path fill="black"/></svg>';

test.each<[SelectInputProps, string, string]>([
  [{ value: 'Thai' }, BLACK, '400'],
  [{ placeholder: 'Thai' }, GREY, '400'],
  [{ value: 'Thai', mode: 'error' }, RED, '500'],
  [{ placeholder: 'Thai', mode: 'error' }, GREY, '400'],
  [{ type: 'special', value: 'Thai' }, GREEN, '600'],
  [{ type: 'small', placeholder: 'Thai' }, GREY, '400'],
  [{ type: 'medium', placeholder: 'Thai' }, BLACK, '600'],
  [{ type: 'medium', value: 'Thai', disabled: true }, GREY, '600'],
])('%o', (props, color, weight) => {
  render(<SelectInput {...props} />);
  const look = getComputedStyle(screen.getByText('Thai'));
  expect([look.color, look.fontWeight]).toEqual([color, weight]);
});

test('a field and the buttons in it are pressed apart', async () => {
  const pressed: string[] = [];
  const press = (name: string) => () => pressed.push(name);
  const field = (disabled: boolean) => (
    <SelectInput
      title="From"
      value="Bangkok"
      isClearVisible
      iconClear={icon}
      iconClearLabel="Clear"
      iconRightLabel="Swap"
      onPress={press('field')}
      onClear={press('clear')}
      iconRightAction={press('right')}
      disabled={disabled}
    />
  );
  const pressAll = async () => {
    for (const name of ['Clear', 'Swap', 'From Bangkok'])
      await userEvent.click(screen.getByRole('button', { name }), { pointerEventsCheck: 0 });
  };
  const { rerender } = render(field(true));
  await pressAll();
  expect(pressed).toEqual([]);
  rerender(field(false));
  await pressAll();
  expect(pressed).toEqual(['clear', 'right', 'field']);
});

test('an error is said only in the mode for it', () => {
  const { rerender } = render(<SelectInput mode="hint" errorMessage="Choose one" />);
  expect(screen.queryByRole('alert')).toBeNull();
  rerender(<SelectInput mode="error" errorMessage="Choose one" />);
  expect(screen.getByRole('alert').textContent).toBe('Choose one');
});

test('the date field tells both dates and is one button', async () => {
  const onPress = vi.fn();
  const dates = { tagTitle: 'From', tagTitle2: 'To', value: '5 Jan', placeholder: 'Choose', tagLabel: 'FRI' };
  const { rerender } = render(<SelectTagInput type="double" {...dates} onPress={onPress} />);
  await userEvent.click(screen.getByRole('button', { name: 'From 5 Jan FRI To Choose' }));
  rerender(<SelectTagInput {...dates} disabled onPress={onPress} />);
  await userEvent.click(screen.getByRole('button', { name: 'From 5 Jan FRI' }), { pointerEventsCheck: 0 });
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  [{ value: '5 Jan' }, 54],
  [{ tagLabel: 'FRI' }, 54],
  [{ tagLabel: 'FRI', tagTitle: 'From' }, 62],
  [{ tagLabel: 'FRI', tagTitle: 'From', textInputContainerStyle: { height: 70 } }, 70],
  [{ hasTimeDiff: true, textInputContainerStyle: { height: 70 } }, 80],
])('the date field with %o is %i high', (props, height) => {
  render(<SelectTagInput {...props} />);
  expect(getComputedStyle(screen.getByRole('button')).height).toBe(`${height}px`);
});
