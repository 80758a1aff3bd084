/*
 * A form field for one date, which can be typed through a mask or picked on a wheel. Both ways end
 * in the owner's `onChangeText`: typed text is judged when the field is left, a wheel's date when
 * it is chosen. The owner hands the result back as `date`, so a refused entry makes the round trip
 * as typed and returns with its reason.
 */
import { useRef, useState } from 'react';
import { Keyboard, Platform, StyleSheet } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { DateManager } from '@/core/locale/DateManager';
import { LocaleManager } from '@/core/locale/LocaleManager';
import type { DateValue } from '@/core/locale/readDate';
import { readTypedDate } from '@/core/locale/readTypedDate';
import { useTranslation } from '@/core/locale/useTranslation';
import { DateWheel } from '@/platform/wheels/DateWheel';
import { SVGBase } from '../pictures/SVGBase';
import { WheelSheet } from '../sheets/WheelSheet';
import { Touchable } from '../Touchable';
import { ColorManager } from '../theme/ColorManager';
import { useTheme } from '../theme/ThemeProvider';
import {
  type DateBounds,
  dateBounds,
  isRefusedDate,
  isWithin,
  maskDate,
  openingDate,
  refusalOf,
  typedForm,
  validDate,
} from './dateEntry';
import { keepCaret } from './keepCaret';
import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';
import { useTyping } from './useTyping';

export type DatePickerProps = Omit<
  TextInputProps,
  | 'value'
  | 'onChangeText'
  | 'changeRealtime'
  | 'keepPlaceholder'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'type'
  | 'componentRight'
> & {
  /** Whenever it changes, the field shows it. */
  date?: DateValue;
  /**
   * Gets "2025-03-05", or "" for no date, when the field loses the focus or is picked. A date that is not accepted
   * comes as the text that was typed: the field keeps it and tells what is wrong, once the owner judges it as an error.
   */
  onChangeText: (date: string) => void;
  minDate?: DateValue;
  maxDate?: DateValue;
  isBirthDate?: boolean;
  /** Takes the place of the calendar icon: no date can be picked then. */
  iconRight?: string;
};

/** The field for a date, typed or picked. At rest it shows the date as people read it. */
export function DatePicker({ date, onChangeText, minDate, maxDate, isBirthDate, ...rest }: DatePickerProps) {
  const { editable, disabled, iconRight } = rest;
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  // An entry turned down earlier comes back here as its own text and is shown unchanged; anything
  // else goes through validDate.
  const refused = isRefusedDate(date) ? date : undefined;
  const given = refused ?? typedForm(validDate(date));
  const bounds = dateBounds(minDate, maxDate);
  const choose = (chosen: Date) => onChangeText(DateManager.format(chosen, 'yyyy-MM-dd'));
  // A real day within the bounds goes out in one form, so 5 March 2025 becomes "2025-03-05". A day
  // before `minDate` goes out as the text that was typed, just like an unfinished one.
  const { text, focused, isTyping, ...typing } = useTyping(given, (entry) => {
    const day = validDate(readTypedDate(entry));
    if (day && isWithin(day, bounds)) choose(day);
    else onChangeText(entry);
  });
  // The wheel's date until it is chosen; `open` replaces this first value before the sheet shows.
  const [picked, setPicked] = useState(() => new Date());
  const [isOpen, setIsOpen] = useState(false);
  const field = useRef<TextInputHandle>(null);

  const refusal = refused && refusalOf(refused, bounds);
  // Read from the text on show, not from `date`, so the wheel opens at what has just been typed.
  const typed = validDate(readTypedDate(text));
  const open = () => {
    Keyboard.dismiss();
    setPicked(openingDate(typed, bounds, isBirthDate));
    setIsOpen(true);
  };
  // While typing, the second spread overrides `rest`, so a half-typed date is not drawn as wrong.
  // `isNeeded` has to be false, not undefined, for which useFieldMode would fall back on the
  // asterisk.
  return (
    <>
      <TextInput
        {...rest}
        {...(isTyping && { mode: undefined, isNeeded: false })}
        errorMessage={refusal ? t(...refusal) : rest.errorMessage}
        componentRight={
          !iconRight && (
            <Touchable
              accessibilityLabel={t('calendar.select.placeholder')}
              disabled={disabled || !editable}
              onPress={open}
              style={styles.icon}
            >
              <SVGBase
                xml={ImageManager.v2.icon20.Calendar_20px}
                color={editable ? ColorManager.black : icon.disable}
              />
            </Touchable>
          )
        }
        changeRealtime
        keepPlaceholder
        keyboardType="number-pad"
        value={typed && !focused ? DateManager.fullDatePickerFormat(typed, LocaleManager.locale) : text}
        onChangeText={(next) => {
          // Goes before the new text is set, because the mask may change what was typed.
          keepCaret(field.current);
          typing.type(maskDate(next));
        }}
        onRef={(handle) => {
          // This prop replaces the one in `rest`, so the owner's onRef is called by hand, as with
          // focus and blur below.
          field.current = handle;
          rest.onRef?.(handle);
        }}
        onFocus={() => {
          typing.focus();
          rest.onFocus?.();
        }}
        onBlur={() => {
          // The owner hears of the blur first and gets the date after it, so its `date` is still
          // the former one here.
          rest.onBlur?.();
          typing.leave();
        }}
      />
      <Picker
        label={rest.title}
        isOpen={isOpen}
        value={picked}
        bounds={bounds}
        onTurn={setPicked}
        onChoose={choose}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

type PickerProps = {
  label?: string;
  isOpen: boolean;
  value: Date;
  bounds: DateBounds;
  onTurn: (date: Date) => void;
  onChoose: (date: Date) => void;
  onClose: () => void;
};

/**
 * On Android a change of the wheel is already the choice and is reported at once. Elsewhere
 * turning only updates `value`, and the sheet's submit reports it.
 */
function Picker({ label, isOpen, value, bounds, onTurn, onChoose, onClose }: PickerProps) {
  const { t } = useTranslation();
  return (
    <WheelSheet label={label} isOpen={isOpen} onSubmit={() => onChoose(value)} onClose={onClose}>
      {(wheel) => (
        <DateWheel
          {...wheel}
          {...bounds}
          value={value}
          locale={LocaleManager.locale}
          onChange={Platform.OS === 'android' ? onChoose : onTurn}
          day={t('calendar.date.day')}
          month={t('calendar.date.month')}
          year={t('calendar.date.year')}
        />
      )}
    </WheelSheet>
  );
}

/**
 * The negative margins let a touch area 44 wide take up only 32 in the row: 44 - 6 - 6.
 */
const styles = StyleSheet.create({
  icon: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginHorizontal: -6 },
});
