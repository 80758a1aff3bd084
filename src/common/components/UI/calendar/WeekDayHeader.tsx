/*
 * Draws a row of seven short weekday names, Sunday first, in equally wide columns, in the language
 * that the caller gives.
 */
import type { Locale } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useWeekdays } from './useCalendar';

/** The names of the weekdays over the columns of a calendar. */
export function WeekDayHeader(language: { localeStr?: string; locale?: Locale }) {
  // The row is hidden from screen readers. Each name serves as its own key, so the seven must
  // differ within a language.
  return (
    <View aria-hidden style={styles.row}>
      {useWeekdays('EEE', language).map((name) => (
        <Text key={name} centered numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%', paddingVertical: FontManager.textSmall },
  name: { flex: 1, fontSize: FontManager.textSmall },
});
