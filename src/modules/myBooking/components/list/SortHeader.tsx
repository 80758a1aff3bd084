/*
 * Draws the row above the cards: on the left the sort field and a short word for the direction, on
 * the right a link that opens the sorting choices. It changes nothing itself; the pair comes in as
 * props and a tap only calls `onOpenSorting`.
 */
import { Platform, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import type { SortField, SortOrder } from '../../models/sorting';

type Props = { sortBy: SortField; orderBy: SortOrder; onOpenSorting: () => void };

/** Names the order of the cards below it. */
export function SortHeader({ sortBy, orderBy, onOpenSorting }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { textTextLink } = useTheme().color.typography;
  // Translation keys hold the direction in small letters: `DESC` becomes
  // `mybooking.orderby.desc.short`. The `.short` ending sets this wording apart from the one in
  // the sorting sheet.
  const order = t(`mybooking.orderby.${orderBy.toLowerCase()}.short`);
  return (
    <View style={styles.row}>
      <Title type="normal" text={`${t(`mybooking.sortby.${sortBy}`)} ${order}`} style={styles.title} />
      <Touchable hitSlop={10} onPress={onOpenSorting} style={styles.link}>
        <Text style={{ color: textTextLink }}>{t('mybooking.sortby.title')}</Text>
        <SVGBase xml={ImageManager.v2.icon16.Down_S_16px} color={textTextLink} />
      </Touchable>
    </View>
  );
}

/**
 * The title's `flex: 1` takes the free width and so pushes the link to the end of the row.
 */
const useStyles = themedStyles(() => ({
  row: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 6,
    paddingLeft: 16,
    // A browser's refresh button stands at the end of this row.
    paddingRight: Platform.OS === 'web' ? 52 : 16,
  },
  title: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
}));
