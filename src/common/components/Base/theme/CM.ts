import { Dimensions, Platform } from 'react-native';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL } from '@/core/constants';

/** The screen that every size of the design is drawn on. */
const DESIGN = { width: 390, height: 844 };

const windowSize = () => Dimensions.get('window');

function scale(): number {
  const { width, height } = windowSize();
  if (!width || !height) return 1; // a page without a window yet: sizes fixed now would stay 0
  // A browser's bars, or a low laptop screen, take from the height of the window, and the texts must still be readable.
  if (Platform.OS === 'web' && height > width)
    return Math.min(width / DESIGN.width, Math.max(height / DESIGN.height, 1));
  const byHeight =
    Platform.OS === 'ios' ? (Platform as { isPad?: boolean }).isPad : height / width < DESIGN.height / DESIGN.width;
  return byHeight ? height / DESIGN.height : width / DESIGN.width;
}

/** The window's size, and sizes of the design turned into sizes on this device. */
export const CM = {
  screenWidth: () => windowSize().width,
  getScreenWidth: () => windowSize().width,
  screenHeight: () => windowSize().height,
  getScreenHeight: () => windowSize().height,
  getScreenWidthWithMainPadding: () => windowSize().width - 2 * MAIN_PADDINGHORIZONTAL,
  /** A height, whatever its name says. */
  getScreenWithMainPadding: () => windowSize().height - MAIN_PADDINGBOTTOM,
  font: (size: number) => size * scale(),
  getFontSize: (size: number) => size * scale(),
  point: (value = 0) => value * scale(),
  getPoint: (value = 0) => value * scale(),
};
