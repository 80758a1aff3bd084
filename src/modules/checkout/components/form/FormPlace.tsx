import { createContext, type ReactNode, useContext, useEffect, useId, useRef, useState } from 'react';
import { View } from 'react-native';

/** Where in a form each field begins, and whether something is wrong with it. */
export type Places = Map<string, { readonly y: number; readonly isWrong: boolean }>;
export const FormPlaces = createContext<Places>(new Map());

/** A tap is over after so many milliseconds. */
const TAP = 300;

/** Holds a field of a `TravellerForm`, which can then lead to it. Lies directly in the form. */
export function FormPlace({ isWrong = false, children }: { isWrong?: boolean; children: ReactNode }) {
  const places = useContext(FormPlaces);
  const id = useId();
  const layout = useRef({ y: 0, height: 0 });
  const [minHeight, setMinHeight] = useState<number>();
  useEffect(() => {
    places.set(id, { y: layout.current.y, isWrong });
    return () => void places.delete(id);
  }, [places, id, isWrong]);
  useEffect(() => {
    if (minHeight === undefined) return;
    const timer = setTimeout(() => setMinHeight(undefined), TAP);
    return () => clearTimeout(timer);
  }, [minHeight]);
  return (
    <View
      // A tap below takes the focus away, and with it perhaps an error: the form must not move under the finger.
      onBlur={() => setMinHeight(layout.current.height)}
      onLayout={({ nativeEvent }) => {
        layout.current = nativeEvent.layout;
        places.set(id, { y: layout.current.y, isWrong });
      }}
      style={{ minHeight }}
    >
      {children}
    </View>
  );
}
