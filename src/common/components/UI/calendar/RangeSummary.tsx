/*
 * Shows the chosen dates, and for cars their times, above the names of the weekdays. It observes
 * the `Interval`, so a tap in the months or a time set in a picker appears here without new props.
 * It changes nothing itself: the wish for one date or two goes to the caller through
 * `onToggleWay`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SelectTagInput } from '@/common/components/Base/inputs/SelectTagInput';
import { Toggle } from '@/common/components/Base/inputs/Toggle';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DateManager } from '@/core/locale/DateManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { useCalendarControl } from './CalendarControl';
import type { Interval } from './Interval';
import { WeekDayHeader } from './WeekDayHeader';

type Props = {
  interval: Interval;
  lang: string;
  isDiffTime: boolean;
  /**
   * A translation key, not the finished text.
   */
  subtitle?: string;
  subtitleIcon?: string;
  startTitle: string;
  endTitle: string;
  /** The traveller wants one date instead of two, or the other way round. */
  onToggleWay: () => void;
};

/**
 * The input serves only as a display here, so pressing it has no effect; the dates are chosen in
 * the months.
 */
const nothing = () => {};

/** What is chosen so far, over the months. */
export const RangeSummary = observer(function RangeSummary(props: Props) {
  const { interval, lang, isDiffTime, subtitle, subtitleIcon, startTitle, endTitle, onToggleWay } = props;
  // `isOneWay` decides between one field and two, and `type` whether the traveller can switch:
  // only flights show the two toggles.
  const { isOneWay, type } = useCalendarControl();
  const { t } = useTranslation();
  const themed = useStyles();
  // `range` is replaced as a whole and never altered in place, which is what the observer reacts
  // to.
  const { start, end } = interval.range;
  // With no date to name, an empty result gives way to the translated default, so the tag is not
  // left blank.
  const weekday = (date?: Date) => DateManager.dayFormat(date, lang).toUpperCase() || t('calendar.select.tag.default');
  return (
    <View style={themed.area}>
      <View style={styles.title}>
        <SVGBase xml={subtitleIcon ?? ImageManager.commons.calandarShadow} />
        <Text style={styles.titleText}>{t(subtitle ?? '')}</Text>
      </View>
      <SelectTagInput
        type={isOneWay ? 'default' : 'double'}
        value={DateManager.fullDateFormat(start, lang)}
        value2={DateManager.fullDateFormat(end, lang)}
        hasTimeDiff={isDiffTime}
        subValue={isDiffTime ? DateManager.getTimeFormat(interval.startTime) : undefined}
        subValue2={isDiffTime ? DateManager.getTimeFormat(interval.endTime) : undefined}
        placeholder={t('calendar.select.placeholder')}
        tagTitle={startTitle}
        tagTitle2={endTitle}
        tagLabel={weekday(start)}
        tagLabel2={weekday(end)}
        onPress={nothing}
        textInputStyle={styles.date}
      />
      {type === 'flight' && (
        <View style={styles.ways}>
          <Toggle value={isOneWay} text={t('flight.type.ow')} onPress={onToggleWay} style={styles.way} />
          <Toggle value={!isOneWay} text={t('flight.type.rt')} onPress={onToggleWay} style={styles.way} />
        </View>
      )}
      <WeekDayHeader localeStr={lang} />
    </View>
  );
});

/**
 * Two toggles of 48% leave 4% of the width as the gap between them.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  titleText: { flexShrink: 1, marginLeft: 10, fontSize: FontManager.small },
  // On a narrow phone the weekday moves a little to the side, and the year stays whole.
  date: { flexShrink: 0 },
  ways: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 16 },
  way: { width: '48%', height: 44 },
});

/**
 * The raised `zIndex` lets the shadow fall over the months that scroll below; without it they
 * could cover it.
 */
const useStyles = themedStyles(({ background }) => ({
  area: {
    zIndex: 1,
    width: '100%',
    paddingHorizontal: 16,
    backgroundColor: background.white,
    boxShadow: '0px 4px 6px rgba(0, 0, 0, 0.1)',
  },
}));
