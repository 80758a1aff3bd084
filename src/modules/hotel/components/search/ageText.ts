import { t } from '@/core/locale/Translations';

/** "5 years"; the first age stands for babies too: "0-1 years". */
export const ageText = (age: number): string =>
  t('hotel.select.age.year.old', age === 1 ? { age, context: 'form', from: 0 } : { age });
