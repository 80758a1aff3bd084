import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { t } from '@/core/locale/Translations';
import { RegularExpression } from '@/core/validation/RegularExpression';
import { type DateFormField, type FormField, formField } from './formField';
import type { PassengerTypeEnum } from './PassengerTypeEnum';
import { birthDateRange, type DateRange, passportExpiryRange } from './travellerDates';

const shown = (date: string): string => DateManager.fullDatePickerFormat(date, LocaleManager.locale);

/** A date that is not accepted vanishes from its field, so the error says which ones are. */
const dateField = (labels: string, value: string, { min, max }: DateRange, context?: string): DateFormField => ({
  ...formField(labels, value, RegularExpression.regEx.any),
  errorMessage: t(`${labels}.error.message`, { context, min: shown(min), max: shown(max) }),
  minDate: min,
  maxDate: max,
});

export const birthDateField = (value: string, type: PassengerTypeEnum | undefined, lastDay?: string): DateFormField =>
  dateField('flight.passenger.detail.birth.date', value, birthDateRange(type, lastDay), type);

export const passportExpiryField = (
  value: string,
  lastDay: string | undefined,
  rest: Partial<FormField>,
): DateFormField => ({
  ...dateField('flight.passenger.detail.passport.expire', value, passportExpiryRange(lastDay)),
  ...rest,
});
