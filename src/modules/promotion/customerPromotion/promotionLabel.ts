import type { CustomerPromotion } from './CustomerPromotion';

const usual = {
  'page.title': 'first.sign.up.promotion.tile',
  'page.description': 'first.sign.up.promotion.description',
  'page.input.placeholder': 'first.sign.up.promotion.input.placeholder',
  'page.input.apply.button': 'first.sign.up.promotion.apply.code.button',
  'page.input.error.message': 'first.sign.up.promotion.error.message',
  'page.guidance': 'first.sign.up.promotion.guidance',
  'page.sticky.success': 'first.sign.up.promotion.join.success',
  'page.sticky.fail': 'first.sign.up.promotion.join.fail',
} as const;
export type PromotionPlace = keyof typeof usual;

/** The key of the text at a place of a promotion's screen: its own, or else the usual one. */
export const promotionLabel = (promotion: CustomerPromotion | undefined, place: PromotionPlace): string =>
  promotion?.data.get(place) || usual[place];
