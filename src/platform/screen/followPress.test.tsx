/*
 * Checks who is led to the price after a press: a key or a scripted click moves the focus there,
 * while a mouse click, whose `detail` is 1, leaves it alone.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useRef } from 'react';
import { Pressable, Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { followPress } from './followPress';

function Choice() {
  const price = useRef(null);
  return (
    <>
      <Pressable testID="choose" onPress={(press) => followPress(press, () => price.current)} />
      <View ref={price} tabIndex={-1}>
        <Text>฿1,290</Text>
      </View>
    </>
  );
}

const byKey = (button: HTMLElement) => {
  button.focus();
  fireEvent.keyDown(button, { key: 'Enter' });
  fireEvent.keyUp(button, { key: 'Enter' });
};

test.each([
  ['key', byKey, '฿1,290'],
  ['screen reader', (button: HTMLElement) => button.click(), '฿1,290'],
  ['mouse', (button: HTMLElement) => fireEvent.click(button, { detail: 1 }), undefined],
])('where a press by %s leads the focus', (_name, press, expected) => {
  // `followPress` moves the focus in a `setTimeout`, so the timers are faked before the press and
  // run out before anything is expected.
  vi.useFakeTimers();
  render(<Choice />);
  press(screen.getByTestId('choose'));
  vi.runAllTimers();
  expect(document.activeElement?.matches('[tabindex="-1"]') ? document.activeElement.textContent : undefined).toBe(
    expected,
  );
});
