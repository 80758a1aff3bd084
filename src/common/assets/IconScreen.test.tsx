/*
 * Renders the icon page and compares what it draws with the groups of `ImageManager.v2`, so that a
 * group or key missing from the page is noticed.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { IconScreen } from './IconScreen';
import { ImageManager } from './ImageManager';

test('every icon is drawn beside its key', () => {
  const { container } = render(<IconScreen />);
  // The page has no section for these two groups. All others are expected on it, so a group added
  // to `v2` fails this test until it gets a section or is left out here.
  const { commons, icon28, ...shown } = ImageManager.v2;
  const keys = Object.values(shown).flatMap((group) => Object.keys(group));
  expect(container.querySelectorAll('svg')).toHaveLength(keys.length);
  // The pattern matches any element with a text of its own, in page order. Without the section
  // titles, which start with "Icon ", exactly the keys must remain, in the order of the groups.
  const texts = screen.getAllByText(/./).map((text) => text.textContent);
  expect(texts.filter((text) => !text.startsWith('Icon '))).toEqual(keys);
});
