/*
 * Draws a fact as a row of icon, text and optional right-hand icon, inside a chip that is a button
 * only when `onPress` is given. The mode picks the colours and the default weight once, and both
 * the main text and the underlined text share that look. The same row serves the plain and the
 * pressable form, so the two cannot drift apart.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { Touchable } from '@/common/components/Base/Touchable';
import type { FontWeight } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import type { IconSource } from '../sections/HotelImageManager';

/**
 * `style` goes to the inner row and `containerStyle` to the chip around it, which is also the area
 * that is pressed.
 */
type Props = {
  text: string;
  icon?: IconSource;
  /** "error" is red and "complete" green; every other one is plain. */
  mode?: string;
  /** The weight of the text; that of the mode when absent. */
  weight?: FontWeight;
  iconRight?: IconSource;
  iconRightColor?: string;
  /** Underlined, after the text. */
  textRight?: string;
  /** What it tells of: a screen reader hears such a button with every rate. */
  subject?: string;
  textStyle?: StyleProp<TextStyle>;
  textRightStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** One fact about a room, after its icon. */
export function TagRoom(props: Props) {
  const { text, icon, mode, iconRight, iconRightColor, textRight, subject, textStyle, textRightStyle, onPress } = props;
  const colours = useTheme().color;
  // The icon needs a colour value, while the text takes the name of a theme colour, so each mode
  // yields a pair.
  const [iconColor, color] =
    mode === 'error'
      ? [colours.icon.error, 'textError']
      : mode === 'complete'
        ? [colours.icon.complete, 'textComplete']
        : [colours.typography.textBody, 'textPrimary'];
  // Read apart from the other props because its default depends on `mode`: "complete" gives
  // medium, the others regular, and a given weight beats both.
  const { weight = mode === 'complete' ? 'medium' : 'regular' } = props;
  const look = { color, weight, size: 'extraBage' } as const;
  // The icon's column is 22 wide for a picture of 16, which leaves a gap of 6. The margin of 2
  // centres the 16 high icon on the first line of 20, also when the text wraps.
  const row = (
    <View style={[styles.row, props.style]}>
      <View style={styles.icon}>
        <SVGBase {...icon} width={16} height={16} color={iconColor} />
      </View>
      <TextStyled {...look} style={[styles.text, textStyle]}>
        {`${text} `}
        {!!textRight && (
          <TextStyled {...look} underline style={textRightStyle}>
            {textRight}
          </TextStyled>
        )}
      </TextStyled>
      {iconRight && (
        <View style={styles.iconRight}>
          <SVGBase {...iconRight} width={12} height={12} color={iconRightColor ?? iconColor} />
        </View>
      )}
    </View>
  );
  const style = [styles.chip, props.containerStyle];
  if (!onPress) return <View style={style}>{row}</View>;
  // With the text "Breakfast", "Details" on the right and the subject "Twin room", the label is
  // "Breakfast Details, Twin room". Without a subject no label is composed.
  return (
    <Touchable
      accessibilityLabel={subject && `${[text, textRight].filter(Boolean).join(' ')}, ${subject}`}
      hitSlop={4}
      onPress={onPress}
      style={style}
    >
      {row}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', maxWidth: '100%', paddingVertical: 2 },
  row: { flexDirection: 'row' },
  icon: { width: 22, height: 16, marginTop: 2 },
  text: { flexShrink: 1, marginVertical: 0, lineHeight: 20 },
  iconRight: { width: 18, height: 16, marginTop: 2, alignItems: 'center', justifyContent: 'center' },
});
