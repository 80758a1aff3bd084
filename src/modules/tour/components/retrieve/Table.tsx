/*
 * Frames ready-made rows in a card, with a bar of column titles above and an optional closing row
 * below. Columns are not measured here: the titles are spread across the bar, and each row lays
 * out its own cells.
 */
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { PlainCard } from '@/common/components/Base/Card';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/**
 * The texts serve as keys, so they must differ from one another. The elements of `rowData` are
 * drawn as a list and must bring keys of their own.
 */
type Props = { headerText: readonly string[]; rowData: readonly ReactElement[]; resultRow?: ReactNode };

/** Rows under a blue bar; nothing without rows. */
export function Table({ headerText, rowData, resultRow }: Props) {
  const styles = useStyles();
  // An empty list drops the closing row as well, so no total stands there alone.
  if (rowData.length === 0) return null;
  return (
    <PlainCard style={styles.table}>
      <View style={styles.header}>
        {headerText.map((text) => (
          <Text key={text} weight="semibold" style={styles.text}>
            {text}
          </Text>
        ))}
      </View>
      {rowData}
      {resultRow}
    </PlainCard>
  );
}

/**
 * No padding lets the bar reach the card's edges, and `overflow` cuts its corners to the card's
 * rounding.
 */
const useStyles = themedStyles(({ typography }) => ({
  table: { padding: 0, borderRadius: 8, overflow: 'hidden' },
  header: {
    minHeight: 32,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: typography.textTextLink,
  },
  text: { fontSize: FontManager.bage, color: typography.textWhite },
}));
