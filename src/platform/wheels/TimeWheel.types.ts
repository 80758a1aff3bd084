import type { WheelProps } from './Wheel.types';

/** `value`, `min` and `max` are dates with a time; only the time is changed. */
export interface TimeWheelProps extends WheelProps {
  /** Minutes between two times that can be chosen. */
  step: number;
  /** What a browser's screen reader calls the wheels. */
  hour: string;
  minute: string;
}
