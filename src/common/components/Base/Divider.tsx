/*
 * Draws either an upright bar of fixed height or a level rule across the width of its box, which
 * can carry words in its middle or at one end.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { FontManager } from './theme/FontManager';
import { themedStyles } from './theme/themedStyles';

type Props = {
  type?: 'horizontal' | 'vertical';
  /** Stands in the line; with `position` at its left or right end. */
  text?: string;
  /**
   * `left` drops the line before the words, `right` the one after; without words the remaining
   * line fills the row.
   */
  position?: 'left' | 'right';
  /** `color`, `height` and `width` count for a vertical bar only. */
  color?: string;
  height?: number;
  width?: number;
  lineStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

export function Divider(props: Props) {
  const { type, text, position, color, height = 38, width = 1, lineStyle, textStyle, containerStyle } = props;
  const styles = useStyles();
  if (type === 'vertical')
    return <View style={[styles.bar, { width, height }, !!color && { backgroundColor: color }, lineStyle]} />;
  return (
    <View style={[styles.row, containerStyle]}>
      {position !== 'left' && <View style={[styles.line, lineStyle]} />}
      {!!text && (
        <View style={styles.textBox}>
          <Text weight="medium" style={[styles.text, textStyle]}>
            {text}
          </Text>
        </View>
      )}
      {position !== 'right' && <View style={[styles.line, lineStyle]} />}
    </View>
  );
}

/**
 * The row stays 1 high whatever it holds: the text box of 40 is centred on it and sticks out above
 * and below, so room for the words has to come from margins, as in `containerStyle`.
 */
const useStyles = themedStyles(({ dividers, typography }) => ({
  bar: { marginHorizontal: 12, backgroundColor: dividers.defaultBoarder },
  row: { flexDirection: 'row', alignItems: 'center', height: 1 },
  line: { flex: 1, height: '50%', borderRadius: 24, backgroundColor: dividers.defaultBoarder },
  textBox: { height: 40, justifyContent: 'center' },
  text: {
    marginHorizontal: 17,
    fontSize: FontManager.textSmall,
    color: typography.textPlaceholder,
    textAlign: 'center',
  },
}));
