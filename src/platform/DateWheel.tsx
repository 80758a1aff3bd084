import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import type { DateWheelProps } from './DateWheel.types';

/** The phone's own date picker. On Android it is a dialog that opens when it is drawn. */
export const DateWheel = Platform.OS === 'android' ? DateDialog : Wheel;

function Wheel({ value, min, max, locale, onChange }: DateWheelProps) {
  return (
    <DateTimePicker
      mode="date"
      display="spinner"
      locale={locale === 'th' ? 'th' : undefined}
      value={value}
      minimumDate={min}
      maximumDate={max}
      onValueChange={(_event, date) => onChange(date)}
    />
  );
}

function DateDialog(props: DateWheelProps) {
  const open = useEffectEvent(() => {
    const { value, min, max, color, confirm, cancel, onChange, onClose } = props;
    DateTimePickerAndroid.open({
      mode: 'date',
      value,
      minimumDate: min,
      maximumDate: max,
      positiveButton: { label: confirm, textColor: color },
      negativeButton: { label: cancel, textColor: color },
      onValueChange: (_event, date) => {
        onChange(date);
        onClose();
      },
      onDismiss: onClose,
      onError: onClose,
    });
  });
  // Once: drawing the screen behind the dialog anew must not open another one.
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss('date');
  }, []);
  return null;
}
