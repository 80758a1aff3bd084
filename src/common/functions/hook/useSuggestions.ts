import { useState } from 'react';
import { Questions } from '@/core/state/Questions';
import { useTypingPause } from './useTypingPause';

interface Answer<Suggestion> {
  readonly text: string;
  /** None after a failure. */
  readonly suggestions?: readonly Suggestion[];
}

/**
 * What is suggested for a text while it is typed. `find` is asked at each pause; it has failed when it rejects or gives
 * nothing. The last suggestions stay until newer ones have come, and are undefined before the first.
 */
export function useSuggestions<Suggestion>(
  text: string,
  find: (text: string) => Promise<readonly Suggestion[] | undefined>,
) {
  const [answer, setAnswer] = useState<Answer<Suggestion>>();
  const [questions] = useState(() => new Questions());
  const ask = async () => {
    const counts = questions.ask();
    const suggestions = await find(text).catch(() => undefined);
    if (counts()) setAnswer({ text, suggestions });
  };
  useTypingPause(text, ask);

  const retry = () => {
    setAnswer(undefined);
    void ask();
  };
  const isBusy = answer?.text !== text;
  const suggestions = answer?.suggestions;
  return { suggestions, isBusy, hasFailed: !isBusy && !suggestions, retry };
}
