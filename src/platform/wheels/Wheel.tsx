import DateTimePicker, { DateTimePickerAndroid, type IOSNativeProps } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import type { WheelProps } from './Wheel.types';

type Props = WheelProps & Pick<IOSNativeProps, 'locale' | 'minuteInterval'> & { mode: 'date' | 'time' };

/** The phone's own picker, with 24 hours. On Android it is a dialog that opens when it is drawn. */
export const Wheel = Platform.OS === 'android' ? Dialog : Spinner;

function Spinner({ mode, value, min, max, locale, minuteInterval, onChange }: Props) {
  return (
    <DateTimePicker
      mode={mode}
      display="spinner"
      locale={locale}
      value={value}
      minimumDate={min && max && min > max ? max : min} // it would throw
      maximumDate={max}
      minuteInterval={minuteInterval}
      onValueChange={(_event, chosen) => onChange(chosen)}
    />
  );
}

function Dialog(props: Props) {
  const { mode } = props;
  const open = useEffectEvent(() => {
    const { value, min, max, minuteInterval, color, confirm, cancel, onChange, onClose } = props;
    DateTimePickerAndroid.open({
      mode,
      is24Hour: true,
      value,
      ...(mode === 'date' && { minimumDate: min, maximumDate: max }),
      minuteInterval,
      positiveButton: { label: confirm, textColor: color },
      negativeButton: { label: cancel, textColor: color },
      onValueChange: (_event, chosen) => {
        onChange(chosen);
        onClose();
      },
      onDismiss: onClose,
      onError: onClose,
    });
  });
  // Once: drawing the screen behind the dialog anew must not open another one.
  useEffect(() => {
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [mode]);
  return null;
}
