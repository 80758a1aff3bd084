/*
 * Checks the button by what the browser computes: the colours of pill, label and icon at rest and
 * while held, and the order in which handlers are heard. One helper reads the three colours and
 * another holds the button down without letting go, so a test can compare before and after.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { Button, type ButtonProps } from './Button';
import { TextInput } from './inputs/TextInput';

/**
 * Written in the form in which getComputedStyle reports colours, so they compare as plain text.
 */
const [BLUE, WHITE, GREY, PRESSED] = [
  'rgb(47, 151, 255)',
  'rgb(255, 255, 255)',
  'rgb(242, 244, 248)',
  'rgb(47, 119, 255)',
];
const CLEAR = 'rgba(0, 0, 0, 0)';
const icon = '<svg><path fill="black"/></svg>';
/**
 * Returns pill, label and icon colour in that order, which the expected rows must follow. The fill
 * is put in capitals, so an untouched "black" reads "BLACK".
 */
const look = () => {
  const button = screen.getByRole('button');
  const picture = button.querySelector('path');
  return [
    getComputedStyle(button).backgroundColor,
    getComputedStyle(screen.getByText('Go')).color,
    picture?.getAttribute('fill')?.toUpperCase(),
  ];
};
/**
 * The fake clock must start before the mouse goes down, or the delay would run on the real one. No
 * release follows, so the button stays pressed, and real timers return for later user events.
 */
const press = () => {
  vi.useFakeTimers();
  fireEvent.mouseDown(screen.getByRole('button'), { buttons: 1 });
  act(() => vi.advanceTimersByTime(100)); // shorter touches may still become a scroll
  vi.useRealTimers();
};

test.each<[Partial<ButtonProps>, unknown[], unknown[]]>([
  [{ type: 'solid' }, [BLUE, WHITE, '#FFFFFF'], [PRESSED, WHITE, '#FFFFFF']],
  [{ type: 'solid', mode: 'dark' }, [WHITE, BLUE, '#FFFFFF'], [CLEAR, WHITE, '#FFFFFF']],
  [{ type: 'outline' }, [CLEAR, BLUE, '#2F97FF'], [BLUE, WHITE, '#FFFFFF']],
  [{ type: 'outline', mode: 'dark' }, [CLEAR, WHITE, '#2F97FF'], [WHITE, BLUE, '#FFFFFF']],
  [{ type: 'clear' }, [CLEAR, BLUE, '#2F97FF'], [CLEAR, PRESSED, '#2F77FF']],
  [
    { type: 'solid', style: { backgroundColor: 'red' } },
    ['rgb(255, 0, 0)', WHITE, '#FFFFFF'],
    [PRESSED, WHITE, '#FFFFFF'],
  ],
  [{ type: 'solid', onIconColorFill: true }, [BLUE, WHITE, 'BLACK'], [PRESSED, WHITE, 'BLACK']],
])('%o at rest and pressed', (props, atRest, pressed) => {
  // The row's props come last and so override the defaults.
  render(<Button type="solid" size="medium" text="Go" icon={icon} {...props} />);
  expect(look()).toEqual(atRest);
  press();
  expect(look()).toEqual(pressed);
});

test.each(['solid', 'outline'] as const)('a disabled %s button is a grey pill that hears nothing', async (type) => {
  const onPress = vi.fn();
  render(
    <Button
      type={type}
      size="small"
      text="Go"
      icon={icon}
      disabled
      style={{ backgroundColor: 'red' }}
      onPress={onPress}
    />,
  );
  press();
  // Turning the pointer check off lets the click be sent even if styles block it.
  await userEvent.click(screen.getByText('Go'), { pointerEventsCheck: 0 });
  expect(look()).toEqual([GREY, 'rgb(172, 188, 200)', '#ACBCC8']);
  expect(onPress).not.toHaveBeenCalled();
});

test('a button that only looks disabled stays grey under the finger', () => {
  render(<Button type="solid" size="small" text="Go" icon={icon} disabled staysPressable />);
  press();
  expect(look()).toEqual([GREY, 'rgb(172, 188, 200)', '#ACBCC8']);
});

test('a field that still has the focus reports its text before the button is heard', async () => {
  const heard: string[] = [];
  render(
    <>
      <TextInput editable title="Name" onChangeText={(text) => heard.push(text)} />
      <Button type="solid" size="large" text="Save" onPress={() => heard.push('save')} />
    </>,
  );
  // Typing leaves the focus in the field.
  await userEvent.type(screen.getByLabelText('Name'), 'Ann');
  const save = screen.getByRole('button');
  act(() => {
    fireEvent.mouseDown(save, { buttons: 1 }); // a phone moves no focus at a touch
    fireEvent.mouseUp(save);
    fireEvent.click(save);
  });
  // The text is expected once and whole, not letter by letter.
  expect(heard).toEqual(['Ann', 'save']);
});
