/*
 * Draws a minus and a plus button side by side. The count itself lives with the caller, who
 * changes it in `decrease` and `increase` and decides when either end is reached. Both sides are
 * built from `Step`, which can also be used alone.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  decrease: () => void;
  increase: () => void;
  disabledDecrease?: boolean;
  disabledIncrease?: boolean;
  /** What is counted, for screen readers: "Adult". */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** One less, one more. */
export function StepperButton({ decrease, increase, disabledDecrease, disabledIncrease, label = '', style }: Props) {
  // The default `label` is an empty string because it goes into a template: undefined would be
  // read out as the word "undefined".
  const { t } = useTranslation();
  const { Min_24px, Plus_24px } = ImageManager.v2.icon24;
  return (
    <View style={[styles.row, style]}>
      <Step icon={Min_24px} label={`${t('stepper.less')} ${label}`} disabled={disabledDecrease} onPress={decrease} />
      <Step icon={Plus_24px} label={`${t('stepper.more')} ${label}`} disabled={disabledIncrease} onPress={increase} />
    </View>
  );
}

/** One of the two, for counters that show their number between them. */
export function Step({
  icon,
  label,
  ...rest
}: {
  icon: string;
  label: string;
  disabled?: boolean;
  onPress: () => void;
}) {
  // `disabled` reaches `Touchable` through `rest`; here it also picks the icon colour, so that
  // look and behaviour change together.
  const colors = useTheme().color.icon;
  return (
    <Touchable {...rest} accessibilityLabel={label} aria-disabled={!!rest.disabled} style={styles.step}>
      <SVGBase xml={icon} color={rest.disabled ? colors.disable : colors.fillPrimary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  step: { width: 44, height: 50, alignItems: 'center', justifyContent: 'center' },
});
