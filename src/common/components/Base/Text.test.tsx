/*
 * Checks which style wins when a text gets several, by reading the computed style of the rendered
 * element. Each row gives props and the result expected from them, and both components are found
 * by the same greeting.
 */
import { render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { Text, type TextProps } from './Text';
import { TextStyled, type TextStyledProps } from './TextStyled';

const HELLO = 'Hello';
const BLACK = 'rgb(46, 46, 46)';
const BODY = 'rgb(148, 157, 164)';
const styleOf = (element: ReactNode) => {
  render(element);
  return getComputedStyle(screen.getByText(HELLO));
};

// A bold weight beats the face in `style` but leaves its colour alone. "regular" adds no face of
// its own, so Roboto_Thin stays.
test.each<[TextProps, Record<string, string>]>([
  [{}, { fontFamily: 'NotoSans_Regular', color: BLACK }],
  [
    { style: { fontFamily: 'Roboto_Thin', color: 'rgb(1, 2, 3)' }, weight: 'bold' },
    { fontFamily: 'NotoSans_Bold', color: 'rgb(1, 2, 3)' },
  ],
  [{ style: { fontFamily: 'Roboto_Thin' }, weight: 'regular' }, { fontFamily: 'Roboto_Thin' }],
  [{ centered: true, style: { textAlign: 'right' } }, { textAlign: 'right' }],
])('text with %o', (props, style) => {
  const shown = styleOf(<Text {...props}>{HELLO}</Text>);
  // Compares only the properties that the row names.
  expect(Object.fromEntries(Object.keys(style).map((name) => [name, shown[name as 'color']]))).toEqual(style);
});

test('text without the base style has no face of ours', () => {
  expect(styleOf(<Text reset>{HELLO}</Text>).fontFamily).not.toContain('NotoSans');
});

// An empty colour sets nothing, so the black of the base style shows through. `disable` beats
// `color`, and `style` beats a named colour.
test.each<[TextStyledProps, string]>([
  [{ color: 'textError' }, 'rgb(255, 96, 74)'],
  [{ color: 'rgb(4, 5, 6)' }, 'rgb(4, 5, 6)'],
  [{ color: 'textError', disable: true }, BODY],
  [{ color: '' }, BLACK],
  [{ color: 'textError', style: { color: 'rgb(7, 8, 9)' } }, 'rgb(7, 8, 9)'],
])('styled text with %o', (props, color) => {
  expect(styleOf(<TextStyled {...props}>{HELLO}</TextStyled>).color).toBe(color);
});
