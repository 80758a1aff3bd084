/*
 * Shows a count in a small box of fixed size and hands the same number to a hook that announces
 * it. `disabled` decides the colour first; after that a value above 0 gets one colour, and 0 or
 * less another.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '@/common/components/Base/Text';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useAnnouncedOnPhone } from '@/common/functions/hook/useAnnounced';

type Props = { value: number; disabled?: boolean; style?: StyleProp<ViewStyle> };

/** The number that a stepper counts. */
export function StepperValueView({ value, disabled, style }: Props) {
  const styles = useStyles();
  // The hook takes text, hence `String`. In browsers the `status` role below marks a live region.
  useAnnouncedOnPhone(String(value));
  return (
    <View role="status" style={[styles.box, style]}>
      <Text weight="bold" centered style={disabled ? styles.disabled : value > 0 ? styles.some : styles.none}>
        {value}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(({ background, typography }) => ({
  box: { width: 24, height: 28, justifyContent: 'center', borderRadius: 4, backgroundColor: background.disabled },
  disabled: { color: typography.textDisable },
  some: { color: typography.textComplete },
  none: { color: typography.textButton },
}));
