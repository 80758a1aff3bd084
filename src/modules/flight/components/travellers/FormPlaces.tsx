import { createContext, type ReactNode, useContext, useEffect, useId, useRef } from 'react';
import { View } from 'react-native';

/** Where in a form each field begins, and whether something is wrong with it. */
export type Places = Map<string, { readonly y: number; readonly isWrong: boolean }>;
export const FormPlaces = createContext<Places>(new Map());

/** Holds a field of a `TravellerForm`, which can then lead to it. Lies directly in the form. */
export function Field({ isWrong = false, children }: { isWrong?: boolean; children: ReactNode }) {
  const places = useContext(FormPlaces);
  const id = useId();
  const y = useRef(0);
  useEffect(() => {
    places.set(id, { y: y.current, isWrong });
    return () => void places.delete(id);
  }, [places, id, isWrong]);
  return (
    <View
      onLayout={({ nativeEvent }) => {
        y.current = nativeEvent.layout.y;
        places.set(id, { y: y.current, isWrong });
      }}
    >
      {children}
    </View>
  );
}
