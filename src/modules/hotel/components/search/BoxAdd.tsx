/*
 * Draws one row of a form: an icon, the current value, a caption and a pair of stepper buttons.
 * The row keeps no state. It shows the number it is given and hands presses to the two callbacks,
 * so the value on screen moves when the caller passes a new `number`.
 */
import { StyleSheet, View } from 'react-native';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { StepperButton } from '@/common/components/UI/StepperButton';
import { StepperValueView } from '@/common/components/UI/StepperValueView';

type Props = {
  icon: string;
  number: number;
  text: string;
  /** Says more of what is counted. */
  extend?: string;
  /**
   * Both bounds belong to the range: with 1 and 8, decreasing is disabled at 1 and increasing at
   * 8, and likewise for a number already outside them.
   */
  minNumber: number;
  maxNumber: number;
  setAddNumber: () => void;
  setMinusNumber: () => void;
};

/** A counter of the search form. */
export function BoxAdd({ icon, number, text, extend, minNumber, maxNumber, setAddNumber, setMinusNumber }: Props) {
  return (
    <View style={styles.row}>
      <SVGBase xml={icon} width={32} height={32} />
      <StepperValueView value={number} />
      <Text style={styles.text}>
        {`${text} `}
        <TextStyled size="bage" color="textPlaceholder">
          {extend}
        </TextStyled>
      </Text>
      <StepperButton
        label={text}
        decrease={setMinusNumber}
        increase={setAddNumber}
        disabledDecrease={number <= minNumber}
        disabledIncrease={number >= maxNumber}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 2 },
  text: { flex: 1 },
});
