import { useState } from 'react';

/**
 * A state that the view may change by itself, until its owner gives another value: that one is taken over, if the view
 * does not hold on to its own for now.
 */
export function useGivenState<Value>(value: Value, isKept = false) {
  const [given, setGiven] = useState(value);
  const [own, setOwn] = useState(value);
  if (isKept || given === value) return [own, setOwn] as const;
  setGiven(value);
  setOwn(value);
  return [value, setOwn] as const;
}
