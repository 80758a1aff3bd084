/*
 * Draws a scrolling column of numbers whose middle row is the chosen one. Scrolling, clicks and
 * keys all end in `turn`, which reports a new value to the parent; the value that comes back then
 * scrolls the list to its row. The styles and the scroll arithmetic share the same row height, so
 * both have to change together.
 */
import { type CSSProperties, type KeyboardEvent, type ReactNode, useLayoutEffect, useRef } from 'react';

const ROW = 44;
const ROWS = 5;
/**
 * Milliseconds without a scroll event after which the wheel counts as resting.
 */
const REST = 120;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Wheels beside each other, with a band behind what is chosen. */
export const Wheels = ({ fontFamily, children }: { fontFamily: string; children: ReactNode }) => (
  <div style={{ ...styles.wheels, fontFamily }}>
    <div style={styles.middle} />
    {children}
  </div>
);

type WheelProps = {
  label: string;
  value: number;
  values: readonly number[];
  /** How a value is written. */
  text?: (value: number) => string;
  /** The colour of the value that is chosen. */
  color: string;
  onChange: (value: number) => void;
};

/** One wheel of a browser's picker, for fingers, wheels and keys. */
export function Wheel({ label, value, values, text = twoDigits, color, onChange }: WheelProps) {
  const list = useRef<HTMLDivElement>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const index = values.indexOf(value);
  const isDrawn = useRef(false);

  useLayoutEffect(() => {
    // The first placing is instant, so a wheel does not run through its rows when it appears;
    // later ones glide. A value that is not offered has index -1, and the browser keeps the offset
    // at 0.
    list.current?.scrollTo({ top: index * ROW, behavior: isDrawn.current ? 'smooth' : 'instant' });
    isDrawn.current = true;
  }, [index]);
  // A wheel that is gone must not report a value from a timer still running.
  useLayoutEffect(() => () => clearTimeout(rest.current), []);

  const turn = (to: number) => {
    // Steps beyond either end stop at the last row there. With no values at all `next` is
    // undefined, and nothing is reported.
    const next = values[Math.min(Math.max(to, 0), values.length - 1)];
    // The gliding above raises scroll events too. They end on the row already chosen, and this
    // check keeps them from reporting it again.
    if (next !== undefined && next !== value) onChange(next);
  };
  const onScroll = () => {
    // Each event starts the wait anew, so only the resting place counts: an offset of 100 is 2.27
    // rows, which rounds to row 2.
    clearTimeout(rest.current);
    rest.current = setTimeout(() => turn(Math.round((list.current?.scrollTop ?? 0) / ROW)), REST);
  };
  const onKeyDown = (event: KeyboardEvent) => {
    const step = { ArrowUp: -1, ArrowDown: 1, PageUp: -4, PageDown: 4 }[event.key];
    if (!step) return;
    // Otherwise the browser would scroll by the same key as well.
    event.preventDefault();
    turn(index + step);
  };

  return (
    <div
      role="spinbutton"
      tabIndex={0}
      aria-label={label}
      aria-valuenow={value}
      aria-valuetext={text(value)}
      onKeyDown={onKeyDown}
      style={styles.wheel}
    >
      <div ref={list} tabIndex={-1} onScroll={onScroll} style={styles.rows}>
        {values.map((each) => (
          // biome-ignore lint/a11y/useKeyWithClickEvents: the wheel itself takes the keys
          // biome-ignore lint/a11y/noStaticElementInteractions: the wheel itself is the control
          <div
            key={each}
            onClick={() => turn(values.indexOf(each))}
            style={{ ...styles.row, ...(each === value ? { color } : styles.other) }}
          >
            {text(each)}
          </div>
        ))}
      </div>
    </div>
  );
}

const fade = 'linear-gradient(transparent, #000 35%, #000 65%, transparent)';
/**
 * Five rows of 44 make a box of 220, and the padding of 88 above and below lets the first and the
 * last row reach the middle. So an offset of `index * ROW` puts that row on the band.
 */
const styles = {
  wheels: { position: 'relative', display: 'flex', alignItems: 'center', justifyContent: 'center', fontSize: 22 },
  middle: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: ((ROWS - 1) / 2) * ROW,
    height: ROW,
    borderRadius: 12,
    background: '#F2F4F8',
  },
  wheel: { position: 'relative', width: 88, borderRadius: 12 },
  rows: {
    height: ROWS * ROW,
    boxSizing: 'border-box',
    padding: `${((ROWS - 1) / 2) * ROW}px 0`,
    overflowY: 'auto',
    scrollbarWidth: 'none',
    scrollSnapType: 'y mandatory',
    maskImage: fade,
  },
  row: {
    height: ROW,
    lineHeight: `${ROW}px`,
    textAlign: 'center',
    scrollSnapAlign: 'center',
    cursor: 'pointer',
  },
  other: { opacity: 0.55 },
} satisfies Record<string, CSSProperties>;
