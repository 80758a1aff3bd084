/*
 * Renders the dropdown closed and then open, and looks for its button by role, as assistive
 * technology would.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Button } from '@/common/components/Base/Button';
import { AnimatedDropdown } from './AnimatedDropdown';

test('what is folded away cannot be reached', () => {
  const part = (open: boolean) => (
    <AnimatedDropdown open={open}>
      <Button type="clear" size="small" text="Remove" onPress={() => {}} />
    </AnimatedDropdown>
  );
  const { rerender } = render(part(false));
  // The children are rendered even when closed, so it is `inert` that must hide the button.
  expect(screen.queryByRole('button')).toBeNull();
  rerender(part(true));
  expect(screen.queryByRole('button')).not.toBeNull();
});
