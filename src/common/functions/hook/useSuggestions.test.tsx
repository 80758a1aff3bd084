/*
 * Types into the hook by drawing it again with another text, on fake time, and checks when the
 * lookup is asked and what is shown meanwhile. The lookups are plain promises, so each test
 * decides whether an answer comes, fails or is late.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useSuggestions } from './useSuggestions';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());
/**
 * 500 ms is the wait that applies when none is configured; the async advance also lets the
 * promises of a lookup settle.
 */
const pause = () => act(() => vi.advanceTimersByTimeAsync(500));

/** A field in which nothing is typed yet. */
function openField(find: (text: string) => Promise<string[]>) {
  const { result, rerender } = renderHook((text: string) => useSuggestions(text, find), { initialProps: '' });
  return { shown: () => result.current, type: rerender };
}

test('asks once the typing rests, and keeps the last suggestions until newer ones have come', async () => {
  const find = vi.fn(async (text: string) => [`${text}!`]);
  const { shown, type } = openField(find);
  await pause();
  expect(shown().suggestions).toBeUndefined();
  for (const text of ['k', 'kr', 'kra']) type(text);
  await pause();
  // No pause follows, so this text is never looked up: the answer for "kra" stays in view and
  // counts as busy because its text differs.
  type('krab');
  expect(shown()).toMatchObject({ suggestions: ['kra!'], isBusy: true });
  type('');
  await pause();
  type('phuket');
  expect(shown()).toMatchObject({ suggestions: ['kra!'], isBusy: true });
  await pause();
  expect(shown()).toMatchObject({ suggestions: ['phuket!'], isBusy: false });
  expect(find.mock.calls).toEqual([['kra'], ['phuket']]);
});

test('shows the suggestions of the newest text only', async () => {
  const slow = Promise.withResolvers<string[]>();
  const { shown, type } = openField((text) => (text === 'p' ? slow.promise : Promise.resolve([text])));
  type('p');
  await pause();
  type('patong');
  await pause();
  // The answer for "p" arrives after that for "patong" and must be dropped, as a newer question
  // has been asked since.
  await act(async () => slow.resolve(['p']));
  expect(shown().suggestions).toEqual(['patong']);
});

test('a lookup that was lost is told from one that found nothing, and can be tried again', async () => {
  const find = vi.fn(async (text: string) => (text === 'krabi' ? [text] : []));
  const { shown, type } = openField(find.mockRejectedValueOnce(new Error('lost')));
  type('krabi');
  await pause();
  expect(shown()).toMatchObject({ hasFailed: true, suggestions: undefined });
  // A retry asks at once, without waiting for a typing pause; the old failure is cleared first,
  // which makes the field busy again.
  act(shown().retry);
  expect(shown()).toMatchObject({ hasFailed: false, isBusy: true });
  await act(async () => {});
  expect(shown()).toMatchObject({ hasFailed: false, isBusy: false, suggestions: ['krabi'] });
  type('nowhere');
  await pause();
  // An empty list is an answer, while a failure leaves the suggestions undefined.
  expect(shown()).toMatchObject({ hasFailed: false, isBusy: false, suggestions: [] });
});
