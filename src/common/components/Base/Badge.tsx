/*
 * Draws a centred pill whose look is built from layered styles: the base first, then the mode's
 * entry, then the caller's, so a later layer overrides an earlier one. The pill and its text each
 * go through these layers, with colours taken mostly from the theme.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { FontManager } from './theme/FontManager';
import { themedStyles } from './theme/themedStyles';

type Props = {
  /**
   * A 0 is shown as a figure; when the value is absent the pill is still drawn, only empty.
   */
  value?: string | number;
  /** Red on white, dark on pale blue, grey; red with white text when absent. */
  mode?: 'subtraction' | 'primaryRight' | 'disabled';
  containerStyle?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A small pill with a word or a number. */
export function Badge({ value, mode, containerStyle, badgeStyle, textStyle }: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.container, containerStyle]}>
      <View style={[styles.pill, mode && styles[mode], badgeStyle]}>
        <Text style={[styles.text, mode && styles[`${mode}Text`], textStyle]}>{value}</Text>
      </View>
    </View>
  );
}

/**
 * A new mode needs two entries, its own name and that name with "Text" added, because the
 * component looks up both. The base border is transparent so that modes with a coloured border
 * keep the same size.
 */
const useStyles = themedStyles(({ background, dividers, typography }) => ({
  container: { alignItems: 'center', justifyContent: 'center' },
  pill: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: typography.textError,
  },
  subtraction: { borderColor: dividers.errorState, backgroundColor: background.white },
  primaryRight: { backgroundColor: '#E6F3FF' },
  disabled: { borderColor: dividers.disableInputBoarder, backgroundColor: background.disabled },
  text: { paddingVertical: 0, fontSize: FontManager.bage - 1, color: typography.textWhite },
  subtractionText: { color: typography.textError },
  primaryRightText: { color: typography.textPrimary },
  disabledText: { color: typography.textDisable },
}));
