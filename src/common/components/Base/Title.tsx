import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from './pictures/SVGBase';
import { Text } from './Text';
import { FontManager, type FontWeight } from './theme/FontManager';
import { useTheme } from './theme/ThemeProvider';
import { themedStyles } from './theme/themedStyles';

export type TitleProps = {
  text?: string;
  /** What stands before the caption: nothing, a bar ("normal"), the icon, or the icon over a shadow. */
  type?: 'default' | 'normal' | 'icon' | 'iconShadow';
  weight?: FontWeight;
  /** A red asterisk, for fields that must be filled in. */
  useAsterisk?: boolean;
  /** The caption of a field, and no heading that a screen reader can jump to. */
  isCaption?: boolean;
  /** The rank of the heading: 1 names the screen, where its header does not. */
  level?: 1 | 2 | 3;
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  icon?: string;
  iconColor?: string;
  /** The icon keeps its own colours. */
  iconNoColor?: boolean;
  iconSize?: { width?: number; height?: number };
  iconShadowColor?: string;
  dividerColor?: string;
};

/** The caption above fields, and the heading of sections. */
export function Title(props: TitleProps) {
  const { text, weight = 'bold', useAsterisk, isCaption, level = 2, textStyle, numberOfLines, style } = props;
  const styles = useStyles();
  return (
    <View style={[styles.row, style]}>
      <Mark {...props} />
      <Text
        weight={weight}
        {...(!isCaption && { role: 'heading', 'aria-level': level })}
        numberOfLines={numberOfLines}
        style={[styles.caption, textStyle]}
      >
        {text}
        <Text weight={weight} style={styles.asterisk}>
          {useAsterisk ? ' *' : ' '}
        </Text>
      </Text>
    </View>
  );
}

function Mark({ type, icon, iconColor, iconNoColor, iconSize, iconShadowColor, dividerColor }: TitleProps) {
  const theme = useTheme().color.icon;
  const styles = useStyles();
  const color = iconColor ?? theme.fillPrimary;
  if (type === 'normal') return <View style={[styles.bar, !!dividerColor && { backgroundColor: dividerColor }]} />;
  if (!icon) return null;
  if (type === 'icon')
    return <SVGBase xml={icon} {...iconSize} color={iconNoColor ? undefined : color} style={styles.icon} />;
  if (type !== 'iconShadow') return null;
  return (
    <View style={styles.iconOverShadow}>
      <SVGBase xml={icon} {...iconSize} color={color} />
      <SVGBase xml={ImageManager.commons.shadow} color={iconShadowColor ?? theme.error} />
    </View>
  );
}

const useStyles = themedStyles(({ typography, icon }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  caption: { flexShrink: 1, fontSize: FontManager.textSmall, color: typography.textPrimary },
  asterisk: { fontSize: FontManager.textSmall, color: typography.textError },
  bar: { width: 4, height: 13, borderRadius: 2, marginRight: 4, marginTop: 6, backgroundColor: icon.fillPrimary },
  icon: { marginRight: 6 },
  iconOverShadow: { alignItems: 'center', marginRight: 8 },
}));
