import { type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = Omit<ViewProps, 'style' | 'children'> & {
  text?: string;
  icon?: string;
  iconColor?: string;
  iconRight?: string;
  iconRightColor?: string;
  disabled?: boolean;
  onPress?: () => void;
  /** The pill, its text, and the row that centres it. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A red pill with a number of points. */
export function BonusTag(props: Props) {
  const { text, icon, iconColor, iconRight, iconRightColor, disabled, onPress, ...rest } = props;
  const { style, textStyle, containerStyle, ...box } = rest;
  const styles = useStyles();
  return (
    <View {...box} style={[styles.row, containerStyle]}>
      <Touchable
        disabled={disabled || !onPress}
        onPress={onPress}
        style={[styles.pill, disabled && styles.disabled, style]}
      >
        {!!icon && <SVGBase xml={icon} width={12} height={12} color={iconColor} />}
        <Text weight="semibold" style={[styles.text, disabled && styles.textDisabled, textStyle]}>
          {text}
        </Text>
        {!!iconRight && <SVGBase xml={iconRight} width={12} height={12} color={iconRightColor} />}
      </Touchable>
    </View>
  );
}

const useStyles = themedStyles(({ button, icon, typography }) => ({
  row: { flexDirection: 'row', justifyContent: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 24,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: icon.error,
  },
  disabled: { backgroundColor: button.disable },
  text: { fontSize: FontManager.extraSmall, color: typography.textWhite },
  textDisabled: { color: typography.textDisable },
}));
