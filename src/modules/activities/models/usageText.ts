/*
 * Words the time in which a ticket can be used. Redeem dates come first; without them, a validity
 * that mentions "duration" gets a translated line, other text is shown as it came, and no text at
 * all gives the fixed-date line.
 */
import { DateManager } from '@/core/locale/DateManager';
import { readDate } from '@/core/locale/readDate';
import { t } from '@/core/locale/Translations';
import { localeMain } from '../locale/discovery';
import type { ActivityPackage } from './ActivityPackage';

type Validity = Pick<ActivityPackage, 'redeemStart' | 'redeemEnd' | 'ticketValidity'>;

/**
 * An unreadable date counts as missing here: with a valid end beside it the end's line is used,
 * and with neither the text is empty.
 */
function redeemRangeDisplay({ redeemStart, redeemEnd }: Validity, locale: string): string {
  const [start, end] = [redeemStart, redeemEnd]
    .map(readDate)
    .map((date) => (DateManager.isValid(date) ? DateManager.fullDateFormat(date, locale) : ''));
  if (start && end) return t(localeMain.redeemStartEnd, { start, end });
  if (start) return t(localeMain.redeemStart, { start });
  return end ? t(localeMain.redeemEnd, { end }) : '';
}

/** When a package's ticket can be used. */
export function usageText(validity: Validity, locale: string): string {
  const { redeemStart, redeemEnd, ticketValidity } = validity;
  if (redeemStart || redeemEnd) return redeemRangeDisplay(validity, locale);
  if (!ticketValidity) return t(localeMain.redeemFixedDate);
  return /duration/i.test(ticketValidity) ? t(localeMain.redeemDuration) : ticketValidity;
}
