/*
 * Builds the date fields of the traveller forms: a plain form field, joined with the range that
 * suits the traveller or the trip. The range goes into the error text and the picker's limits,
 * while the pattern looks only at how the value begins.
 */
import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { t } from '@/core/locale/Translations';
import { type DateFormField, type FormField, formField } from './formField';
import type { PassengerTypeEnum } from './PassengerTypeEnum';
import { birthDateRange, type DateRange, passportExpiryRange } from './travellerDates';

const shown = (date: string): string => DateManager.fullDatePickerFormat(date, LocaleManager.locale);

/** What is typed and not accepted stays as it was typed: "12/05/2533". */
const ACCEPTED = /^\d{4}-/;

/** The error says which dates are accepted. */
const dateField = (labels: string, value: string, { min, max }: DateRange, context?: string): DateFormField => ({
  ...formField(labels, value, ACCEPTED, { strict: true }),
  errorMessage: t(`${labels}.error.message`, { context, min: shown(min), max: shown(max) }),
  minDate: min,
  maxDate: max,
});

/**
 * The kind chooses both the range and the wording of the error. An adult whose trip ends on 10
 * June 2030 may be born up to 10 June 2018; an undefined kind gets the same range.
 */
export const birthDateField = (
  value: string,
  type: PassengerTypeEnum | undefined,
  lastDay?: string,
): DateFormField => ({
  ...dateField('flight.passenger.detail.birth.date', value, birthDateRange(type, lastDay), type),
  isBirthDate: true,
});

/**
 * What the caller passes in rest is spread last and wins: with required false an empty date is
 * ready, yet a wrong one still is not.
 */
export const passportExpiryField = (
  value: string,
  lastDay: string | undefined,
  rest: Partial<FormField>,
): DateFormField => ({
  ...dateField('flight.passenger.detail.passport.expire', value, passportExpiryRange(lastDay)),
  ...rest,
});
