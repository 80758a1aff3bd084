import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { Platform } from 'react-native';

/** In a browser, hears the keyboard while this screen is on top and no field or dialog has the focus. */
export function useTypedKeys(onKey: (key: string) => void): void {
  const hear = useEffectEvent((event: KeyboardEvent) => {
    const hasModifier = event.ctrlKey || event.altKey || event.metaKey;
    if (hasModifier || (event.target as Element).closest?.('input, textarea, dialog')) return;
    onKey(event.key);
  });
  useFocusEffect(
    useCallback(() => {
      if (Platform.OS !== 'web') return;
      const listener = (event: KeyboardEvent) => hear(event);
      document.addEventListener('keydown', listener);
      return () => document.removeEventListener('keydown', listener);
    }, []),
  );
}
