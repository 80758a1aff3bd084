/*
 * Lays out an icon, a title with an optional second line and a chevron as one touch area, in the
 * colours of the theme.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  icon: ReactNode;
  title: string;
  subTitle: string;
  /**
   * Without it the row is disabled, but looks the same.
   */
  onPress?: () => void;
  /**
   * Applied after the row's own style, so its values win.
   */
  style?: StyleProp<ViewStyle>;
};

/** A grey row with a picture, two lines and a chevron, that leads to another screen. */
export function PanelRow({ icon, title, subTitle, onPress, style }: Props) {
  const colors = useTheme().color.icon;
  const styles = useStyles();
  // The double negation turns an empty subtitle into false. A bare string must not end up as a
  // child of a View, and the title then stands centred by itself.
  return (
    <Touchable disabled={!onPress} onPress={onPress} style={[styles.row, style]}>
      <View style={styles.icon}>{icon}</View>
      <View style={styles.texts}>
        <Text weight="semibold">{title}</Text>
        {!!subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
      </View>
      <SVGBase xml={ImageManager.v2.icon24.Right_S_24px} width={24} height={24} color={colors.fillEmpty} />
    </Touchable>
  );
}

/**
 * The height is a minimum, so larger type or a wrapped title makes the row taller. The texts take
 * all the width that is left, which keeps the chevron at the right edge.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 10,
    paddingLeft: 12,
    paddingRight: 8,
    borderRadius: 8,
    backgroundColor: background.whiteOverlay,
  },
  icon: { width: 32, height: 32 },
  texts: { flex: 1 },
  subTitle: { fontSize: FontManager.bage, color: typography.textBody },
}));
