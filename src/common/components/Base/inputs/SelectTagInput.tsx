import { Pressable, type StyleProp, type TextStyle, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '../pictures/SVGBase';
import { Text } from '../Text';
import { FontManager } from '../theme/FontManager';
import { useTheme } from '../theme/ThemeProvider';
import { themedStyles } from '../theme/themedStyles';
import { Field, type FieldProps } from './Field';
import { raisedBox, selectBorder } from './selectBox';

type SelectTagInputProps = Pick<FieldProps, 'mode' | 'errorMessage' | 'errorMessageStyle' | 'containerStyle'> & {
  /** "double" has a second half for the end date; any other text changes nothing. */
  type?: string;
  /** The small captions over the values. */
  tagTitle?: string;
  tagTitle2?: string;
  value?: string;
  value2?: string;
  /** The placeholder of either half. */
  placeholder?: string;
  /** The chips after the values: the days of the week. */
  tagLabel?: string;
  tagLabel2?: string;
  /** A line for the time under each value. */
  hasTimeDiff?: boolean;
  subValue?: string;
  subValue2?: string;
  /** A caption above the box. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** The icon beside a single value; two values have none. */
  iconRight?: string;
  iconRightColor?: string;
  disabled?: boolean;
  onPress?: () => void;
  /** The box, and the values and times in it. */
  textInputContainerStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
};

/** On a narrower screen two dates and their chips fit only when they move closer. */
const ROOMY_WIDTH = 375;

/** The date field of search forms: it shows one date or two, and a press opens the calendar. */
export function SelectTagInput(props: SelectTagInputProps) {
  const { title, titleStyle, ...field } = props;
  const { type, mode, disabled, hasTimeDiff, onPress } = field;
  const styles = useStyles();
  const { dividers, icon, typography } = useTheme().color;
  const start: Half = { caption: props.tagTitle, value: props.value, label: props.tagLabel, time: props.subValue };
  const end: Half = { caption: props.tagTitle2, value: props.value2, label: props.tagLabel2, time: props.subValue2 };
  const halves = type === 'double' ? [start, end] : [start];
  const isTight = useWindowDimensions().width < ROOMY_WIDTH && type === 'double';
  const spoken = halves.flatMap(({ caption, value, time, label }) => [
    caption,
    value || props.placeholder,
    hasTimeDiff && time,
    label,
  ]);

  return (
    <Field {...field} errorMessageStyle={[styles.error, props.errorMessageStyle]}>
      {!!title && <Text style={[styles.title, titleStyle]}>{title}</Text>}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[title, ...spoken].filter(Boolean).join(' ')}
        aria-disabled={!!disabled}
        disabled={disabled}
        onPress={onPress}
        style={({ pressed }) => [
          styles.box,
          isTight && styles.boxTight,
          !!props.tagLabel && !!props.tagTitle && styles.boxWithCaption,
          disabled && styles.boxDisabled,
          selectBorder(dividers, mode, pressed),
          props.textInputContainerStyle,
          hasTimeDiff && styles.boxWithTime,
        ]}
      >
        <HalfView {...props} half={start} isTight={isTight} />
        {type === 'double' ? (
          <>
            <View style={[styles.line, isTight && styles.lineTight, hasTimeDiff && styles.lineWithTime]} />
            <HalfView {...props} half={end} isTight={isTight} />
          </>
        ) : (
          <View style={styles.icon}>
            <SVGBase
              xml={props.iconRight ?? ImageManager.icon16.right_main}
              color={disabled ? icon.disable : (props.iconRightColor ?? typography.textPrimary)}
            />
          </View>
        )}
      </Pressable>
    </Field>
  );
}

type Half = { caption?: string; value?: string; label?: string; time?: string };

function HalfView({ half, isTight, ...props }: SelectTagInputProps & { half: Half; isTight: boolean }) {
  const { placeholder, disabled, hasTimeDiff, textInputStyle } = props;
  const { caption, value, label, time } = half;
  const styles = useStyles();
  const look = (text?: string) => [
    styles.value,
    isTight && styles.textTight,
    !text && styles.valueEmpty,
    disabled && styles.valueDisabled,
    textInputStyle,
  ];
  return (
    <View style={styles.half}>
      {!!caption && (
        <Text numberOfLines={1} style={styles.caption}>
          {caption}
        </Text>
      )}
      <View style={styles.row}>
        <Text weight="semibold" numberOfLines={1} style={look(value)}>
          {value || placeholder}
        </Text>
        {!!label && (
          <View style={[styles.chip, isTight && styles.chipTight, !value && styles.chipEmpty]}>
            <Text weight="semibold" numberOfLines={1} style={[styles.chipText, isTight && styles.textTight]}>
              {label}
            </Text>
          </View>
        )}
      </View>
      {hasTimeDiff && (
        <Text weight="semibold" numberOfLines={1} style={[look(time), styles.time]}>
          {time}
        </Text>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ background, dividers, icon, typography }) => ({
  title: { marginBottom: 12, fontSize: FontManager.textSmall, color: typography.textPrimary },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    paddingLeft: 16,
    paddingRight: 10,
    borderRadius: 16,
    backgroundColor: background.white,
    ...raisedBox,
  },
  boxTight: { paddingLeft: 10, paddingRight: 6 },
  boxWithCaption: { height: 62 },
  boxWithTime: { height: 80 },
  boxDisabled: { backgroundColor: background.disabled },
  line: { width: 1, height: 38, marginHorizontal: 12, backgroundColor: dividers.defaultBoarder },
  lineTight: { marginHorizontal: 6 },
  lineWithTime: { height: 56 },
  half: { flex: 1, minWidth: 0 },
  caption: { marginVertical: 0, fontSize: FontManager.extraSmall, color: typography.textBody },
  row: { flexDirection: 'row', alignItems: 'center' },
  value: { flexShrink: 1, marginVertical: 0, fontSize: FontManager.textSmall, color: typography.textComplete },
  textTight: { fontSize: FontManager.bage },
  valueEmpty: { color: typography.textPlaceholder },
  valueDisabled: { color: typography.textDisable },
  time: { minHeight: 20, lineHeight: 20 },
  chip: {
    justifyContent: 'center',
    height: 20,
    marginLeft: 8,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: icon.fillPrimary,
  },
  chipTight: { marginLeft: 4, paddingHorizontal: 4 },
  chipEmpty: { backgroundColor: typography.textPlaceholder },
  chipText: { marginVertical: 0, fontSize: FontManager.extraSmall, lineHeight: 20, color: typography.textWhite },
  icon: { paddingHorizontal: 6 },
  error: { marginTop: 12 },
}));
