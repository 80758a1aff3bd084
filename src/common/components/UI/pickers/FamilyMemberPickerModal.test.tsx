/*
 * Checks which headings and names the sheet shows for each make-up of the family, and what a tap
 * reports.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { FamilyMemberPickerModal } from './FamilyMemberPickerModal';

/**
 * It has no `id`, and that is how the sheet knows the member's own record.
 */
const me = { firstname: 'Anna', midname: '', lastname: 'Berg' };
const child = { id: 7, firstname: 'Tom', midname: 'Lee', lastname: 'Berg' };
const mother = { id: 8, firstname: 'Eva', midname: undefined, lastname: 'Berg' };
const MINE = 'flight.modal.family.member.personal.title';
const THEIRS = 'flight.modal.family.member.family.title';

test.each([
  [
    [me, child, mother],
    [MINE, 'ANNA BERG (common.me)', THEIRS, 'TOM LEE BERG', 'EVA BERG'],
  ],
  [
    [child, mother],
    [THEIRS, 'TOM LEE BERG', 'EVA BERG'],
  ],
  [[me], [MINE, 'ANNA BERG (common.me)']],
  [[], []],
])('%o', (family, lines) => {
  render(<FamilyMemberPickerModal visible onClose={() => {}} family={family} onPress={() => {}} />);
  // The translation gives back its keys here, so the headings are found by 'title' and the names
  // by 'BERG', in the order of the page.
  expect(screen.queryAllByText(/BERG|title/).map((line) => line.textContent?.trim())).toEqual(lines);
});

test('a tap tells who it was, and leaves the sheet to its owner', async () => {
  const onPress = vi.fn();
  render(<FamilyMemberPickerModal visible onClose={() => {}} family={[me, child]} onPress={onPress} />);
  await userEvent.click(screen.getByRole('button', { name: 'TOM LEE BERG' }));
  // The index counts through the whole family, the member included.
  expect(onPress.mock.calls).toEqual([[child, 1]]);
  expect(screen.queryByText('TOM LEE BERG')).not.toBeNull();
});
