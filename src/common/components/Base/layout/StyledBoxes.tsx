/*
 * Gives base components a preset look: each box puts its own style first and the caller's last in
 * one array, and the other props go to the base. White backgrounds come from the theme through
 * `useStyles`, a hook that runs while the box renders; the rest sits in one static sheet. The
 * boxes that lie over a picture or card are placed absolutely in their parent and stack by
 * `zIndex`: labels at 1, the veil at 2, the gradient at 3.
 */
import { Platform, StyleSheet, type TouchableOpacityProps, View, type ViewProps } from 'react-native';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { GradientColor, type GradientColorProps } from '../GradientColor';
import { Touchable } from '../Touchable';
import { CM } from '../theme/CM';
import { shadows } from '../theme/shadows';
import { themedStyles } from '../theme/themedStyles';
import { ClippedContainerShadow } from './ClippedContainerShadow';
import { MainLayout, type MainLayoutProps } from './MainLayout';
import { SafeAreaWrapper, type SafeAreaWrapperProps } from './SafeAreaWrapper';

// Boxes with a ready look. Each takes what its base takes, and the caller's `style` wins.

/** The white root of a screen. */
export const SafeAreaWrapperContent = ({ style, ...rest }: SafeAreaWrapperProps) => (
  <SafeAreaWrapper {...rest} style={[useStyles().screen, style]} />
);

/**
 * Options of `MainLayout` such as `useInsetTop` pass through; only the background is set here.
 */
export const Contentner = ({ style, ...rest }: MainLayoutProps) => (
  <MainLayout {...rest} style={[useStyles().white, style]} />
);

/**
 * Takes `style` and `children` alone, and grows into the free room of its parent.
 */
export const ShadowContainer = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <ClippedContainerShadow style={[styles.fill, style]}>{children}</ClippedContainerShadow>
);

/**
 * Cuts its children at the rounded corners, so a picture inside needs no radius of its own.
 * `WrapCardHotel` rounds its corners too but does not clip.
 */
export const CardHotel = ({ style, ...rest }: TouchableOpacityProps) => (
  <Touchable {...rest} style={[styles.cardHotel, style]} />
);

/** `isActive` frames it in green. */
export const WrapCardHotel = ({ isActive, style, ...rest }: ViewProps & { isActive?: boolean }) => (
  <View {...rest} style={[useStyles().white, styles.wrapCardHotel, isActive && styles.active, style]} />
);

/**
 * `alignSelf` keeps it as wide as its label in a column, where it would otherwise stretch.
 */
export const WrapButtonSave = ({ style, ...rest }: TouchableOpacityProps) => (
  <Touchable {...rest} style={[styles.buttonSave, style]} />
);

/**
 * The negative margin equals the padding: with 16, the box reaches 16 past its parent's content on
 * both sides while its children stay in line with the rest. It fits only a parent that has this
 * same side padding.
 */
export const WrapShadowBottom = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[useStyles().white, styles.shadowBottom, style]} />
);

/**
 * An outlined row that pushes its children to both ends.
 */
export const WrapButtonPromotion = ({ style, ...rest }: TouchableOpacityProps) => (
  <Touchable {...rest} style={[styles.promotion, style]} />
);

/**
 * A filled pill in the colour of the outline above; its full height is that of its parent.
 */
export const WrapButtonPromotionLeft = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.promotionLeft, style]} />
);

export const WrapButtonPromotionRight = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.promotionRight, style]} />
);

/**
 * Both flags are taken out of the props before the rest reaches the `View`.
 */
type PictureBoxProps = ViewProps & { isfull?: boolean; isBorderRadius?: boolean };

/** The frame of a card's picture: nearly as wide as the screen's content, or as wide with `isfull`. */
export function WrapIMGCard({ isfull, isBorderRadius, style, ...rest }: PictureBoxProps) {
  // With a content width of 351 the frame is 351 wide when `isfull`, else 351 / 1.08 = 325.
  const width = CM.getScreenWidthWithMainPadding() / (isfull ? 1 : 1.08);
  // The height does not depend on `isfull`, so the two forms differ in their proportions.
  const size = { width, height: CM.getPoint(173) };
  return <View {...rest} style={[styles.clip, size, isBorderRadius && styles.round, style]} />;
}

/**
 * The height follows the screen's width: a screen 390 wide gives 390 - 200 = 190.
 */
export function ImageLoad({ style, ...rest }: ViewProps) {
  const width = CM.screenWidth();
  return <View {...rest} style={[styles.imageLoad, { height: width - 200, width: width - 100 / 1.08 }, style]} />;
}

export const ViewDetail = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.detail, style]} />;

/** A dark pill over the upper right corner of a picture, for its page count. */
export const WrapTextRight = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.textRight, style]} />;

/**
 * For the upper left corner; unlike `WrapTextRight` it brings no background, so its children must
 * stand out from the picture by themselves.
 */
export const WrapTextLeft = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.textLeft, style]} />;

/**
 * Has a fixed size of 40 by 65, whatever its children need.
 */
export const WrapBottomRight = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.bottomRight, style]} />
);

/**
 * A short upright bar with a gap of 5 at its right, for what follows it in a row.
 */
export const LineColor = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.line, style]} />;

/**
 * Covers the lowest 50 of its parent. As a sibling of `OverlayColor` it lies above the veil, which
 * dims the labels but not this.
 */
export const OverlayGradient = ({ style, ...rest }: GradientColorProps) => (
  <GradientColor {...rest} style={[styles.overlayGradient, style]} />
);

/** A pale veil over its parent, for what is over or cancelled. */
export const OverlayColor = ({ style, ...rest }: ViewProps) => (
  <View pointerEvents="none" {...rest} style={[styles.overlayColor, style]} />
);

/**
 * Only what depends on the theme belongs here; the colours in the sheet below are the same in
 * every theme.
 */
const useStyles = themedStyles(({ background }) => ({
  white: { backgroundColor: background.white },
  screen: { flex: 1, backgroundColor: background.white },
}));

const RED = '#ff604a';

/**
 * Created once when the module loads. `active` adds a border that takes up room, so the children
 * move in by 1 when `isActive` turns on.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  clip: { overflow: 'hidden' },
  round: { borderRadius: 12 },
  cardHotel: { width: '100%', overflow: 'hidden', borderRadius: 12 },
  wrapCardHotel: { borderRadius: 12, zIndex: 2, ...shadows.card },
  active: { borderWidth: 1, borderColor: '#1ebf39' },
  buttonSave: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 24,
    backgroundColor: RED,
  },
  shadowBottom: {
    marginHorizontal: -MAIN_PADDINGHORIZONTAL,
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
    zIndex: 5,
    boxShadow: '0px 4px 12px rgba(0, 0, 0, 0.1)',
  },
  promotion: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    paddingRight: 10,
    borderRadius: 50,
    borderWidth: 1,
    borderColor: RED,
  },
  promotionLeft: {
    flexDirection: 'row',
    height: '100%',
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: RED,
  },
  promotionRight: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    justifyContent: 'center',
    height: '100%',
    borderColor: RED,
  },
  imageLoad: { marginRight: 10, overflow: 'hidden', backgroundColor: '#b4b9c129' },
  detail: { paddingHorizontal: 14 },
  textRight: {
    position: 'absolute',
    top: 12,
    right: 7,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Platform.OS === 'android' ? 4 : 12,
    borderRadius: 50,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    zIndex: 1,
  },
  textLeft: { position: 'absolute', top: 16, left: 16, zIndex: 1 },
  bottomRight: { position: 'absolute', right: 7, bottom: 7, width: 40, height: 65, zIndex: 1 },
  line: { width: 4, height: 13, marginRight: 5, borderRadius: 2, backgroundColor: '#279bf2' },
  overlayGradient: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    width: '100%',
    height: 50,
    justifyContent: 'center',
    paddingRight: 14,
    zIndex: 3,
  },
  overlayColor: { ...StyleSheet.absoluteFill, backgroundColor: '#acbcc8', opacity: 0.6, zIndex: 2 },
});
