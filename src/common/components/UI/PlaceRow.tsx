/*
 * Shows one place as a row that can be pressed, with an icon, one or two lines of text and a
 * divider beneath. An indented row is shifted as a whole and has a paler role for its icon, which
 * sets it apart from the row it belongs to.
 */
import { View } from 'react-native';
import { Divider } from '@/common/components/Base/Divider';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  icon: string;
  title: string;
  /**
   * When present, the title turns semibold to stand out from it; when missing or empty, the title
   * is regular and stands alone.
   */
  subTitle?: string;
  /** Belongs to the row above. */
  isIndented?: boolean;
  onPress: () => void;
};

/** A place to choose. */
export function PlaceRow({ icon, title, subTitle, isIndented, onPress }: Props) {
  const styles = useStyles();
  const { fillPrimary, fillEmpty } = useTheme().color.icon;
  return (
    <View style={isIndented && styles.indented}>
      <Touchable onPress={onPress} style={styles.row}>
        <SVGBase xml={icon} color={isIndented ? fillEmpty : fillPrimary} />
        <View style={styles.texts}>
          <Text weight={subTitle ? 'semibold' : 'regular'} numberOfLines={1}>
            {title}
          </Text>
          {!!subTitle && (
            <Text numberOfLines={1} style={styles.subTitle}>
              {subTitle}
            </Text>
          )}
        </View>
      </Touchable>
      <Divider />
    </View>
  );
}

/**
 * The margin sits on the outer view, so the divider is indented too. A row stays 48 high until its
 * content exceeds 32, because the padding takes 8 above and below.
 */
const useStyles = themedStyles(({ typography }) => ({
  indented: { marginLeft: 32 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  texts: { flex: 1 },
  subTitle: { fontSize: FontManager.bage, color: typography.textBody },
}));
