/*
 * Draws a back button as an icon over a round backdrop, in a look that the caller's two options
 * decide. Without a colour a white icon stands on a dark half-transparent circle; with one the
 * circle is white. `isOpaque` makes either circle solid and gives it a shadow.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Touchable } from '@/common/components/Base/Touchable';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  onBackward: () => void;
  /** White when absent, on a dark circle. */
  backwardIconColor?: string;
  /** The bar lies over texts, which must not shine through. */
  isOpaque?: boolean;
};

/** A round back button that floats over a picture. What lies beside it takes its own touches. */
export function Navbar({ onBackward, backwardIconColor, isOpaque }: Props) {
  const { t } = useTranslation();
  const { strokeWhite } = useTheme().color.icon;
  const styles = useStyles();
  // The backdrop is a sibling that comes before the icon, so it lies under it and its opacity
  // leaves the icon at full strength. Later styles win: `opaque` must follow `backdrop` to lift
  // 0.5 to 1.
  return (
    <SafeAreaWrapper noneFocus={['bottom', 'right']} style={styles.bar}>
      <Touchable accessibilityLabel={t('navbar.back')} onPress={onBackward} style={styles.back}>
        <View style={[styles.backdrop, !backwardIconColor && styles.dark, isOpaque && styles.opaque]} />
        <View>
          <SVGBase xml={ImageManager.v2.icon24.Left_24px} color={backwardIconColor ?? strokeWhite} />
        </View>
      </Touchable>
    </SafeAreaWrapper>
  );
}

/**
 * The touch area of 60 by 40 is larger than the circle of 36. `alignSelf` keeps the bar only as
 * wide as its content, which leaves the rest of the row free.
 */
const useStyles = themedStyles(({ icon, typography }) => ({
  bar: { flexDirection: 'row', alignSelf: 'flex-start' },
  back: { width: 60, height: 40, marginTop: 8, marginLeft: 8, alignItems: 'center', justifyContent: 'center' },
  backdrop: {
    position: 'absolute',
    width: 36,
    height: 36,
    borderRadius: 18,
    opacity: 0.5,
    backgroundColor: icon.strokeWhite,
  },
  dark: { backgroundColor: typography.textPrimary },
  opaque: { opacity: 1, ...shadows.round },
}));
