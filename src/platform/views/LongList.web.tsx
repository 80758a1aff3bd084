import {
  type ComponentRef,
  type CSSProperties,
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { ScrollView, type ScrollViewProps, useWindowDimensions } from 'react-native';
import { END, type LongListProps, START } from './LongList.types';
import { RowPlaces } from './RowPlaces';

/** The room below the drawn rows is for so many at most: a list that grows further down then changes nothing on the page. */
const ROOM = 50;

/** The height that is taken for a page that has no window yet. */
const USUAL_SCREEN = 800;

const column: CSSProperties = { display: 'flex', flexDirection: 'column' };
/** A browser keeps what is in view where it is, and would scroll after a gap that makes way for rows. */
const gap = (height: number): CSSProperties => ({ height, overflowAnchor: 'none' });

/** Makes a change of the rows, which is drawn in slices as well. */
export const changeRows = (change: () => void): void => startTransition(change);

/**
 * The list for phones draws and measures every new row in one go, which takes a slow browser several frames. Here rows
 * stand in the page's own flow, and are drawn ahead of the finger, in slices between frames.
 */
export function LongList<Row>(props: LongListProps<Row>) {
  const { ref, rows, keyOf, renderRow, rowHeight, header, footer, ...more } = props;
  const { onScroll, onStartReached, onEndReached, ...rest } = more;
  const screen = useWindowDimensions().height || USUAL_SCREEN;
  const [places] = useState(() => new RowPlaces(rowHeight));
  const [drawn, setDrawn] = useState(() => places.atStart(screen));
  const box = useRef<HTMLDivElement>(null);
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  const { current: now } = useRef({ offset: 0, top: 0, wanted: drawn, way: 1, toldEnd: '' });
  useImperativeHandle(ref, () => ({
    offset: () => now.offset,
    lastDrawn: () => now.wanted.end - 1,
    scrollToTop: () => {
      view.current?.scrollTo({ y: 0, animated: false });
      now.offset = 0; // a list that another screen covers reports no scrolling
      drawNear();
    },
  }));

  const drawNear = () => {
    const wanted =
      now.offset <= START ? places.atStart(screen) : places.around(now.offset - now.top, screen, now.wanted);
    if (wanted.first === now.wanted.first && wanted.end === now.wanted.end) return;
    now.wanted = wanted;
    startTransition(() => setDrawn(wanted));
  };
  const watchEnd = () => {
    const last = rows.at(-1);
    if (!onEndReached || !view.current || last === undefined) return;
    const { scrollHeight, scrollTop, clientHeight } = view.current.getScrollableNode() as unknown as HTMLElement;
    const end = scrollHeight - scrollTop <= clientHeight * (1 + END) ? `${rows.length} ${keyOf(last)}` : '';
    if (end === now.toldEnd) return;
    now.toldEnd = end;
    if (end) onEndReached();
  };
  const follow: ScrollViewProps['onScroll'] = (event) => {
    const { contentOffset, layoutMeasurement } = event.nativeEvent;
    if (!layoutMeasurement.width) return; // another screen covers it
    const wasAway = now.offset > START;
    const way = Math.sign(contentOffset.y - now.offset) || now.way;
    if (way > now.way) now.toldEnd = '';
    now.way = way;
    now.offset = contentOffset.y;
    drawNear();
    watchEnd();
    if (wasAway && now.offset <= START) onStartReached?.();
    onScroll?.(event);
  };

  const first = Math.min(drawn.first, rows.length);
  const measure = useEffectEvent((page: HTMLElement) => {
    if (!page.offsetWidth) return;
    for (const [n, row] of [...page.children].entries()) places.heights[first + n] = row.clientHeight;
    now.top = page.offsetTop - places.topOf(first);
    drawNear();
    watchEnd();
  });
  // A new observer reports once the browser has laid the rows out, so asking their heights costs nothing.
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are what changes the rows on the page
  useEffect(() => {
    const page = box.current;
    if (!page) return;
    const observer = new ResizeObserver(() => measure(page));
    observer.observe(page);
    return () => observer.disconnect();
  }, [drawn, rows]);

  return (
    <ScrollView {...rest} ref={view} onScroll={follow} scrollEventThrottle={16} showsVerticalScrollIndicator={false}>
      {header}
      <div style={gap(places.topOf(first))} />
      <div ref={box}>
        {rows.slice(first, drawn.end).map((row) => (
          <div key={keyOf(row)} style={column}>
            {renderRow(row)}
          </div>
        ))}
      </div>
      <div style={gap(Math.min(ROOM, Math.max(0, rows.length - drawn.end)) * rowHeight)} />
      {footer}
    </ScrollView>
  );
}
