/*
 * Checks the name under which `ModalWindow` appears as a dialog: its label if it has one,
 * otherwise its text, and `common.window` when there is neither.
 */
import { render } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { ModalWindow } from './ModalWindow';

test.each([
  ['its title', undefined, 'Your flights', 'Your flights'],
  ['its label', 'Pictures', '1/5', 'Pictures'],
  ['a plain word while it has no text', undefined, '', 'common.window'],
])('a window is called by %s', async (_name, label, text, name) => {
  const { findByRole } = render(
    <ModalWindow label={label} onRequestClose={() => {}}>
      <Text>{text}</Text>
    </ModalWindow>,
  );
  expect(await findByRole('dialog', { name })).toBeTruthy();
});

test('a window whose title has to load is called by it then', async () => {
  // An empty `text` leaves out the whole `Text` element, as in a window still loading.
  const window = (text: string) => <ModalWindow onRequestClose={() => {}}>{!!text && <Text>{text}</Text>}</ModalWindow>;
  const { findByRole, rerender } = render(window(''));
  rerender(window('Just a moment'));
  expect(await findByRole('dialog', { name: 'Just a moment' })).toBeTruthy();
  // Emptying the window in between shows that a name once found is not kept for the next title.
  rerender(window(''));
  rerender(window('Your flights'));
  expect(await findByRole('dialog', { name: 'Your flights' })).toBeTruthy();
});
