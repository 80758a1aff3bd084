/*
 * Checks that each box shows a tick or its number, also for steps outside the list, and that the
 * labels come in order.
 */
import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ProgressSteps } from './ProgressSteps';

test.each([
  [0, '123'],
  [1, '✓23'],
  [3, '✓✓✓'],
  [7, '✓✓✓'],
  [-1, '123'],
])('at step %i', (currentStep, boxes) => {
  const steps = ['Travellers', { label: 'Check' }, 'Pay'];
  const { container } = render(<ProgressSteps steps={steps} currentStep={currentStep} />);
  const [row, labels] = container.firstElementChild!.children;
  // Boxes and lines alternate in the row, so the even positions 0, 2 and 4 are the boxes.
  const drawn = [...row!.children].filter((_box, index) => index % 2 === 0);
  expect(drawn.map((box) => (box.querySelector('svg') ? '✓' : box.textContent)).join('')).toBe(boxes);
  expect(labels!.textContent).toBe('TravellersCheckPay');
});
