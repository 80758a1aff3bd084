/*
 * Draws each price row as an amount row and turns isOff into the error colour instead of passing
 * it on.
 */
import { View } from 'react-native';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { AmountRow } from '@/modules/checkout/components/AmountRow';
import type { PriceRow } from './priceGroups';

/** The lines of a price group. */
export function PriceRows({ rows }: { rows: readonly PriceRow[] }) {
  const { typography } = useTheme().color;
  // Title and subtitle together form the key, so that pair must be unique within a group.
  return (
    <View style={{ gap: 4 }}>
      {rows.map(({ isOff, ...row }) => (
        <AmountRow key={`${row.title}${row.subTitle}`} {...row} color={isOff ? typography.textError : undefined} />
      ))}
    </View>
  );
}
