import { NumberFormat } from '@/core/locale/NumberFormat';
import { t } from '@/core/locale/Translations';

/** "1,250" */
export const wholePoints = (count: number): string => NumberFormat.numberWithCommas(count, false);

/** "Point" or "Points" */
export const pointDisplayWithoutNumber = (count: number): string =>
  t(Math.abs(count) === 1 ? 'kudora.unit.point.singular' : 'kudora.unit.point');

/** "1,250 Points" */
export const pointDisplay = (count: number): string => `${wholePoints(count)} ${pointDisplayWithoutNumber(count)}`;
