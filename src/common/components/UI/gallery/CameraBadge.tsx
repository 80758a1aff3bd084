/*
 * Draws a 16 by 16 camera icon in the middle of a white, shadowed disc, with both colours taken
 * from the theme. It sets no position of its own, so the parent has to place it on the photo.
 */
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '../../Base/pictures/SVGBase';
import { shadows } from '../../Base/theme/shadows';
import { useTheme } from '../../Base/theme/ThemeProvider';
import { themedStyles } from '../../Base/theme/themedStyles';

/** Stands on the corner of a photo that can be changed. */
export function CameraBadge() {
  const { icon } = useTheme().color;
  return (
    <View style={useStyles().badge}>
      <SVGBase xml={ImageManager.v2.icon24.Camera_Fill_24px} width={16} height={16} color={icon.fillPrimary} />
    </View>
  );
}

/**
 * A radius of 14 is half of 28, which makes the square a circle: change them together.
 */
const useStyles = themedStyles(({ background }) => ({
  badge: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: background.white,
    ...shadows.round,
  },
}));
