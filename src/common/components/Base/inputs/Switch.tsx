import { useEffect, useState } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useGivenState } from '@/common/functions/hook/useGivenState';
import { motion } from '../theme/motion';
import { useTheme } from '../theme/ThemeProvider';

type Props = {
  value?: boolean;
  /** Gets the value asked for. */
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  /** "light" when absent. */
  mode?: 'light' | 'dark';
  /** The knob moves at the press, not when `value` changes. */
  changeValueImmediately?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};

const TRAVEL = 30;

export function Switch(props: Props) {
  const { value = false, onValueChange, disabled, mode = 'light', changeValueImmediately, containerStyle } = props;
  const { icon } = useTheme().color;
  const [on, setOn] = useGivenState(value);
  const [place] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => {
    const run = Animated.timing(place, { toValue: on ? 1 : 0, ...motion.quick });
    run.start();
    return () => run.stop();
  }, [on, place]);

  const state = on ? icon.complete : icon.secondary;
  const [track, knob, frame] =
    mode === 'light' ? [icon.strokeWhite, state, icon.strokeWhite] : [state, icon.strokeWhite, state];
  return (
    <View style={[styles.row, containerStyle]}>
      <Pressable
        accessibilityRole="switch"
        accessibilityLabel={props.accessibilityLabel}
        aria-checked={on}
        aria-disabled={!!disabled}
        disabled={disabled}
        hitSlop={10}
        onPress={() => {
          if (changeValueImmediately) setOn(!on);
          onValueChange(!on);
        }}
        style={[styles.track, { backgroundColor: track }, disabled && styles.disabled]}
      >
        <Animated.View
          style={[
            styles.knob,
            { backgroundColor: knob, borderColor: frame },
            { transform: [{ translateX: place.interpolate({ inputRange: [0, 1], outputRange: [0, TRAVEL] }) }] },
          ]}
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  track: { width: 30 + TRAVEL, height: 30, borderRadius: 16, transform: [{ scale: 0.75 }] },
  knob: { width: 30, height: 30, borderRadius: 15, borderWidth: 2 },
  disabled: { opacity: 0.5 },
});
