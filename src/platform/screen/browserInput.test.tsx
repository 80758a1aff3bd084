import { fireEvent } from '@testing-library/react';
import { expect, test, vi } from 'vitest';

// test/dom.ts has tamed it, as the app does at its start.
test('the second half of a double tap presses nothing that has come under the finger meanwhile', () => {
  const onClick = vi.fn();
  const add = (name: string) => {
    const button = document.body.appendChild(document.createElement('button'));
    button.onclick = () => onClick(name);
    return button;
  };
  const [tile, field] = [add('tile'), add('field')];
  const tap = (target: HTMLElement, detail: number, clientX = 50) => fireEvent.click(target, { detail, clientX });
  tap(tile, 1);
  tap(field, 2);
  expect(onClick.mock.calls).toEqual([['tile']]);
  tap(field, 3); // meant now
  tap(tile, 2, 120); // a quick finger elsewhere, as on a keypad
  tap(tile, 3, 120);
  expect(onClick.mock.calls).toEqual([['tile'], ['field'], ['tile'], ['tile']]);
  document.body.replaceChildren();
});
