/*
 * Checks the line for a single day, for two dates and for a missing end.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { DateTimeSelect } from './DateTimeSelect';

const [from, to] = ['start', 'end'].map((end) => `cart.activities.date.${end}.title`);
test.each([
  ['1 May 2031', '1 May 2031'],
  ['3 May 2031', `${from}: 1 May 2031, ${to}: 3 May 2031`],
  ['', `${from}: 1 May 2031`],
])('from 1 May to "%s"', (endStr, line) => {
  // The dot in the pattern matches a non-breaking space too, and those are turned into plain ones
  // before the texts are compared.
  render(<DateTimeSelect productType="Activities" startStr="1 May 2031" endStr={endStr} />);
  expect(screen.getByText(/1.May/).textContent?.replaceAll('\u00a0', ' ')).toBe(line);
});
