/*
 * Draws a search in its short form inside a CompactSearchBar: the two codes with an arrow between
 * them, then one line of facts. It has no state and takes no presses; its content comes from the
 * props alone.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { CompactSearchBar } from '@/common/components/UI/CompactSearchBar';

/**
 * Unlike the tall bar it takes no place names and no callbacks.
 */
type Props = {
  srcCode?: string;
  dstCode?: string;
  date?: string;
  traveler?: string;
  class?: string;
  style?: StyleProp<ViewStyle>;
};

/** What a result list was searched for, in one row, while the list is scrolled. */
export function InformationBarSmall({ srcCode, dstCode, date, traveler, class: cabin, style }: Props) {
  // `class` is renamed to `cabin` in the parameters, since a reserved word cannot be a variable.
  // The facts are joined in a fixed order: '5 May', '2' and 'Economy' give '5 May | 2 | Economy'.
  // A missing fact becomes empty text while its separator stays.
  const styles = useStyles();
  const { icon } = useTheme().color;
  return (
    <CompactSearchBar icon={ImageManager.v2.icon64.Flight_64px} style={style}>
      <View style={styles.route}>
        <Text weight="semibold" style={styles.code}>
          {srcCode}
        </Text>
        <SVGBase xml={ImageManager.v2.icon16.Right_S_16px} color={icon.fillPrimary} />
        <Text weight="semibold" style={styles.code}>
          {dstCode}
        </Text>
      </View>
      <Text numberOfLines={1} style={styles.facts}>
        {[date, traveler, cabin].join(' | ')}
      </Text>
    </CompactSearchBar>
  );
}

const useStyles = themedStyles(({ typography }) => ({
  route: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  code: { marginVertical: 0, fontSize: FontManager.small, lineHeight: 24, color: typography.textPrimary },
  facts: { marginVertical: 0, fontSize: FontManager.bage, lineHeight: 18, color: typography.textBody },
}));
