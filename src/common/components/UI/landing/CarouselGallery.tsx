import { type ReactElement, type ReactNode, type Ref, useCallback, useEffect, useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import {
  Carousel,
  type CarouselPanGesture,
  type CarouselProps,
  type CarouselRef,
} from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';
import { useReducedMotion } from '@/common/functions/hook/useReducedMotion';

type Passed = 'autoplayInterval' | 'keyExtractor' | 'onSnapToItem' | 'renderWindowSize' | 'testID';

type Props<Item> = Pick<CarouselProps<Item>, Passed> & {
  ref?: Ref<CarouselRef>;
  data?: readonly Item[] | null;
  renderItem: (slide: { item: Item; index: number }) => ReactElement;
  /** Drawn after the carousel, in its frame. */
  indicatorComponent: (total: number, index: number) => ReactNode;
  /** Shown in place of the carousel while there is nothing to show. */
  ListEmptyComponent?: ReactNode;
  /** Slides lie over one another, so they cannot give the frame its height. */
  height: number;
  /** The widths of the screen when absent. */
  sliderWidth?: number;
  itemWidth?: number;
  /** These three are on when absent. */
  autoplay?: boolean;
  loop?: boolean;
  lockScrollWhileSnapping?: boolean;
  /** Waited once (ms), before it begins to play. */
  autoplayDelay?: number;
  carouselGalleryContainerStyle?: StyleProp<ViewStyle>;
};

const SNAP = { type: 'timing', duration: 400 } as const;

/** Banners that turn by themselves, round and round. It brings the gesture kit: keep it out of what loads at start. */
export function CarouselGallery<Item>(props: Props<Item>) {
  const { width: screen } = useWindowDimensions();
  const { data, height, sliderWidth = screen, itemWidth = screen, indicatorComponent, ...more } = props;
  const { autoplay = true, autoplayDelay = 0, loop = true, lockScrollWhileSnapping = true, ...others } = more;
  const { carouselGalleryContainerStyle, ListEmptyComponent, ...rest } = others;
  const total = data?.length ?? 0;
  const [nearest, setNearest] = useState(0);
  const follow = useCallback((progress: number) => setNearest(Math.round(progress)), []);
  const [isWaiting] = useWhile(autoplayDelay, autoplayDelay > 0);
  const [isSnapping, setSnapping] = useWhile(SNAP.duration, false);
  const isCalm = useReducedMotion();

  const configure = useCallback(
    (pan: CarouselPanGesture) => {
      pan.config.touchAction = 'pan-y'; // a finger on the pictures still scrolls the page
      pan.activeOffsetX([-10, 10]).onEnd(() => {
        'worklet';
        scheduleOnRN(setSnapping, true);
      });
    },
    [setSnapping],
  );
  return (
    <View style={[{ width: sliderWidth, height }, carouselGalleryContainerStyle]}>
      {total === 0 ? (
        ListEmptyComponent
      ) : (
        <Carousel
          {...rest}
          data={data as Item[]}
          loop={loop}
          autoplay={autoplay && !isWaiting && !isCalm}
          scrollEnabled={!(lockScrollWhileSnapping && isSnapping)}
          itemSize={itemWidth}
          animation={SNAP}
          onProgressChange={follow}
          onConfigurePanGesture={configure}
          style={{ width: sliderWidth, height }}
        />
      )}
      {indicatorComponent(total, total && ((nearest % total) + total) % total)}
    </View>
  );
}

/** A flag that goes off by itself. */
function useWhile(duration: number, atFirst: boolean) {
  const [isOn, setOn] = useState(atFirst);
  useEffect(() => {
    if (!isOn) return;
    const timer = setTimeout(() => setOn(false), duration);
    return () => clearTimeout(timer);
  }, [isOn, duration]);
  return [isOn, setOn] as const;
}
