import { useEffect, useEffectEvent, useState } from 'react';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';

/** Acts each time the typing of a text pauses, unless the text is empty. */
export function useTypingPause(text: string, act: () => unknown): void {
  const [wait] = useState(() => ConfigurationManager.getNumber('deplay.search.input') || 500);
  const onPause = useEffectEvent(act);
  useEffect(() => {
    if (!text) return;
    const timer = setTimeout(() => onPause(), wait);
    return () => clearTimeout(timer);
  }, [text, wait]);
}
