import { useState } from 'react';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { CalendarControl, CalendarControlProvider } from './calendar/CalendarControl';
import { DateRangePicker, type DateRangePickerProps } from './calendar/DateRangePicker';

/** What callers pass with the route. Only `dataStore` is required. */
export type CalendarParams = Pick<DateRangePickerProps, 'dataStore'> &
  Partial<Omit<DateRangePickerProps, 'onClose' | 'subtitleIcon'>> & {
    /** One date is chosen, not two. */
    isOneWay?: boolean;
    /** "flight" lets the traveller switch between one date and two. */
    type?: 'default' | 'flight';
  };
type Props = { route: { params?: object }; navigation: { goBack: () => void; isFocused: () => boolean } };

/** The screen on which travellers choose their dates, for every product. */
export function Calendar({ route, navigation }: Props) {
  const params = route.params as CalendarParams;
  const [control] = useState(() => new CalendarControl(params.isOneWay, params.type));
  const [lang] = useState(params.lang || LocaleManager.locale || 'en');
  return (
    <CalendarControlProvider value={control}>
      <DateRangePicker
        {...params}
        lang={lang}
        limitMonth={params.limitMonth ?? 18}
        dataDescription={params.dataDescription ?? {}}
        onClose={() => navigation.isFocused() && navigation.goBack()} // the button may be pressed twice
      />
    </CalendarControlProvider>
  );
}
