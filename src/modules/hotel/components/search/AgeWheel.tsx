/*
 * Lets the user pick an age by scrolling or pressing. The scroll offset feeds an animated position
 * that the items use for their tilt and fade, and the same offset, rounded to an option, goes to
 * onChange. The owner keeps the choice and returns it as selectedIndex.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, Platform, ScrollView, View } from 'react-native';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { AgeOfChildrenPickerItem } from './AgeOfChildrenPickerItem';

type Props = { options: readonly number[]; selectedIndex: number; onChange: (index: number) => void };

const HEIGHT = 40;
/**
 * Options seen on each side of the middle. It has to equal the number of SPACERS, or option 0
 * would not rest on the band at offset 0.
 */
const REST = 2;
// Each is as high as an option: a browser snaps to the edges of a list's children.
const SPACERS = ['outer', 'inner'].map((key) => <View key={key} style={{ height: HEIGHT }} />);

/** A wheel of ages, which starts at `selectedIndex`. A press turns it too. */
export function AgeWheel({ options, selectedIndex, onChange }: Props) {
  const styles = useStyles();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // Created once through the lazy initializer and set to the starting option, so the items are
  // drawn in place before any scroll event.
  const [offset] = useState(() => new Animated.Value(selectedIndex * HEIGHT));
  const [position] = useState(() => Animated.divide(offset, HEIGHT));
  const turnTo = (index: number) => list.current?.scrollTo({ y: index * HEIGHT, animated: false });
  // Runs on each scroll event, so the same index may be reported many times in a row.
  const follow = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.setValue(contentOffset.y);
    // Offset 130 gives 3.25 and so index 3. The clamp matters when the list bounces past an end:
    // -30 still gives 0.
    onChange(Math.min(Math.max(Math.round(contentOffset.y / HEIGHT), 0), options.length - 1));
  };
  return (
    <View role="radiogroup" style={styles.wheel}>
      <View style={styles.band} />
      <ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        pagingEnabled={Platform.OS === 'web'}
        snapToInterval={HEIGHT}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onContentSizeChange={() => turnTo(selectedIndex)}
        onScroll={follow}
      >
        {SPACERS}
        {options.map((option, index) => (
          <AgeOfChildrenPickerItem
            key={option}
            option={option}
            index={index}
            isChosen={index === selectedIndex}
            currentScrollIndex={position}
            visibleRest={REST}
            height={HEIGHT}
            onPress={() => {
              // Reported directly as well, so the choice does not depend on a scroll event
              // following the jump.
              onChange(index);
              turnTo(index);
            }}
          />
        ))}
        {SPACERS}
      </ScrollView>
    </View>
  );
}

/**
 * The height comes to 5 options, 200 in all, and the band starts at 80, right behind two spacers.
 */
const useStyles = themedStyles(({ background }) => ({
  wheel: { height: (2 * REST + 1) * HEIGHT },
  band: {
    position: 'absolute',
    top: REST * HEIGHT,
    left: 0,
    right: 0,
    height: HEIGHT,
    borderRadius: 8,
    backgroundColor: background.disabled,
  },
}));
