/*
 * Puts a name and a formatted date side by side in a bordered row. The date arrives as a string,
 * is parsed at each render and is written in the current locale.
 */
import { View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { readDate } from '@/core/locale/readDate';

/** Names the item whose prices follow. */
export function ItemBox({ description, date }: { description: string; date: string }) {
  const styles = useStyles();
  // The result is checked before it is formatted. When it isn't a valid date, the right side stays
  // empty and the name still shows.
  const day = readDate(date);
  return (
    <View style={styles.item}>
      <Text weight="semibold" style={styles.description}>
        {description}
      </Text>
      <Text weight="semibold" right style={styles.date}>
        {DateManager.isValid(day) && DateManager.fullDateFormat(day, LocaleManager.locale)}
      </Text>
    </View>
  );
}

/**
 * The description takes the width that the date leaves, so a long name wraps instead of pushing
 * the date out.
 */
const useStyles = themedStyles(({ dividers, typography }) => ({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: dividers.defaultBoarder,
  },
  description: { flex: 1, marginVertical: 0, fontSize: FontManager.textSmall },
  date: { marginVertical: 0, fontSize: FontManager.textSmall, color: typography.textTextLink },
}));
