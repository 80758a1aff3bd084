import type { DateWheelProps } from './DateWheel.types';
import { Wheel } from './Wheel';

/** Old days go by the phone's clock of today in JavaScript and by that of their time in the picker: at noon both agree. */
const atNoon = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), 12);

export const DateWheel = ({ locale, value, min, max, ...props }: DateWheelProps) => (
  <Wheel
    {...props}
    mode="date"
    locale={locale === 'th' ? 'th' : undefined}
    value={atNoon(value)}
    min={min && atNoon(min)}
    max={max && atNoon(max)}
  />
);
