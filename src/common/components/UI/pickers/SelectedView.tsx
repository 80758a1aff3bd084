/*
 * Draws a small rounded badge around the shared tick image; `mode` changes only the ground behind
 * the tick, not the image.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = { mode?: 'dark' | 'light'; style?: StyleProp<ViewStyle> };

/** The tick of a chosen row. */
export function SelectedView({ mode = 'dark', style }: Props) {
  const styles = useStyles();
  // Later styles win: the dark ground replaces the white one of `badge`, and the caller's `style`
  // can override both. In "light" the middle entry is false, which React Native skips.
  return (
    <View style={[styles.badge, mode === 'dark' && styles.dark, style]}>
      <SVGBase xml={ImageManager.commons.selected} />
    </View>
  );
}

const useStyles = themedStyles(({ background, icon }) => ({
  badge: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: background.white,
  },
  dark: { backgroundColor: icon.complete },
}));
