/*
 * Works out which hours and minutes the limits and the step leave open, and builds each chosen
 * time on the day of `value`. The parent holds the time; a turn only reports a new one.
 */
import type { TimeWheelProps } from './TimeWheel.types';
import { Wheel, Wheels } from './Wheel.web';

/**
 * For 60 and a step of 15 it gives 0, 15, 30 and 45; the end itself is left out.
 */
const numbers = (end: number, step: number) =>
  Array.from({ length: Math.ceil(end / step) }, (_, index) => index * step);

/** Two wheels, for the hour and the minute, that offer only times within the limits. */
export function TimeWheel({ value, min, max, step, onChange, hour, minute, color, fontFamily }: TimeWheelProps) {
  const at = (hours: number, minutes: number) =>
    new Date(value.getFullYear(), value.getMonth(), value.getDate(), hours, minutes);
  const minutesOf = (hours: number) =>
    numbers(60, step).filter((minutes) => {
      // Whole dates are compared, so `min` and `max` have to be on the day of `value` to limit
      // just its hours.
      const time = at(hours, minutes);
      return (!min || time >= min) && (!max || time <= max);
    });
  const [hours, minutes] = [value.getHours(), value.getMinutes()];

  const turnHour = (to: number) => {
    const offered = minutesOf(to);
    // Takes the next offered minute, or else the last: from 9:45 to hour 10 with a `max` of 10:30
    // and a step of 15, it gives 10:30.
    onChange(at(to, offered.find((each) => each >= minutes) ?? offered.at(-1) ?? 0));
  };
  return (
    <Wheels fontFamily={fontFamily}>
      <Wheel
        color={color}
        label={hour}
        value={hours}
        values={withValue(
          numbers(24, 1).filter((each) => minutesOf(each).length > 0),
          hours,
        )}
        onChange={turnHour}
      />
      <Wheel
        color={color}
        label={minute}
        value={minutes}
        values={withValue(minutesOf(hours), minutes)}
        onChange={(to) => onChange(at(hours, to))}
      />
    </Wheels>
  );
}

/** A time that was chosen by rule may lie between those that are offered. */
const withValue = (values: number[], value: number) =>
  values.includes(value) ? values : [...values, value].sort((a, b) => a - b);
