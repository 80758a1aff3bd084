import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import type { TimeWheelProps } from './TimeWheel.types';

type Step = 1 | 2 | 3 | 4 | 5 | 6 | 10 | 12 | 15 | 20 | 30;

/** The phone's own time picker, of 24 hours. On Android it is a dialog that opens when it is drawn. */
export const TimeWheel = Platform.OS === 'android' ? TimeDialog : Wheel;

function Wheel({ value, min, max, step, onChange }: TimeWheelProps) {
  return (
    <DateTimePicker
      mode="time"
      display="spinner"
      locale="th"
      value={value}
      minimumDate={min}
      maximumDate={max}
      minuteInterval={step as Step}
      onValueChange={(_event, time) => onChange(time)}
    />
  );
}

function TimeDialog(props: TimeWheelProps) {
  const open = useEffectEvent(() => {
    const { value, step, color, confirm, cancel, onChange, onClose } = props;
    DateTimePickerAndroid.open({
      mode: 'time',
      is24Hour: true,
      value,
      minuteInterval: step as Step,
      positiveButton: { label: confirm, textColor: color },
      negativeButton: { label: cancel, textColor: color },
      onValueChange: (_event, time) => {
        onChange(time);
        onClose();
      },
      onDismiss: onClose,
      onError: onClose,
    });
  });
  // Once: drawing the screen behind the dialog anew must not open another one.
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss('time');
  }, []);
  return null;
}
