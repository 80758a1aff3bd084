import { useEffect, useEffectEvent, useState } from 'react';
import type { TourResult } from '../api/TourAPIServices';

interface Outcome<Data> {
  readonly data?: Data;
  readonly isLoading: boolean;
  readonly isError: boolean;
  /** The call failed, and nothing is known of what was asked for. */
  readonly isUnanswered: boolean;
}
interface Loader<Data> extends Outcome<Data> {
  readonly retry: () => void;
}

const LOADING = { isLoading: true, isError: false, isUnanswered: false };

/**
 * Runs a call while a screen is shown, and again when a watched value changes. `onDone` gets a
 * success before the screen is drawn with it. What comes after a newer run, or after the screen has closed, is dropped.
 */
export function useTourQuery<Data>(
  call: () => Promise<TourResult<Data>>,
  onDone: ((data: Data) => void) | undefined,
  watched: readonly (string | number)[],
): Loader<Data> {
  const [state, setState] = useState<Outcome<Data>>(LOADING);
  const [attempt, setAttempt] = useState(0);
  const ask = useEffectEvent(call);
  const done = useEffectEvent((data: Data) => onDone?.(data));
  const question = JSON.stringify([attempt, ...watched]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question is what starts another run
  useEffect(() => {
    let counts = true;
    setState(({ data }) => ({ data, ...LOADING }));
    void ask().then((result) => {
      if (!counts) return;
      if (!result.error) done(result.data);
      const { error: isError, isUnanswered } = result;
      setState(({ data }) => ({ data: result.data ?? data, isLoading: false, isError, isUnanswered }));
    });
    return () => {
      counts = false;
    };
  }, [question]);
  return { ...state, retry: () => setAttempt(attempt + 1) };
}

/** The same for two calls, which count only together. */
export function useTourSearch<First, Second>(
  calls: () => readonly [Promise<TourResult<First>>, Promise<TourResult<Second>>],
  onDone: ((data: readonly [First, Second]) => void) | undefined,
  watched: readonly (string | number)[],
): Loader<readonly [First, Second]> {
  const both = async (): Promise<TourResult<readonly [First, Second]>> => {
    const [first, second] = await Promise.all(calls());
    if (first.error) return first;
    return second.error ? second : { ...first, data: [first.data, second.data] };
  };
  return useTourQuery(both, onDone, watched);
}
