/*
 * Adds up the bottom padding around the only row of a list, to check when the phone's lower inset
 * becomes part of it.
 */
import { render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { ChoiceList } from './ChoiceList';

/** All that lies between the last row and the end of the list. */
function roomBelow(bottom: number, onDone?: () => void): number {
  const { unmount } = render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom, left: 0 }}>
      <ChoiceList
        items={[{ valueId: 1, valueTitle: 'Zimbabwe' }]}
        markedId={undefined}
        onChoose={() => {}}
        searchField={{}}
        search=""
        onSearch={() => {}}
        onDone={onDone}
      />
    </SafeAreaInsetsContext>,
  );
  let room = 0;
  // Padding may sit on any box around the row, so all ancestors are summed; one without a readable
  // padding counts as 0.
  for (let box = screen.getByRole('radio').parentElement; box; box = box.parentElement)
    room += Number.parseFloat(getComputedStyle(box).paddingBottom) || 0;
  // The next call must find a single radio, since `getByRole` throws when there are two.
  unmount();
  return room;
}

test("the last row ends above the phone's lower bar, unless a button lies between them", () => {
  // The difference cancels the padding that is there with either inset.
  expect(roomBelow(34) - roomBelow(0)).toBe(34);
  expect(roomBelow(34, () => {})).toBe(roomBelow(0));
});
