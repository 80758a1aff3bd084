import type { Fields } from '@/core/network/Fields';
import { session } from '@/core/session';

/** The name of a place in the app's language at this moment, else in English. */
export const localeName = (place: Fields): string =>
  place.text(`name_locale.${session.locale.toLowerCase()}`) || place.text('name.en');
