import type { Fields } from '@/core/network/Fields';

/** Where an entry stands in its list; one without a place stands last. */
export const orderOf = (fields: Fields): number => fields.number('order') || 9999;
