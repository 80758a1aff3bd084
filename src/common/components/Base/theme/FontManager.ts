import { CM } from './CM';

const offset = 1;
const size = (design: number) => CM.font(design + offset);

/** The named text sizes, fixed for the run at the window's first size. */
export const FontManager = {
  extraLarge: size(48),
  large: size(32),
  extraHeader: size(28),
  header: size(24),
  text: size(22),
  body: size(20),
  remark: size(18),
  small: size(16),
  textSmall: size(14),
  extraSmall: size(14),
  bage: size(12),
  extraBage: size(12),
};
export type FontSize = keyof typeof FontManager;

/** Face and weight of a text. The faces themselves are in `fonts`. */
export const fontStyles = {
  regular: { fontFamily: 'NotoSans_Regular', fontWeight: '400' },
  medium: { fontFamily: 'NotoSans_Medium', fontWeight: '500' },
  semibold: { fontFamily: 'NotoSans_SemiBold', fontWeight: '600' },
  bold: { fontFamily: 'NotoSans_Bold', fontWeight: '600' },
} as const;
export type FontWeight = keyof typeof fontStyles;
