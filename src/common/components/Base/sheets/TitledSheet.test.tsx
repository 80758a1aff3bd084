/*
 * Checks that the bottom inset reaches the space under the footer of `TitledSheet` exactly once,
 * by drawing the sheet with two insets and comparing the room.
 */
import { render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { Text } from '../Text';
import { TitledSheet } from './TitledSheet';

/** All that lies between the footer and the lower edge of the screen. */
function roomBelow(bottom: number): number {
  const { unmount } = render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom, left: 0 }}>
      <TitledSheet visible title="Coupon details" onClose={() => {}} footer={<Text>Collect</Text>} />
    </SafeAreaInsetsContext>,
  );
  let room = 0;
  // Climbs from the footer's text to the root and adds each bottom padding, so an inset applied by
  // two boxes would count twice.
  for (let box: Element | null = screen.getByText('Collect'); box; box = box.parentElement)
    room += Number.parseFloat(getComputedStyle(box).paddingBottom) || 0;
  unmount();
  return room;
}

test("the footer keeps clear of the phone's lower bar, and no further", () => {
  expect(roomBelow(34) - roomBelow(0)).toBe(34);
});
