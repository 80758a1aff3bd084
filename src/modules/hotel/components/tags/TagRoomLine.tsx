/*
 * Draws a fact on one line between two optional icons, with or without a frame. The mode is looked
 * up in a table of colours taken from the theme, and `isBorder` then chooses which of them apply.
 * A mode that the table lacks is no error: it leaves the colours open and the defaults fill in.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { TextStyled } from '@/common/components/Base/TextStyled';
import type { Colors } from '@/common/components/Base/theme/ColorManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import type { IconSource } from '../sections/HotelImageManager';

/**
 * `style` goes to the pill itself, `containerStyle` to the box around it that limits the width.
 */
type Props = {
  text: string;
  mode?: string;
  isBorder?: boolean;
  icon?: IconSource;
  iconRight?: IconSource;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The colours of its frame, and of what stands in it with a frame and without. */
type Look = { border?: string; fill?: string; framed?: string; bare?: string };

/**
 * Builds the table anew from the colours it is given, so the looks follow a change of theme.
 */
function lookOf(mode: string, { icon, typography }: Colors): Look {
  const { textButton, textComplete, textWhite, textPending, textPrimary } = typography;
  // The common case of one colour for everything. The modes below spread it and then replace
  // single entries, so the order matters: an entry before the spread would be overwritten.
  const inOne = (colour: string) => ({ border: colour, framed: colour, bare: colour });
  const looks: Record<string, Look> = {
    positive: inOne(icon.complete),
    alert: inOne(icon.error),
    information: inOne(textButton),
    complete: { ...inOne(textComplete), bare: textWhite },
    fillComplete: { ...inOne(textComplete), fill: textComplete, framed: textWhite },
    fillWarning: { ...inOne(textPrimary), border: textPending, fill: textPending },
  };
  // An empty look for an unknown or empty mode: the text then falls back to `textPlaceholder`.
  return looks[mode] ?? {};
}

/** A fact about a room as a pill of one line. */
export function TagRoomLine({ text, mode = '', isBorder, icon, iconRight, style, containerStyle, textStyle }: Props) {
  const styles = useStyles();
  const { border, fill, framed, bare } = lookOf(mode, useTheme().color);
  // For "complete" this is `textComplete` inside a frame, but `textWhite` without one.
  const colour = isBorder ? framed : bare;
  // Without a border colour the second style is left out, so the frame keeps the divider colour
  // from `styles.frame`. Without `isBorder` there is no padding either.
  const frame = isBorder && [styles.frame, !!border && { borderColor: border, backgroundColor: fill }];
  return (
    <View style={[styles.around, containerStyle]}>
      <View style={[styles.chip, frame, style]}>
        <SVGBase {...icon} width={16} height={16} color={colour} />
        <TextStyled
          numberOfLines={1}
          size="extraSmall"
          weight="medium"
          color={colour ?? 'textPlaceholder'}
          style={[styles.text, textStyle]}
        >
          {text}
        </TextStyled>
        <SVGBase {...iconRight} width={12} height={12} color={bare} />
      </View>
    </View>
  );
}

/**
 * The text may shrink, so a long one is cut within the full width instead of pushing the
 * right-hand icon out.
 */
const useStyles = themedStyles(({ dividers }) => ({
  around: { alignSelf: 'flex-start', maxWidth: '100%' },
  chip: { flexDirection: 'row', alignItems: 'center' },
  frame: { paddingHorizontal: 8, borderWidth: 1, borderRadius: 50, borderColor: dividers.defaultBoarder },
  text: { flexShrink: 1, marginLeft: 4 },
}));
