/*
 * Draws a sideways scrolling row of day chips. The parent owns the selection: it passes the
 * current place in and learns of a press through onPress.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { Toggle } from '@/common/components/Base/inputs/Toggle';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { scrollByMouse } from '@/platform/screen/mouseScroll';
import type { TourDay } from '../../models/detail/TourDay';

/**
 * Both currentContent and the place given to onPress are indexes into data, not a day's order.
 */
type Props = { data: readonly TourDay[]; currentContent: number; onPress: (place: number) => void };

/** A chip for every day of the programme. */
export function TravelPlanDayTabs({ data, currentContent, onPress }: Props) {
  const styles = useStyles();
  // With no dependencies this runs once after mounting, not on each change of day.
  useEffect(scrollByMouse, []);
  return (
    <View style={styles.band}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {data.map(({ order }, n) => (
          <Toggle
            key={String(n)}
            text={`วันที่ ${order + 1}`}
            value={n === currentContent}
            onPress={() => onPress(n)}
            style={styles.chip}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The zIndex keeps the band above later siblings, which could otherwise cover its shadow.
 */
const useStyles = themedStyles(({ background }) => ({
  band: { zIndex: 1, backgroundColor: background.white, ...shadows.bar },
  chips: { gap: 12, paddingHorizontal: MAIN_PADDINGHORIZONTAL, paddingTop: 4, paddingBottom: 12 },
  chip: { height: 32 },
}));
