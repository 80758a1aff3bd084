import { useLayoutEffect, useState } from 'react';

/**
 * Fills a form's store once for each opening, and tells whether that is done. Draw no field before: the store still
 * holds the person who was open last, and a phone field hands back the number that it is first drawn with.
 */
export function useFilled(fill: () => void): boolean {
  const [isFilled, setFilled] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useLayoutEffect(() => {
    fill();
    setFilled(true);
  }, []);
  return isFilled;
}
