import { useEffect, useRef, useState } from 'react';
import { type KeyDownEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import {
  GestureDetector,
  GestureHandlerRootView,
  type PanGestureConfig,
  usePanGesture,
} from 'react-native-gesture-handler';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { type SliderRange, SliderScale, type Thumb } from './SliderScale';

type Props = {
  /** What is chosen, and the range in words: a screen reader says them for both thumbs. */
  label?: string;
  text?: string;
  min?: number;
  max?: number;
  /** The low thumb's number and the high one's. */
  value?: readonly number[];
  /** Called at every step while a thumb moves. */
  onValueChange?: (range: [low: number, high: number]) => void;
  /** 200 when absent. */
  sliderWidth?: number;
  /** Whether the low and the high thumb can be moved. */
  enabledOne?: boolean;
  enabledTwo?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const THUMB = 8;
const REACH = 44;

/** Chooses a range of numbers with two thumbs. */
export function Slider(props: Props) {
  const { min, max, value, onValueChange, sliderWidth = 200, enabledOne = true, enabledTwo = true } = props;
  const styles = useStyles();
  const scale = new SliderScale(min, max);
  const given = scale.fit(value);
  // The thumbs follow the finger, whether the caller hands the range back at once, later or never.
  const [range, setRange] = useState(given);
  const [last, setLast] = useState(given);
  if (String(last) !== String(given)) {
    setLast(given);
    setRange(given);
  }

  const move = (thumb: Thumb, target: number) => {
    const next = scale.move(range, thumb, target);
    if (!(thumb === 0 ? enabledOne : enabledTwo) || String(next) === String(range)) return;
    setRange(next);
    onValueChange?.([...next]);
  };
  const gesture = useDrag({ scale, range, width: sliderWidth, move });

  const [low, high] = placesOf({ scale, range, width: sliderWidth });
  const thumb = { scale, range, move, label: props.label, text: props.text };
  return (
    // A root of its own: Android's sheets lie outside the app's.
    <GestureHandlerRootView style={[styles.root, props.containerStyle]}>
      <GestureDetector gesture={gesture}>
        <View style={[styles.area, { width: sliderWidth + REACH }]}>
          <View style={[styles.track, { left: REACH / 2, width: sliderWidth }]} />
          <View style={[styles.track, styles.between, { left: low, width: high - low }]} />
          <ThumbView {...thumb} which={0} left={low} disabled={!enabledOne} />
          <ThumbView {...thumb} which={1} left={high} disabled={!enabledTwo} />
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

type Hold = { scale: SliderScale; range: SliderRange; width: number; move: (thumb: Thumb, target: number) => void };

/** Where the thumbs lie in the view that listens: it reaches past both ends of the track, as the thumbs there do. */
const placesOf = ({ scale, range, width }: Omit<Hold, 'move'>) =>
  range.map((value) => REACH / 2 + scale.place(value) * width) as [number, number];

/** Moves the thumb nearest to the finger by as much as the finger moves. */
function useDrag(hold: Hold) {
  const latest = useRef(hold);
  useEffect(() => {
    latest.current = hold;
  });
  const [settings] = useState((): PanGestureConfig & { touchAction: 'pan-y' } => {
    const held = { thumb: 0 as Thumb, finger: 0, value: 0 };
    let begun = 0;
    return {
      disableReanimated: true,
      // A page under the slider still scrolls, and a pager around it does not turn.
      touchAction: 'pan-y',
      activeOffsetX: [-3, 3],
      failOffsetY: [-12, 12],
      onBegin: ({ x }) => {
        begun = x;
      },
      onActivate: ({ x }) => {
        const { range } = latest.current;
        const [low, high] = placesOf(latest.current);
        const together = high - low < THUMB;
        held.thumb = (together ? x > begun : Math.abs(begun - high) < Math.abs(begun - low)) ? 1 : 0;
        held.finger = x;
        held.value = range[held.thumb];
      },
      onUpdate: ({ x }) => {
        const { scale, width, move } = latest.current;
        move(held.thumb, held.value + ((x - held.finger) / width) * (scale.max - scale.min));
      },
      onDeactivate: ({ canceled }) => {
        if (canceled) latest.current.move(held.thumb, held.value); // a browser scrolls the page instead
      },
    };
  });
  return usePanGesture(settings);
}

type ThumbProps = Omit<Hold, 'width'> &
  Pick<Props, 'label' | 'text'> & { which: Thumb; left: number; disabled: boolean };

function ThumbView({ scale, range, move, label, text, which, left, disabled }: ThumbProps) {
  const styles = useStyles();
  const { t } = useTranslation();
  const now = range[which];
  const byKey: Record<string, number> = {
    ArrowLeft: now - scale.step,
    ArrowDown: now - scale.step,
    ArrowRight: now + scale.step,
    ArrowUp: now + scale.step,
    Home: scale.min,
    End: scale.max,
  };
  const onKeyDown = (event: KeyDownEvent) => {
    const target = byKey[event.nativeEvent.key];
    if (target === undefined) return;
    event.preventDefault(); // otherwise the page scrolls as well
    move(which, target);
  };
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={[label, t(which === 0 ? 'slider.low' : 'slider.high')].filter(Boolean).join(', ')}
      aria-valuemin={which === 0 ? scale.min : range[0]}
      aria-valuemax={which === 0 ? range[1] : scale.max}
      aria-valuenow={now}
      aria-valuetext={text}
      aria-disabled={disabled}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        move(which, nativeEvent.actionName === 'increment' ? now + scale.step : now - scale.step)
      }
      tabIndex={disabled ? -1 : 0}
      onKeyDown={onKeyDown}
      style={[styles.reach, { left: left - REACH / 2 }]}
    >
      <View style={[styles.thumb, disabled && styles.thumbDisabled]} />
    </View>
  );
}

const useStyles = themedStyles(({ icon }) => ({
  root: { marginHorizontal: -REACH / 2 },
  area: { height: REACH, justifyContent: 'center' },
  track: { position: 'absolute', height: 4, borderRadius: 2, backgroundColor: '#ACBCC8' },
  between: { backgroundColor: '#47C75C' },
  reach: {
    position: 'absolute',
    borderRadius: 12,
    width: REACH,
    height: REACH,
    alignItems: 'center',
    justifyContent: 'center',
  },
  thumb: { width: THUMB, height: 16, borderRadius: 12, backgroundColor: icon.complete },
  thumbDisabled: { backgroundColor: icon.disable },
}));
