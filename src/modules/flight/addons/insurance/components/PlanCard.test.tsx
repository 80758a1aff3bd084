/*
 * Checks which policy addresses the plan card opens. It renders a card per address, presses the
 * detail button and compares the calls made to `openUrl`.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { LinkingManager } from '@/core/navigation/LinkingManager';
import { SSRModel } from '../../../models/booking/SSRModel';
import { PlanCard } from './PlanCard';

// The second item lists the expected calls, each as its arguments: one call, or none.
test.each([
  ['https://example.com/policy', [['https://example.com/policy']]],
  ['tel:1234', []],
  ['javascript:alert(1)', []],
])('only a web page opens as the policy: %s', async (urlReference, opened) => {
  const openUrl = vi.spyOn(LinkingManager, 'openUrl').mockImplementation(() => {});
  render(<PlanCard plan={new SSRModel({ name: 'Trip Care', urlReference })} />);
  await userEvent.click(screen.getByRole('button', { name: 'flight.add.on.see.detail' }));
  expect(openUrl.mock.calls).toEqual(opened);
});
