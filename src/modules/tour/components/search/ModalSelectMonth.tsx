/*
 * Shows a popup in which travel months are picked year by year. The popup only frames the card,
 * which holds the shown year and a draft of the choice. The year turns by arrows or by a sideways
 * drag, and the month grid replaces the draft at each press. Nothing reaches the caller until OK,
 * which hands over the draft and closes.
 */
import { useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Divider } from '@/common/components/Base/Divider';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { Popup } from '@/common/components/UI/Popup';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import {
  type ChosenMonths,
  chosenMonths,
  monthChoice,
  monthsAhead,
  type TourMonthChoice,
} from '../../models/search/TourMonthChoice';
import { monthOf, shownYear } from '../../models/TravelMonth';
import { MonthPicker } from './MonthPicker';

type Props = {
  isVisible: boolean;
  /** The choice so far. Without one, the card proposes this month. */
  months?: readonly TourMonthChoice[];
  onClose: () => void;
  /** Called by OK only. */
  onMonthGroupChange: (chosen: ChosenMonths) => void;
};

/** A sideways drag of so many points turns the year. */
const SWIPE = 40;

/** The card in which the travel months are chosen. */
export function ModalSelectMonth({ isVisible, ...card }: Props) {
  const { t } = useTranslation();
  return (
    <Popup
      visible={isVisible}
      onClose={card.onClose}
      label={t('tour.search.placeholder.select.months')}
      containerStyle={styles.card}
    >
      <MonthCard {...card} />
    </Popup>
  );
}

/** It is drawn anew at every opening, and so forgets what was not confirmed. */
function MonthCard({ months = [], onClose, onMonthGroupChange }: Omit<Props, 'isVisible'>) {
  const { t } = useTranslation();
  const { locale } = LocaleManager;
  const { Left_16px, Right_16px } = ImageManager.v2.icon16;
  // Read once, so the earliest year stays the same while the card is open, even across midnight at
  // New Year.
  const [now] = useState(() => monthOf(new Date()));
  // The card starts at the current year, also when the chosen months lie in a later one.
  const [year, setYear] = useState(now.year);
  // Months that are over are dropped first. If the choice was only May 2020, nothing is left and
  // the current month is proposed instead, so the card does not open with an empty choice.
  const [choice, setChoice] = useState(() => {
    const ahead = monthsAhead(months);
    return ahead.length > 0 ? ahead : [monthChoice(now, locale)];
  });
  // Works from the latest state, not from `year`, because the drag handler below is made once and
  // keeps the `turn` of the first render. The lower bound holds for arrows and drags alike: in
  // 2030, a step back gives max(2029, 2030) and stays at 2030.
  const turn = (years: number) => setYear((shown) => Math.max(shown + years, now.year));
  const [swipe] = useState(() =>
    PanResponder.create({
      // Claims the touch before the month cells get it, but only for a clear sideways move. With
      // dx 20 and dy 5 it is a drag; with dx 20 and dy 30 it is left to others, and a tap still
      // reaches the cell.
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) => Math.abs(dx) > 12 && Math.abs(dx) > Math.abs(dy),
      // Dragging left moves forward: dx -60 gives `turn(1)`, dx 60 gives `turn(-1)`. A drag of 30
      // is claimed but turns nothing.
      onPanResponderRelease: (_event, { dx }) => Math.abs(dx) > SWIPE && turn(-Math.sign(dx)),
    }),
  );
  // The draft is turned into the caller's form only here. Closing in any other way skips this
  // step.
  const confirm = () => {
    onMonthGroupChange(chosenMonths(choice, locale));
    onClose();
  };
  return (
    <>
      <View style={styles.header}>
        <Arrow icon={Left_16px} label={t('tour.year.previous')} disabled={year <= now.year} onPress={() => turn(-1)} />
        <Text weight="bold" style={styles.year}>
          {shownYear(year, locale)}
        </Text>
        <Arrow icon={Right_16px} label={t('tour.year.next')} onPress={() => turn(1)} />
      </View>
      <View {...swipe.panHandlers}>
        <MonthPicker year={year} months={choice} onMonthChange={setChoice} />
      </View>
      <Divider />
      <Button type="solid" size="large" text={t('tour.btn.ok')} onPress={confirm} containerStyle={styles.ok} />
    </>
  );
}

/**
 * `touch` carries `disabled` and `onPress`, so one flag both blocks the press and greys the icon.
 * The label is needed because an icon alone has no text to be read aloud.
 */
function Arrow({ icon, label, ...touch }: { icon: string; label: string; disabled?: boolean; onPress: () => void }) {
  const { black, disable } = useTheme().color.icon;
  return (
    <Touchable {...touch} accessibilityLabel={label} style={styles.arrow}>
      <SVGBase xml={icon} width={16} height={16} color={touch.disabled ? disable : black} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 15 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: -8 },
  year: { fontSize: FontManager.small },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  ok: { marginTop: 16 },
});
