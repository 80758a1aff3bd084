import { useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type Offset = { contentOffset: { y: number } };
type Step<Context> = (event: Offset, context: Context) => void;
export type DragHandlers<Context> = { onBeginDrag: Step<Context>; onScroll: Step<Context>; onEndDrag: Step<Context> };

/** Scrolling that rests for so long (ms) has ended. */
const REST = 150;

/** A browser tells of no drags, and a wheel or a key makes none: scrolling without a rest or a turn counts as one. */
export function useBrowserDrags<Context extends object>(handlers: DragHandlers<Context>) {
  const [state] = useState(() => ({ y: 0, way: 0, context: {} as Context, end: undefined as undefined | number }));
  useEffect(() => () => clearTimeout(state.end), [state]);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const way = Math.sign(nativeEvent.contentOffset.y - state.y) || state.way;
    if (state.end === undefined || way !== state.way)
      handlers.onBeginDrag({ contentOffset: { y: state.y } }, state.context);
    state.way = way;
    clearTimeout(state.end);
    state.end = window.setTimeout(() => {
      state.end = undefined;
      handlers.onEndDrag(nativeEvent, state.context);
    }, REST);
    state.y = nativeEvent.contentOffset.y;
    handlers.onScroll(nativeEvent, state.context);
  };
}
