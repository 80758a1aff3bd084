/*
 * Draws a floating contact bubble that fades in and slides to its open place, can be dragged, and
 * fans out three balls that open a phone, messenger or line address. The parent owns whether it is
 * open or expanded and hears of presses through callbacks. Position is the sum of two shared
 * parts, a place that follows the open state and a drag offset. The spot of the last accepted drop
 * also reaches the balls, which use it to choose the side they fan out to.
 */
import { useEffect, useEffectEvent } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { ImageManager } from '@/common/assets/ImageManager';
import { Inert } from '@/common/components/Base/layout/Inert';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useInsets } from '@/common/functions/hook/useInsets';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { links } from '@/platform/links/links';
import { ownLayer } from '@/platform/screen/ownLayer';
import { fanSide, mayRest, openTop, SIZE } from './contactPlaces';

export type Point = { readonly x: number; readonly y: number };

/**
 * The bubble stays mounted while closed, faded out and inert, so it can move between its two
 * places.
 */
type Props = {
  isOpen: boolean;
  isExpanded: boolean;
  /** Where the centre of the closed bubble lies. */
  restingPoint: Point;
  onPress: () => void;
  onClose: () => void;
};

/**
 * Three quarters of the bubble, which leaves an eighth of SIZE on each side when a ball is centred
 * on it.
 */
const BALL = 0.75 * SIZE;
/** How far the last of the three ways goes, up or down, and with it the box of all. A browser would find more to scroll. */
const REACH = Platform.OS === 'web' ? 0 : 3 * SIZE;
const MOVE = { duration: 700 };
const APPEAR = { duration: 1000, easing: Easing.linear };
const VANISH = { duration: 1000, easing: Easing.inOut(Easing.ease) };

/**
 * A setting that is absent gives empty text.
 */
const addressOf = (id: string) => ConfigurationManager.get(`tour.collective.contract.${id}`) ?? '';
/**
 * Read at each drawing, not once at loading. The order sets the distance: the first ball lies one
 * SIZE away, the third three, which is as far as REACH goes. A fourth entry would need a larger
 * REACH.
 */
const actions = () => {
  const { Tel_icon, Messenger_icon, Line_icon } = ImageManager.v2.icon64;
  return [
    { id: 'tel', icon: Tel_icon, address: `tel:${addressOf('tel')}` },
    { id: 'messenger', icon: Messenger_icon, address: addressOf('messenger') },
    { id: 'line', icon: Line_icon, address: addressOf('line') },
  ];
};

/** Where the bubble is: a place that follows `isOpen`, moved by the way it was dragged. */
function useMotion({ isOpen, isExpanded, restingPoint }: Props) {
  const screen = { width: CM.screenWidth(), height: CM.screenHeight() };
  const { bottom } = useInsets();
  // These are top left corners, so half of SIZE is taken off the centre.
  const place = { x: useSharedValue(restingPoint.x - SIZE / 2), y: useSharedValue(restingPoint.y - SIZE / 2) };
  // The drag outlives closing: when the bubble opens again, it returns to where it was last
  // dropped.
  const drag = { x: useSharedValue(0), y: useSharedValue(0) };
  const dragStart = useSharedValue<Point>({ x: 0, y: 0 });
  const opacity = useSharedValue(0);
  const droppedAt = useSharedValue(0);
  const wasDragged = useSharedValue(false);

  // An effect event reads the latest props and sizes without making them dependencies. A new
  // resting point therefore does not move the bubble until `isOpen` changes.
  const move = useEffectEvent(() => {
    // The style adds the drag to the place. Closing takes it off beforehand, so that the sum ends
    // at the resting point: with a drag of 40 and a centre of 300, the place aims at 260 less half
    // of SIZE, and the 40 comes back on top. Opening leaves the drag in.
    const x = isOpen ? screen.width - SIZE - 2 * MAIN_PADDINGHORIZONTAL : restingPoint.x - drag.x.value - SIZE / 2;
    const y = isOpen ? openTop(screen.height, bottom) : restingPoint.y - drag.y.value - SIZE / 2;
    place.x.value = withTiming(x, MOVE);
    place.y.value = withTiming(y, MOVE);
  });
  useEffect(() => {
    move();
    opacity.value = withTiming(isOpen ? 1 : 0, isOpen ? APPEAR : VANISH);
  }, [isOpen, opacity]);

  // Dragging stops while the fan is out, so the balls stay where they were fanned.
  const pan = usePanGesture({
    enabled: isOpen && !isExpanded,
    // Reset at each touch, before it is known whether it becomes a drag; a plain press thus leaves
    // it false.
    onBegin: () => {
      wasDragged.value = false;
    },
    onActivate: () => {
      wasDragged.value = true;
      // The translation of a gesture starts from zero each time. Without the earlier offset, a
      // second drag would make the bubble jump back first.
      dragStart.value = { x: drag.x.value, y: drag.y.value };
    },
    onUpdate: ({ translationX, translationY }) => {
      drag.x.value = dragStart.value.x + translationX;
      drag.y.value = dragStart.value.y + translationY;
    },
    onDeactivate: ({ absoluteX, absoluteY }) => {
      // The test takes the finger's position, not the bubble's corner. A drop that is allowed
      // keeps the offset as it is.
      if (mayRest(absoluteX, absoluteY, screen)) {
        droppedAt.value = absoluteY;
        return;
      }
      // Otherwise the bubble springs back to where this drag began, and `droppedAt` keeps the last
      // accepted drop.
      drag.x.value = withSpring(dragStart.value.x);
      drag.y.value = withSpring(dragStart.value.y);
    },
  });

  // The bubble stays above its neighbours until the fade has ended, and only then drops to level
  // 0. Both parts of the position are added here, so either can be animated without disturbing the
  // other.
  const style = useAnimatedStyle(() => ({
    opacity: opacity.value,
    zIndex: opacity.value > 0 ? 100 : 0,
    transform: [
      { translateX: place.x.value + drag.x.value },
      { translateY: place.y.value + drag.y.value },
      { scale: isExpanded ? 1.2 : 1.1 },
    ],
  }));
  return { pan, style, droppedAt, wasDragged };
}

/**
 * A bubble over a screen that can be dragged about and fans out the ways to reach the company. Phones give no touch to
 * what a transform has moved out of its parent: the bubble moves with the view that hears its drags, not inside it.
 */
export function ContactBubble(props: Props) {
  const { isOpen, isExpanded, onPress, onClose } = props;
  const { t } = useTranslation();
  const { pan, style, droppedAt, wasDragged } = useMotion(props);
  // A browser ends a drag with a click.
  const press = () => (Platform.OS === 'web' && wasDragged.value ? undefined : onPress());
  return (
    <Animated.View pointerEvents="box-none" style={[styles.bubble, style]}>
      <GestureDetector gesture={pan}>
        <Inert inert={!isOpen} pointerEvents="box-none" style={styles.content}>
          <Touchable
            accessibilityLabel={t('contact.open')}
            aria-expanded={isExpanded}
            activeOpacity={0.9}
            onPress={press}
            style={styles.content}
          >
            <SVGBase xml={ImageManager.v2.icon64.Contract_illus} width={1.5 * SIZE} height={1.5 * SIZE} />
          </Touchable>
          <Inert inert={!isExpanded} pointerEvents="box-none" style={styles.fan}>
            {actions().map(({ id, icon, address }, n) => (
              <Ball key={id} distance={isExpanded ? SIZE * (n + 1) : 0} droppedAt={droppedAt}>
                <Touchable
                  accessibilityLabel={t(`contact.${id}`)}
                  // The address opens without asking first: Android says that it cannot open "tel:", and then does.
                  onPress={() => address && void links.open(address)}
                  style={styles.round}
                >
                  <SVGBase xml={icon} width={BALL} height={BALL} />
                </Touchable>
              </Ball>
            ))}
          </Inert>
          <Touchable accessibilityLabel={t('common.close')} hitSlop={8} onPress={onClose} style={styles.close}>
            <SVGBase xml={ImageManager.v2.icon20.Close_contract_20px} />
          </Touchable>
        </Inert>
      </GestureDetector>
    </Animated.View>
  );
}

type BallProps = { distance: number; droppedAt: SharedValue<number>; children: React.ReactNode };

/**
 * One way of contact in the fan. A distance of 0 means folded: the ball lies on the bubble, scaled
 * to nothing. Otherwise the distance is turned up or down by where the bubble was last dropped.
 */
function Ball({ distance, droppedAt, children }: BallProps) {
  const screen = { height: CM.screenHeight(), width: CM.screenWidth() };
  const style = useAnimatedStyle(() => ({
    transform: [{ translateY: distance * fanSide(droppedAt.value, screen) }, { scale: distance ? 1 : 0 }],
  }));
  return <Animated.View style={[styles.ball, style]}>{children}</Animated.View>;
}

/**
 * The fan's box begins REACH above the bubble, and a ball's `top` adds REACH again, so an unmoved
 * ball is centred on the bubble. Both must change together. The negative level puts the fan behind
 * the bubble's picture.
 */
const styles = StyleSheet.create({
  bubble: { ...ownLayer, position: 'absolute', top: 0, left: 0, width: SIZE, height: SIZE },
  content: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  round: { borderRadius: SIZE / 2, ...shadows.round },
  fan: { position: 'absolute', top: -REACH, right: 0, bottom: -REACH, left: 0, zIndex: -1 },
  ball: { position: 'absolute', top: REACH + (SIZE - BALL) / 2, left: (SIZE - BALL) / 2 },
  close: { position: 'absolute', top: -8, right: -8, padding: 2, borderRadius: 12 },
});
