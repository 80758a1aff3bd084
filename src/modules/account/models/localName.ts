import type { Fields } from '@/core/network/Fields';
import { session } from '@/core/session';

/** The name in the app's language at this moment: Thai under "name", the others under "name_en" and its like. */
export const localName = (fields: Fields): string | undefined =>
  session.locale === 'th'
    ? fields.optionalText('name')
    : fields.text(`name_${session.locale}`) || fields.optionalText('name_en');
