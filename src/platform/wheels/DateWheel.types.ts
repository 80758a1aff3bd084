import type { WheelProps } from './Wheel.types';

export interface DateWheelProps extends WheelProps {
  /** The language of the app: "th". */
  locale: string;
  /** What a browser's screen reader calls the wheels. */
  day: string;
  month: string;
  year: string;
}
