import { type ComponentRef, type ReactNode, useEffect, useReducer, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useReducedMotion } from '@/common/functions/hook/useReducedMotion';
import { Inert } from '../layout/Inert';

type Page = { readonly key: string; readonly content: ReactNode };

type Props = {
  pages: readonly Page[];
  index: number;
  /** A swipe has turned to another page. The pages go back unless `index` follows. */
  onTurn: (index: number) => void;
  /** Follows the pages as they move. */
  offset: Animated.Value;
  width: number;
  onWidth: (width: number) => void;
  swipeEnabled: boolean;
  /** Draws a page only when it first comes into view. */
  lazy?: boolean;
};

const isWeb = Platform.OS === 'web';
/** Pages that have not moved for so long (ms) are at rest. */
const REST = 60;
/** A busy phone may hold pages up for longer (ms) on the way to where they were sent. */
const REST_UNDER_WAY = 2000;

/** The pages to draw: the one in view first, the others right after it, or when they come into view. */
function useDrawn({ pages, index, lazy }: Props) {
  const [drawn, setDrawn] = useState<readonly string[]>([]);
  const [isFirst, setFirst] = useState(true);
  useEffect(() => setFirst(false), []);
  const current = pages[index]?.key;
  if (current !== undefined && !drawn.includes(current)) setDrawn([...drawn, current]);
  return {
    isDrawn: ({ key }: Page) => drawn.includes(key) || (!lazy && !isFirst),
    /** `place` is an index with a fraction. */
    drawAround(place: number) {
      const more = [pages[Math.floor(place)], pages[Math.ceil(place)]].flatMap((page) => page?.key ?? []);
      if (lazy && more.some((key) => !drawn.includes(key))) setDrawn([...new Set([...drawn, ...more])]);
    },
  };
}

/** Pages side by side, of which one is in view. */
export function Pager(props: Props) {
  const { pages, index, onTurn, offset, width, onWidth, swipeEnabled } = props;
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  const isReduced = useReducedMotion();
  const { isDrawn, drawAround } = useDrawn(props);
  const [start] = useState({ x: index * width, y: 0 });
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  /** Where the pages rest, or were last sent. */
  const rest = useRef({ index: 0, width: 0, isUnderWay: false });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  useEffect(() => {
    const isResized = rest.current.width !== width;
    if (!isResized && rest.current.index === index) return;
    rest.current = { index, width, isUnderWay: !isResized };
    clearTimeout(timer.current);
    view.current?.scrollTo({ x: index * width, animated: !isResized && !isReduced });
  });

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser puts what another screen covers back to its start, and does not tell when it returns.
    if (!nativeEvent.layoutMeasurement.width) return offset.setValue(index * width);
    const place = nativeEvent.contentOffset.x / width;
    drawAround(place);
    clearTimeout(timer.current);
    const nearest = Math.round(place);
    if (nearest === rest.current.index) rest.current.isUnderWay = false;
    if (nearest === rest.current.index || Math.abs(place - nearest) * width > 1) return;
    timer.current = setTimeout(
      () => {
        rest.current = { index: nearest, width, isUnderWay: false };
        onTurn(nearest);
        redraw(); // otherwise the pages would stay when the caller keeps its index
      },
      rest.current.isUnderWay ? REST_UNDER_WAY : REST,
    );
  };

  return (
    <Animated.ScrollView
      ref={view}
      horizontal
      pagingEnabled
      scrollEnabled={isWeb || swipeEnabled}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentOffset={start}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver: !isWeb,
        listener: follow,
      })}
      onLayout={({ nativeEvent }) => nativeEvent.layout.width && onWidth(nativeEvent.layout.width)}
      style={isWeb && (swipeEnabled ? inBrowser : fixedInBrowser)}
    >
      {pages.map((page, n) => (
        <Inert key={page.key} inert={n !== index} style={[styles.page, { width }]}>
          {isDrawn(page) && page.content}
        </Inert>
      ))}
    </Animated.ScrollView>
  );
}

// Otherwise a browser takes a swipe on the first page for its "back".
const inBrowser = { overscrollBehaviorX: 'contain' } as ViewStyle;
const fixedInBrowser = { overflowX: 'hidden', touchAction: 'pan-y' } as ViewStyle;

const styles = StyleSheet.create({ page: { height: '100%' } });
