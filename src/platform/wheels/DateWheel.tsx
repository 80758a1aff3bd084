import type { DateWheelProps } from './DateWheel.types';
import { Wheel } from './Wheel';

export const DateWheel = ({ locale, ...props }: DateWheelProps) => (
  <Wheel {...props} mode="date" locale={locale === 'th' ? 'th' : undefined} />
);
