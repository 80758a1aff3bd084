import type { TimeWheelProps } from './TimeWheel.types';
import { Wheel } from './Wheel';

type Step = 1 | 2 | 3 | 4 | 5 | 6 | 10 | 12 | 15 | 20 | 30;

// A language that writes times with 24 hours.
export const TimeWheel = ({ step, ...props }: TimeWheelProps) => (
  <Wheel {...props} mode="time" locale="th" minuteInterval={step as Step} />
);
