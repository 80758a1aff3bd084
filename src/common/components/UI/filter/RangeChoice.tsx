import { StyleSheet, View } from 'react-native';
import { CM } from '@/common/components/Base/theme/CM';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { Slider } from './Slider';
import { SliderResult } from './SliderResult';

type Range = readonly [low: number, high: number];

type Props = {
  /** What is chosen, for a screen reader. */
  label?: string;
  /** The ends of the slider; none when there is only one value, so that nothing can be chosen. */
  bounds?: Range;
  value: Range;
  onChange: (range: Range) => void;
  /** The range in words. */
  text: string;
  /** The whole range is chosen. */
  isDefault: boolean;
};

/** A range on a slider, with the range in words below. */
export function RangeChoice({ label, bounds, value, onChange, text, isDefault }: Props) {
  const { typography } = useTheme().color;
  const [min, max] = bounds ?? [1, 2];
  return (
    <View style={styles.choice}>
      <Slider
        label={label}
        text={text}
        min={min}
        max={max}
        value={bounds ? value : [1, 2]}
        onValueChange={bounds && onChange}
        enabledOne={!!bounds}
        enabledTwo={!!bounds}
        sliderWidth={CM.screenWidth() - 100}
      />
      <SliderResult color={isDefault ? typography.textTextLink : typography.textComplete}>{text}</SliderResult>
    </View>
  );
}

const styles = StyleSheet.create({ choice: { alignItems: 'center', gap: 8, marginTop: 8, marginBottom: 24 } });
