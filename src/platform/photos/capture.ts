import type { View } from 'react-native';
import { settle } from '../settle';

/** A picture of a view, to save or share; a browser has no files, so there it is a data address. */
export const capture = (view: React.RefObject<React.ComponentRef<typeof View> | null>, format: 'png' | 'jpg') =>
  settle<string | null>(
    async () => {
      const { captureRef } = await import('react-native-view-shot');
      return captureRef(view, { format, quality: 1, result: process.env.EXPO_OS === 'web' ? 'data-uri' : 'tmpfile' });
    },
    null,
    15_000,
  );
