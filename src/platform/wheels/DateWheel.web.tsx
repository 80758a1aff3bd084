/*
 * Splits a date into day, month and year, one wheel for each, and puts it together again at every
 * turn. It holds no state: the wheels follow the `value` that the parent passes after `onChange`.
 */
import type { DateWheelProps } from './DateWheel.types';
import { Wheel, Wheels } from './Wheel.web';

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
/**
 * Day 0 of the next month is the last of this one: for 2024 and month 1, February, that gives 29.
 */
const lastDay = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

/** Three wheels, for the day, the month and the year, that offer only dates within the limits. */
export function DateWheel({ value, min, max, locale, onChange, ...props }: DateWheelProps) {
  const first = min ?? new Date(1900, 0, 1);
  const last = max ?? new Date(new Date().getFullYear() + 50, 11, 31);
  const [year, month, day] = [value.getFullYear(), value.getMonth(), value.getDate()];
  // A value before the first year counts as lying in it, so the lower limit still narrows the
  // months.
  const isFirstYear = year <= first.getFullYear();
  const isLastYear = year >= last.getFullYear();
  const isFirstMonth = isFirstYear && month <= first.getMonth();
  const isLastMonth = isLastYear && month >= last.getMonth();

  const turn = (toYear: number, toMonth: number, toDay: number) => {
    // Without the smaller day, a turn from 31 January to February 2025 would roll over into 3
    // March; so it gives the 28th.
    const date = new Date(toYear, toMonth, Math.min(toDay, lastDay(toYear, toMonth)));
    // A turn of the year or the month can leave the limits although each wheel offers only fitting
    // numbers, so the whole date is held to them here.
    onChange(date < first ? first : date > last ? last : date);
  };
  const monthName = new Intl.DateTimeFormat(locale, { month: 'short' });
  return (
    <Wheels fontFamily={props.fontFamily}>
      <Wheel
        label={props.day}
        value={day}
        values={range(isFirstMonth ? first.getDate() : 1, isLastMonth ? last.getDate() : lastDay(year, month))}
        text={String}
        color={props.color}
        onChange={(to) => turn(year, month, to)}
      />
      <Wheel
        label={props.month}
        value={month}
        values={range(isFirstYear ? first.getMonth() : 0, isLastYear ? last.getMonth() : 11)}
        text={(each) => monthName.format(new Date(2000, each))}
        color={props.color}
        onChange={(to) => turn(year, to, day)}
      />
      <Wheel
        label={props.year}
        value={year}
        values={range(first.getFullYear(), last.getFullYear())}
        text={String}
        color={props.color}
        onChange={(to) => turn(to, month, day)}
      />
    </Wheels>
  );
}
