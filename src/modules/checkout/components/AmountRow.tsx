/*
 * Lays out one row of a price list: title and subtitle share a text that takes up the free width,
 * which pushes the amounts to the far edge. A part whose string is absent or empty is left out, so
 * a row can hold only a caption or only a price. The strings come ready to show; nothing is
 * calculated or formatted here.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  title?: string;
  subTitle?: string;
  value?: string;
  /** The old value, struck through. */
  subValue?: string;
  /** The colour of every text. */
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** A line of a price list: "2 x Adult" and what it comes to. */
export function AmountRow({ title, subTitle, value, subValue, color, style }: Props) {
  const styles = useStyles();
  // Without a colour this is `false`, which a style array skips; otherwise it stands last there
  // and overrides the theme's colour.
  const tint = !!color && { color };
  return (
    <View style={[styles.row, style]}>
      <Text style={[styles.left, styles.body, tint]}>
        {!!title && (
          <Text weight="semibold" style={[styles.text, tint]}>
            {title}
          </Text>
        )}
        {subTitle}
      </Text>
      {!!subValue && (
        <Text strikethrough style={[styles.text, styles.body]}>
          {subValue}
        </Text>
      )}
      {!!value && (
        <Text weight="semibold" style={[styles.text, tint]}>
          {value}
        </Text>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  left: { flex: 1 },
  text: { marginVertical: 0, fontSize: FontManager.extraSmall, color: typography.textPrimary },
  body: { marginVertical: 0, fontSize: FontManager.extraSmall, color: typography.textBody },
}));
