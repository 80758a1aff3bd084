/*
 * Shows the chosen pick-up and drop-off times as cards, each of which opens a sheet with a time
 * wheel. The times and their setters come from the interval, while the calendar control holds
 * which sheet is open. Each time limits the other: the drop-off sets the latest pick-up, and the
 * pick-up the earliest drop-off. A new time goes back through the interval's setters, and the
 * observer then draws the cards and limits anew.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/common/components/Base/Card';
import { WheelSheet } from '@/common/components/Base/sheets/WheelSheet';
import { Text } from '@/common/components/Base/Text';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { DateManager } from '@/core/locale/DateManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { TimeWheel } from '@/platform/wheels/TimeWheel';
import { useCalendarControl } from './CalendarControl';
import type { Interval } from './Interval';
import type { TimeLimits } from './TimeOffsets';

type Props = { interval: Interval; titleStart: string; titleEnd: string };

/** The times of pick-up and drop-off, each with its picker. */
export const TimePicker = observer(function TimePicker({ interval, titleStart, titleEnd }: Props) {
  const control = useCalendarControl();
  // The setters are taken off the interval and called without it, so they must not depend on
  // `this` at the call.
  const { range, startTime, endTime, offsets, setStartTime, setEndTime } = interval;
  return (
    <View style={styles.row}>
      {startTime && (
        <TimeChoice
          title={titleStart}
          time={startTime}
          limits={offsets.startLimits(endTime)}
          step={offsets.step}
          isOpen={control.isOpenStartTime}
          onPress={control.toggleStartTime}
          onClose={control.closeStartTime}
          onChange={setStartTime}
          width={range.end ? '45%' : '90%'}
        />
      )}
      {endTime && (
        <TimeChoice
          title={titleEnd}
          time={endTime}
          limits={offsets.endLimits(startTime)}
          step={offsets.step}
          isOpen={control.isOpenEndTime}
          onPress={control.toggleEndTime}
          onClose={control.closeEndTime}
          onChange={setEndTime}
          width="45%"
        />
      )}
    </View>
  );
});

/**
 * What one card and its sheet need. The component keeps no time of its own: `time` comes in, and a
 * choice goes out through `onChange`.
 */
type ChoiceProps = {
  title: string;
  time: Date;
  limits: TimeLimits;
  step: number;
  isOpen: boolean;
  onPress: () => void;
  onClose: () => void;
  onChange: (time: Date) => void;
  width: '45%' | '90%';
};

/** The time that the wheels show: they stand on the steps, and a proposed time may lie between two. */
function onStep(time: Date, step: number, { max }: TimeLimits): Date {
  // With steps of 30, 12:05 becomes 12:30, while 12:30 stays as it is.
  const next = DateManager.set(time, { minutes: Math.ceil(time.getMinutes() / step) * step });
  // Rounding up must not leave the day or pass the latest time. With steps of 15, 23:50 would
  // become midnight of the next day, so 23:50 is kept; with a latest time of 17:30:01, 17:20 may
  // become 17:30, but 17:35 stays.
  return DateManager.isSameDay(next, time) && (!max || next <= max) ? next : time;
}

function TimeChoice({ title, time, limits, step, isOpen, onPress, onClose, onChange, width }: ChoiceProps) {
  const { t } = useTranslation();
  const themed = useStyles();
  const shown = DateManager.getTimeFormat(time);
  // The card shows the stored time, but the sheet starts from this one. Submitting hands it over
  // even if no wheel was turned, so that what was seen on the wheels is what gets stored.
  const offered = onStep(time, step, limits);
  return (
    <>
      <Card accessibilityLabel={`${title}, ${shown}`} onPress={onPress} style={{ width }}>
        <Text weight="semibold" numberOfLines={1} style={themed.title}>
          {title}
        </Text>
        <Text weight="medium" style={themed.time}>
          {shown}
        </Text>
      </Card>
      <WheelSheet label={title} isOpen={isOpen} onSubmit={() => onChange(offered)} onClose={onClose}>
        {(wheel) => (
          <TimeWheel
            {...wheel}
            {...limits}
            value={offered}
            step={step}
            onChange={onChange}
            hour={t('calendar.time.hour')}
            minute={t('calendar.time.minute')}
          />
        )}
      </WheelSheet>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%', justifyContent: 'space-evenly', paddingBottom: 16 },
});

const useStyles = themedStyles(({ typography }) => ({
  title: { fontSize: FontManager.bage, color: typography.textBody },
  time: { color: typography.textComplete },
}));
