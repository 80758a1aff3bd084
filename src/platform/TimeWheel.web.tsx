/*
 * Lets a browser pick a time with two scrolling columns, where the phone builds use the system's
 * picker. The parent holds the chosen time: each turn builds a new Date and hands it to
 * `onChange`, and the wheels move on when `value` comes back changed. The hour wheel offers hours
 * that have at least one allowed minute, and the minute wheel depends on the chosen hour.
 * Scrolling, clicks and keys all end in the same `turn`.
 */
import { type CSSProperties, type KeyboardEvent, useLayoutEffect, useRef } from 'react';
import type { TimeWheelProps } from './TimeWheel.types';

/**
 * Pixels. The wheel is 5 * 44 = 220 high with 88 of padding above and below, so the first and last
 * rows can also reach the middle, and row n rests there at a scrollTop of n * 44.
 */
const ROW = 44;
const ROWS = 5;
const REST = 120;

const twoDigits = (value: number) => String(value).padStart(2, '0');
/**
 * The end is left out: numbers(60, 15) gives 0, 15, 30, 45.
 */
const numbers = (end: number, step: number) =>
  Array.from({ length: Math.ceil(end / step) }, (_, index) => index * step);

/** Two wheels, for the hour and the minute, that offer only times within the limits. */
export function TimeWheel({ value, min, max, step, onChange, hour, minute, color, fontFamily }: TimeWheelProps) {
  // Keeps the day of `value` and sets the seconds to zero, so a `min` of 10:30:20 rules out 10:30.
  const at = (hours: number, minutes: number) =>
    new Date(value.getFullYear(), value.getMonth(), value.getDate(), hours, minutes);
  const minutesOf = (hours: number) =>
    numbers(60, step).filter((minutes) => {
      const time = at(hours, minutes);
      return (!min || time >= min) && (!max || time <= max);
    });
  const [hours, minutes] = [value.getHours(), value.getMinutes()];

  const turnHour = (to: number) => {
    // The minute moves to the next one offered, or else to the last: from 10:45 with a `max` of
    // 11:30 and a step of 15, turning to 11 gives 11:30.
    const offered = minutesOf(to);
    onChange(at(to, offered.find((each) => each >= minutes) ?? offered.at(-1) ?? 0));
  };
  const look = { color, fontFamily };
  return (
    <div style={{ ...styles.wheels, fontFamily }}>
      <div style={styles.middle} />
      <Wheel
        {...look}
        label={hour}
        value={hours}
        values={withValue(
          numbers(24, 1).filter((each) => minutesOf(each).length > 0),
          hours,
        )}
        onChange={turnHour}
      />
      <Wheel
        {...look}
        label={minute}
        value={minutes}
        values={withValue(minutesOf(hours), minutes)}
        onChange={(to) => onChange(at(hours, to))}
      />
    </div>
  );
}

/** A time that was chosen by rule may lie between those that are offered. */
const withValue = (values: number[], value: number) =>
  values.includes(value) ? values : [...values, value].sort((a, b) => a - b);

type WheelProps = {
  label: string;
  value: number;
  values: readonly number[];
  color: string;
  onChange: (value: number) => void;
};

function Wheel({ label, value, values, color, onChange }: WheelProps) {
  const list = useRef<HTMLDivElement>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const index = values.indexOf(value);
  const isDrawn = useRef(false);

  useLayoutEffect(() => {
    // The first draw jumps to the value, later changes glide. The scrolling this causes ends on
    // the chosen row, where `turn` finds nothing new to report.
    list.current?.scrollTo({ top: index * ROW, behavior: isDrawn.current ? 'smooth' : 'instant' });
    isDrawn.current = true;
  }, [index]);
  useLayoutEffect(() => () => clearTimeout(rest.current), []);

  const turn = (to: number) => {
    // Steps past an end stop there: PageDown from index 22 of 24 hours gives 23.
    const next = values[Math.min(Math.max(to, 0), values.length - 1)];
    if (next !== undefined && next !== value) onChange(next);
  };
  const onScroll = () => {
    clearTimeout(rest.current);
    // Every scroll event starts the wait anew, so only the row where the wheel comes to rest
    // counts: a scrollTop of 100 is row 2.
    rest.current = setTimeout(() => turn(Math.round((list.current?.scrollTop ?? 0) / ROW)), REST);
  };
  const onKeyDown = (event: KeyboardEvent) => {
    // Other keys give undefined and keep their usual effect, so Tab still leaves the wheel.
    const step = { ArrowUp: -1, ArrowDown: 1, PageUp: -4, PageDown: 4 }[event.key];
    if (!step) return;
    event.preventDefault();
    turn(index + step);
  };

  return (
    <div
      ref={list}
      role="spinbutton"
      tabIndex={0}
      aria-label={label}
      aria-valuenow={value}
      aria-valuetext={twoDigits(value)}
      onScroll={onScroll}
      onKeyDown={onKeyDown}
      style={styles.wheel}
    >
      {values.map((each) => (
        // biome-ignore lint/a11y/useKeyWithClickEvents: the wheel itself takes the keys
        // biome-ignore lint/a11y/noStaticElementInteractions: the wheel itself is the control
        <div
          key={each}
          onClick={() => turn(values.indexOf(each))}
          style={{ ...styles.row, ...(each === value ? { color } : styles.other) }}
        >
          {twoDigits(each)}
        </div>
      ))}
    </div>
  );
}

const fade = 'linear-gradient(transparent, #000 35%, #000 65%, transparent)';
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
  wheel: {
    position: 'relative',
    width: 88,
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
