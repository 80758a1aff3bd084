import { useMemo } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { ageText } from './ageText';

type Props = {
  option: number;
  index: number;
  isChosen: boolean;
  /** Where the wheel stands, in options and with fractions. */
  currentScrollIndex: ReturnType<typeof Animated.divide>;
  /** How many options are seen on each side of the middle. */
  visibleRest: number;
  height: number;
  onPress: () => void;
};

// How an option looks that is so many steps from the middle.
const rotationFunction = (steps: number) => 1 - 0.5 ** steps;
const opacityFunction = (steps: number) => 0.45 ** steps;
const scaleFunction = (steps: number) => 0.92 ** steps;

/** Options draw together towards the wheel's edge, as on a drum. */
function shiftOf(steps: number, height: number): number {
  const lost = (step: number) => height * (1 - Math.sin(Math.PI / 2 - rotationFunction(step)));
  let shift = lost(steps) / 2;
  for (let step = 1; step < steps; step++) shift += lost(step);
  return shift;
}

/** One age on the wheel. */
export function AgeOfChildrenPickerItem(props: Props) {
  const { option, index, isChosen, currentScrollIndex, visibleRest, height, onPress } = props;
  const look = useMemo(() => {
    const inputRange = Array.from({ length: 2 * visibleRest + 3 }, (_, place) => place - visibleRest - 1);
    const distance = Animated.subtract(index, currentScrollIndex);
    const follow = (value: (steps: number, side: number) => number) =>
      distance.interpolate({ inputRange, outputRange: inputRange.map((d) => value(Math.abs(d), Math.sign(d))) });
    const tilts = inputRange.map((d) => `${rotationFunction(Math.abs(d))}deg`);
    return {
      opacity: follow(opacityFunction),
      transform: [
        { translateY: follow((steps, side) => -side * shiftOf(steps, height)) },
        { rotateX: distance.interpolate({ inputRange, outputRange: tilts }) },
        { scale: follow(scaleFunction) },
      ],
    };
  }, [index, currentScrollIndex, visibleRest, height]);
  return (
    <Pressable role="radio" aria-checked={isChosen} onPress={onPress} style={[styles.option, { height }]}>
      <Animated.View style={look}>
        <TextStyled size="extraSmall" centered>
          {ageText(option)}
        </TextStyled>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ option: { justifyContent: 'center' } });
