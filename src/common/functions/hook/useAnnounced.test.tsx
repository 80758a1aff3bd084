/*
 * Mounts a component that announces its text and collects what appears in the `status` element
 * while fake time passes. The steps build on each other, since the hook remembers the last text
 * between renders.
 */
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { ModalWindow } from '@/common/components/Base/sheets/ModalWindow';
import { useAnnounced } from './useAnnounced';

function Total({ text }: { text?: string }) {
  useAnnounced(text);
  return <Text>{text}</Text>;
}

test('a screen reader hears each new text once, where it can hear it', () => {
  vi.useFakeTimers();
  // Looks every 50 ms for 2 seconds and notes a text only when it differs from the one noted
  // before, so a text that stays is counted once.
  const heard = () => {
    const said: string[] = [];
    for (let passed = 0; passed < 2000; passed += 50) {
      act(() => vi.advanceTimersByTime(50));
      const text = screen.queryByRole('status')?.textContent ?? '';
      if (text && said.at(-1) !== text) said.push(text);
    }
    return said;
  };
  const { rerender } = render(<Total text="฿1,310" />);
  expect(heard()).toEqual([]); // it came with the screen
  rerender(<Total text="฿1,336" />);
  expect(heard()).toEqual(['฿1,336']);
  // A render without a text clears the remembered one, so the same amount is news again.
  rerender(<Total />);
  rerender(<Total text="฿1,336" />);
  expect(heard()).toEqual(['฿1,336']); // known again

  const sheet = (text: string) => (
    <ModalWindow label="Points" onRequestClose={() => {}}>
      <Total text={text} />
    </ModalWindow>
  );
  // The modal makes this a new `Total`, so "10" is its first text and stays unsaid.
  rerender(sheet('10'));
  rerender(sheet('20'));
  expect(heard()).toEqual(['20']);
  // The announcement must be inside the open dialog, not elsewhere in the page.
  expect(screen.getByRole('dialog').contains(screen.getByRole('status'))).toBe(true);
});
