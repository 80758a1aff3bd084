/*
 * Operates the base controls by click, raw mouse event and key, and checks the calls they make,
 * the states they announce and the colours they show. Most controls get their value from the test,
 * so a press is judged by its callback and a new look by rendering again. The later tests cover
 * cards, whose own touch area has to work beside the buttons they hold, and the filling of rating
 * stars.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { Button } from '../Button';
import { Card } from '../Card';
import { CardContent } from '../CardContent';
import { starFill } from '../CompactStarRating';
import { SubmitButton } from '../SubmitButton';
import { CheckBox } from './CheckBox';
import { Radio } from './Radio';
import { Switch } from './Switch';
import { TextInput } from './TextInput';
import { Toggle } from './Toggle';

/**
 * The border colour of a control that is on, and of the frame of a selected card.
 */
const GREEN = 'rgb(71, 199, 92)';
/**
 * Switches off user-event's check for `pointer-events: none`, which would throw on such an
 * element. A disabled control is thus really clicked, and has to ignore it.
 */
const press = (element: Element) => userEvent.click(element, { pointerEventsCheck: 0 });

// The last column is how many presses a click on the label makes: none for the radio mark, whose
// label lies outside its touch area.
test.each([
  ['a toggle', Toggle, 'button', 'Cheap', 1],
  ['a check box and its label', CheckBox, 'checkbox', 'Cheap', 1],
  ['a radio mark, but not its label', Radio, 'radio', 'Cheap', 0],
] as const)(
  '%s takes presses while it is on or off, not while disabled',
  async (_what, Control, role, text, byLabel) => {
    const onPress = vi.fn();
    const { rerender } = render(<Control text={text} onPress={onPress} />);
    await press(screen.getByText(text));
    expect(onPress).toHaveBeenCalledTimes(byLabel);
    rerender(<Control text={text} onPress={onPress} value disabled />);
    const mark = screen.getByRole(role, { name: text });
    // The click on the label may have been counted already, so the count starts afresh for the
    // disabled control.
    onPress.mockClear();
    await press(mark);
    expect(onPress).not.toHaveBeenCalled();
    // The check box draws its border on the box inside the row, the other two on the pressable
    // itself. Green here also shows that "on" wins over "disabled".
    expect(getComputedStyle(role === 'checkbox' ? mark.firstElementChild! : mark).borderTopColor).toBe(GREEN);
  },
);

/**
 * The box writes to the same state as the field, and the button's text shows what the owner holds.
 */
function Name() {
  const [name, setName] = useState('');
  return (
    <>
      <TextInput editable value={name} onChangeText={setName} />
      <CheckBox text="Same as the contact" onPress={() => setName('MALI')} />
      <SubmitButton text={`Save ${name}`} />
    </>
  );
}

test('a check box fills in the field that is being typed in, though a touch leaves the focus there', async () => {
  render(<Name />);
  await userEvent.type(screen.getByRole('textbox'), 'SO');
  const box = screen.getByRole('checkbox');
  // Raw events move no focus, unlike `userEvent.click`, so the field still holds "SO" as being
  // typed when the box is pressed.
  fireEvent.mouseDown(box, { buttons: 1 });
  fireEvent.mouseUp(box);
  fireEvent.click(box);
  // Leaving the field must not hand "SO" up again over the "MALI" that the box has set.
  await userEvent.tab();
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('MALI');
  screen.getByText('Save MALI');
});

test('the space bar presses a control as a finger does, and not a disabled one', async () => {
  const onPress = vi.fn();
  // Each control reports its own name, so the list of calls proves both the order and that none
  // fired twice.
  const controls = (disabled: boolean) => (
    <>
      <CheckBox text="box" disabled={disabled} onPress={() => onPress('box')} />
      <Radio text="mark" disabled={disabled} onPress={() => onPress('mark')} />
      <Switch accessibilityLabel="switch" disabled={disabled} onValueChange={() => onPress('switch')} />
      <Toggle text="pill" disabled={disabled} onPress={() => onPress('pill')} />
    </>
  );
  const { rerender } = render(controls(false));
  for (const role of ['checkbox', 'radio', 'switch', 'button']) {
    screen.getByRole(role).focus();
    await userEvent.keyboard(' ');
  }
  expect(onPress.mock.calls.flat()).toEqual(['box', 'mark', 'switch', 'pill']);
  rerender(controls(true));
  // The key event is sent straight to each element, so the check does not depend on a disabled
  // control taking the focus. The count stays at the four calls from before.
  for (const role of ['checkbox', 'radio', 'switch', 'button']) fireEvent.keyDown(screen.getByRole(role), { key: ' ' });
  expect(onPress).toHaveBeenCalledTimes(4);
});

// The owner never passes the new value back. By default the switch then stays off although it has
// reported true; with `changeValueImmediately` it shows the change by itself.
test.each([
  [undefined, 'false'],
  [true, 'true'],
])('a switch that changes at once: %o', async (changeValueImmediately, checked) => {
  const onValueChange = vi.fn();
  const { rerender } = render(<Switch onValueChange={onValueChange} changeValueImmediately={changeValueImmediately} />);
  await press(screen.getByRole('switch'));
  expect(onValueChange.mock.calls).toEqual([[true]]);
  expect(screen.getByRole('switch').getAttribute('aria-checked')).toBe(checked);
  rerender(<Switch value disabled onValueChange={onValueChange} />);
  await press(screen.getByRole('switch'));
  expect(onValueChange).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('switch').getAttribute('aria-checked')).toBe('true');
});

// The radius is 12 by default, 16 by the name "large", or the number given, and a radius in
// `style` beats them all.
test.each([
  [{}, '12px'],
  [{ radiusSize: 'large' as const }, '16px'],
  [{ radiusSize: 5 }, '5px'],
  [{ radiusSize: 'large' as const, style: { borderRadius: 3 } }, '3px'],
])('a card with %o', (props, radius) => {
  const { container } = render(<Card {...props} selected />);
  const card = getComputedStyle(container.firstElementChild!);
  // The green border belongs to a frame, the card's last child, which has to follow the card's
  // radius. The card itself has no border width.
  const frame = getComputedStyle(container.firstElementChild!.lastElementChild!);
  expect([card.borderTopLeftRadius, card.borderTopWidth]).toEqual([radius, '0px']);
  expect([frame.borderTopLeftRadius, frame.borderTopColor]).toEqual([radius, GREEN]);
});

test('a card opens by touch and by key, and may hold buttons', async () => {
  const onPress = vi.fn();
  const like = vi.fn();
  // Has to be in place before the card is rendered, as React reports wrong nesting while
  // rendering.
  const error = vi.spyOn(console, 'error');
  render(
    <Card onPress={onPress} accessibilityLabel="Rome">
      <Button type="clear" size="small" text="Like" onPress={like} />
    </Card>,
  );
  await press(screen.getByRole('button', { name: 'Rome' }));
  // The click left the focus on the card's touch area, so Enter opens the card a second time.
  await userEvent.keyboard('{Enter}');
  expect(onPress).toHaveBeenCalledTimes(2);
  await press(screen.getByText('Like'));
  // One like and still two openings: a press on the inner button does not reach the card.
  expect([like.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 2]);
  expect(error).not.toHaveBeenCalled(); // React minds a button inside a button
});

test('a titled card opens from its title, and its edit button only edits', async () => {
  const [onPress, edit] = [vi.fn(), vi.fn()];
  render(<CardContent title="Address" onPress={onPress} iconRightAction={edit} />);
  await press(screen.getByText(/Address/));
  await press(screen.getByText('account.profile.edit'));
  expect([onPress.mock.calls.length, edit.mock.calls.length]).toEqual([1, 1]);
});

// The list holds the fill of the five stars from left to right. 3.5 leaves the fourth half full,
// while 3.3 fills it.
test.each([
  [0, [0, 0, 0, 0, 0]],
  [3.5, [1, 1, 1, 0.5, 0]],
  [3.3, [1, 1, 1, 1, 0]],
  [4, [1, 1, 1, 1, 0]],
])('a rating of %d', (reting, stars) => {
  expect([0, 1, 2, 3, 4].map((index) => starFill(reting, index))).toEqual(stars);
});
