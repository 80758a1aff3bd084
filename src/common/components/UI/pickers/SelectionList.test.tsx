/*
 * Drives the single-choice screen as a traveller would, by rows, search box, keyboard and Done,
 * and checks what the caller gets back. `open` mounts it with mocks for `onSelect` and `goBack`,
 * and the helpers find rows by their radio role. What counts is the item handed to `onSelect`,
 * which may be undefined.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { SelectionList, type SelectionListParams } from './SelectionList';

const items = [
  { valueId: 1, valueTitle: 'Japan', valueCode: 'JP' },
  { valueId: 2, valueTitle: 'Blue Air', valueSubTitle: 'Lagoon Club' },
  { valueId: 3, valueTitle: 'Siam', valueCode: 'TH' },
];
/**
 * A row's label joins title and second line, "Blue Air, Lagoon Club"; the code is not part of it.
 */
const rows = () => screen.queryAllByRole('radio').map((row) => row.getAttribute('aria-label'));
const marked = () => screen.queryAllByRole('radio', { checked: true }).map((row) => row.getAttribute('aria-label'));
const press = (name: string) => userEvent.click(screen.getByRole('radio', { name }));
const done = () => userEvent.click(screen.getByRole('button', { name: 'flight.button.done' }));

function open(params: SelectionListParams) {
  const onSelect = vi.fn();
  const goBack = vi.fn();
  // Focus is lost with the first `goBack`, as on a real navigator, so a second press on Done finds
  // the screen unfocused.
  const navigation = { goBack, isFocused: () => !goBack.mock.calls.length };
  render(<SelectionList route={{ params: { onSelect, ...params } }} navigation={navigation} />);
  return { onSelect, goBack };
}

test('the present choice stands first and is handed back, once', async () => {
  const { onSelect, goBack } = open({ dataList: items, valueSelected: 3 });
  expect([rows(), marked()]).toEqual([['Siam', 'Japan', 'Blue Air, Lagoon Club'], ['Siam']]);
  await done();
  await done();
  // The whole call list is compared, so this also proves that the second press did not call
  // `onSelect` again.
  expect(onSelect.mock.calls).toEqual([[items[2]]]);
  expect(goBack).toHaveBeenCalledTimes(1);
});

// 0, the empty string and undefined are caught as falsy, -1 by the check for negative numbers.
// Done still answers, with undefined.
test.each([0, '', -1, undefined])('%o is no choice', async (valueSelected) => {
  const { onSelect } = open({ dataList: items, valueSelected });
  expect([rows()[0], marked()]).toEqual(['Japan', []]);
  await done();
  expect(onSelect.mock.calls).toEqual([[undefined]]);
});

test('a second press takes the choice back', async () => {
  const { onSelect } = open({ dataList: items });
  await press('Japan');
  await press('Siam');
  expect(marked()).toEqual(['Siam']);
  // Pressing the marked row clears both the mark and the item; pressing another row, as above,
  // moves them.
  await press('Siam');
  expect(marked()).toEqual([]);
  await done();
  expect(onSelect.mock.calls).toEqual([[undefined]]);
});

test('the search finds titles, second lines and codes, and keeps the choice that it hides', async () => {
  const { onSelect } = open({ dataList: items, valueSelected: 3, placeholder: 'Find' });
  const search = screen.getByPlaceholderText('Find');
  // Siam stays first for "a" because the search runs over the list as reordered at opening. "th"
  // finds it by its code alone.
  for (const [text, found] of [
    ['JA', ['Japan']],
    ['th', ['Siam']],
    ['lagoon', ['Blue Air, Lagoon Club']],
    ['a', ['Siam', 'Japan', 'Blue Air, Lagoon Club']],
    ['zz', []],
  ] as const) {
    await userEvent.clear(search);
    await userEvent.type(search, text);
    expect(rows()).toEqual(found);
  }
  // The last text, "zz", has left no rows, yet Siam is handed back: the choice is held apart from
  // the rows found.
  await done();
  expect(onSelect.mock.calls).toEqual([[items[2]]]);
});

test('the keyboard leads through the rows', async () => {
  open({ dataList: items, placeholder: 'Find' });
  await userEvent.click(screen.getByPlaceholderText('Find'));
  // Three steps down reach Siam, one up returns to Blue Air, and the space marks it.
  await userEvent.keyboard('{ArrowDown}{ArrowDown}{ArrowDown}{ArrowUp} ');
  expect(marked()).toEqual(['Blue Air, Lagoon Club']);
});

test('a list that the caller did not bring is empty', async () => {
  const { onSelect } = open({});
  expect(rows()).toEqual([]);
  await done();
  expect(onSelect.mock.calls).toEqual([[undefined]]);
});
