import type { Locale } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { useCalendar } from './useCalendar';

/** The height with its margins, so that a list knows where each month lies. */
export const HEADER_HEIGHT = 54;

/** The name of a month and its year. */
export function Header(props: { value: Date; localeStr?: string; locale?: Locale }) {
  const { currentMonth, currentYear } = useCalendar(props);
  return (
    <View role="heading" aria-level={2} style={styles.row}>
      <Text weight="semibold" style={styles.text}>
        {currentMonth().toUpperCase()}
      </Text>
      <Text weight="semibold" style={styles.text}>
        {currentYear()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    height: HEADER_HEIGHT,
    paddingTop: 10,
  },
  text: { fontSize: 16 },
});
