/*
 * Checks which picture `pictureFor` picks for the locale "th". The match is case-sensitive, and
 * "th.png/" keeps its ending because an extension may hold no slash, so both rows fall back to the
 * first picture.
 */
import { expect, test } from 'vitest';
import { ImageContent, pictureFor } from './ImageContent';

test.each([
  [['promo_en.png', 'promo_th.png'], 'promo_th.png'],
  [['promo_en.png', 'promo_fr.png'], 'promo_en.png'],
  [['first.png', 'promo_TH.png'], 'first.png'],
  [['first.png', 'bannerth'], 'bannerth'],
  [['first.png', 'banner.th.png'], 'banner.th.png'],
  [['first.png', 'th.png/'], 'first.png'],
  [[undefined, 'promo_th.png'], 'promo_th.png'],
  [[], ''],
])('of %j a Thai screen shows %j', (names, expected) => {
  // The name doubles as the address, so the result tells which picture was picked.
  const pictures = names.map((name) => new ImageContent({ attributes: { name, url: name } }));
  expect(pictureFor('th', pictures)).toBe(expected);
});
