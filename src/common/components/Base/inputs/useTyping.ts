import { useEffect, useRef, useState } from 'react';
import { useGivenState } from '@/common/functions/hook/useGivenState';

/** The buttons of forms that are there now. */
let buttons = 0;

/** Called by a form's button that follows what is being typed: while it is there, fields report every change. */
export function useLiveTyping(): void {
  useEffect(() => {
    buttons++;
    return () => {
      buttons--;
    };
  }, []);
}

/** The text of a field that reports when it is left. Until then it shows what is typed, whatever its owner makes of it. */
export function useTyping(given: string, report: (text: string) => void) {
  const [focused, setFocused] = useState(false);
  const [changed, setChanged] = useState(false);
  const isTyping = focused && changed;
  const [text, setText] = useGivenState(given, isTyping);
  /** What was typed since the field got the focus. A busy phone may draw it only after the field was left. */
  const typed = useRef<string>(undefined);
  const submit = () => report(typed.current ?? text);
  return {
    text,
    focused,
    /** The text is not finished: nothing should be said about it yet. */
    isTyping,
    focus() {
      setFocused(true);
      setChanged(false);
      typed.current = undefined;
    },
    type(next: string) {
      setChanged(true);
      setText(next);
      typed.current = next;
      if (buttons > 0) report(next);
    },
    /** Hands the text over where something else than leaving the field asks for it. */
    submit,
    leave() {
      setFocused(false);
      submit();
    },
  };
}
