import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  type FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { scrollByMouse } from '@/platform/screen/mouseScroll';
import { motion } from './theme/motion';
import { themedStyles } from './theme/themedStyles';

export type CarouselHandle = { snapToItem: (index: number, animated?: boolean) => void };

type Props<Item> = Omit<FlatListProps<Item>, 'data' | 'renderItem' | 'horizontal' | 'contentContainerStyle'> & {
  data?: readonly Item[] | null;
  renderItem: (slide: { item: Item; index: number }) => ReactElement | null;
  /** The carousel's width, and the width from one slide to the next. */
  sliderWidth: number;
  itemWidth: number;
  layout?: 'default';
  /** The scale of the slides beside the active one; 1 when absent. */
  inactiveSlideScale?: number;
  inactiveSlideOpacity?: number;
  /** Where in the carousel the active slide stands; in its middle when absent. */
  activeSlideAlignment?: 'start' | 'center' | 'end';
  /** True when absent. */
  enableSnap?: boolean;
  /** Gets what moves the carousel to a slide. */
  setRef?: (carousel: CarouselHandle) => void;
  onSnapItem?: (index: number) => void;
  /** Dots under two slides or more. */
  usePagination?: boolean;
  contentContainerCustomStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

// Its own type would have each slide's data animated.
const SlideList = Animated.FlatList as unknown as typeof FlatList;

const SHARE = { start: 0, center: 0.5, end: 1 };
/** No scrolling for so long: the carousel stands. */
const REST = 80;

/** Slides beside each other, one of which is always in its place. */
export function CarouselView<Item>(props: Props<Item>) {
  const { data, renderItem, sliderWidth, itemWidth, inactiveSlideScale = 1, inactiveSlideOpacity = 1, ...more } = props;
  const { activeSlideAlignment = 'center', enableSnap = true, setRef, onSnapItem, usePagination, ...others } = more;
  const {
    contentContainerCustomStyle,
    containerStyle,
    layout,
    onScroll,
    scrollEnabled = true,
    style,
    ...rest
  } = others;
  const slides = data ?? [];
  const list = useRef<FlatList<Item>>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const [active, follow] = useActiveSlide(slides.length, itemWidth, onSnapItem);

  const handOut = useEffectEvent((width: number) =>
    setRef?.({
      snapToItem: (index, animated = true) => list.current?.scrollToOffset({ offset: index * width, animated }),
    }),
  );
  useEffect(() => handOut(itemWidth), [itemWidth]);
  useEffect(scrollByMouse, []);

  const custom: ViewStyle = StyleSheet.flatten([styles.content, contentContainerCustomStyle]) ?? {};
  const free = sliderWidth - itemWidth;
  const left = Math.max(free * SHARE[activeSlideAlignment], space(custom, 'Left'));
  const right = Math.max(free - left, space(custom, 'Right'));
  const changes = inactiveSlideScale !== 1 || inactiveSlideOpacity !== 1;
  return (
    <View style={containerStyle}>
      <SlideList
        keyExtractor={(_item, index) => String(index)}
        showsHorizontalScrollIndicator={false}
        removeClippedSubviews={false}
        disableIntervalMomentum
        decelerationRate="fast"
        {...rest}
        ref={list}
        horizontal
        scrollEnabled={scrollEnabled || isWeb}
        data={slides}
        getItemLayout={(_data, index) => ({ length: itemWidth, offset: left + itemWidth * index, index })}
        snapToOffsets={enableSnap ? slides.map((_slide, index) => index * itemWidth) : undefined}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: motion.fade.useNativeDriver,
          listener: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
            const { contentOffset, layoutMeasurement } = event.nativeEvent;
            if (!layoutMeasurement.width) return; // a browser puts what another screen covers back to its start
            follow(contentOffset.x);
            onScroll?.(event);
          },
        })}
        style={[{ width: sliderWidth }, enableSnap && webSnap(left), !scrollEnabled && webStill, style]}
        contentContainerStyle={[custom, { paddingLeft: left, paddingRight: right }]}
        renderItem={({ item, index }) => {
          const beside = (value: number) =>
            offset.interpolate({
              inputRange: [index - 1, index, index + 1].map((place) => place * itemWidth),
              outputRange: [value, 1, value],
              extrapolate: 'clamp',
            });
          const look = changes && {
            opacity: beside(inactiveSlideOpacity),
            transform: [{ scale: beside(inactiveSlideScale) }],
          };
          return (
            // Two boxes: a browser would snap to where a shrunken one begins.
            <View style={[{ width: itemWidth }, webSlide]}>
              <Animated.View style={look}>{renderItem({ item, index })}</Animated.View>
            </View>
          );
        }}
      />
      {usePagination && slides.length > 1 && <Dots count={slides.length} active={active} />}
    </View>
  );
}

/** The slide nearest to its place, at once; and a call for each slide that the carousel comes to stand at. */
function useActiveSlide(count: number, width: number, onSnapItem?: (index: number) => void) {
  const [active, setActive] = useState(0);
  const stand = useRef({ index: 0, timer: undefined as ReturnType<typeof setTimeout> | undefined });
  const report = useRef(onSnapItem);
  useEffect(() => {
    report.current = onSnapItem;
  });
  useEffect(() => () => clearTimeout(stand.current.timer), []);
  const follow = (offset: number) => {
    const index = Math.min(Math.max(Math.round(offset / width), 0), count - 1);
    setActive(index);
    clearTimeout(stand.current.timer);
    if (index === stand.current.index || Math.abs(offset - index * width) > 2) return;
    stand.current.timer = setTimeout(() => {
      stand.current.index = index;
      report.current?.(index);
    }, REST);
  };
  return [Math.min(active, count - 1), follow] as const;
}

function Dots({ count, active }: { count: number; active: number }) {
  const styles = useStyles();
  return (
    <View style={styles.dots}>
      {Array.from({ length: count }, (_, index) => (
        <View key={String(index)} style={[styles.dot, index === active && styles.activeDot]} />
      ))}
    </View>
  );
}

function space(style: ViewStyle, side: 'Left' | 'Right'): number {
  const given = style[`padding${side}`] ?? style.paddingHorizontal ?? style.padding;
  return typeof given === 'number' ? given : 0;
}

// A browser snaps by style alone.
const isWeb = Platform.OS === 'web';
const webSnap = (scrollPaddingLeft: number) =>
  isWeb && ({ scrollSnapType: 'x mandatory', scrollPaddingLeft } as ViewStyle);
const webSlide = isWeb && ({ scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle);
// A list that is switched off there keeps every touch to itself, also one that would scroll the page.
const webStill = isWeb && ({ overflowX: 'hidden', touchAction: 'pan-y' } as ViewStyle);

const styles = StyleSheet.create({ content: { paddingBottom: 8 } });

const useStyles = themedStyles(({ icon }) => ({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 4 },
  dot: { width: 6, height: 6, borderRadius: 2, backgroundColor: icon.fillEmpty },
  activeDot: { width: 12, backgroundColor: icon.fillPrimary },
}));
