/*
 * Lets a row be dragged left off a delete action that lies behind it. The gesture moves `offset`,
 * an animated value, without a redraw at each step; React state holds only the measured width and
 * whether the row is aside. `isOpen` tells a gesture which resting place it starts from. On
 * release the row settles open or closed, or slides out and is deleted.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector, type PanGestureConfig, usePanGesture } from 'react-native-gesture-handler';
import { Text } from '@/common/components/Base/Text';
import { fingersOnly, Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { cartLocaleSimple } from '../../locale/cartLocaleSimple';

type Props = {
  onDelete: () => void;
  /** While it `isAside` the row must take no press: a browser ends a mouse's drag with a click. */
  children: (isAside: boolean) => ReactNode;
};

/** Past its action, the row follows the finger at half the pace. */
const FRICTION = 2;
/**
 * A browser has no native driver, so there the animations run in JavaScript.
 */
const useNativeDriver = Platform.OS !== 'web';

/** A row that slides left to uncover "Delete". A second full swipe deletes without the press. */
export function SwipeToDelete({ onDelete, children }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [offset] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);
  // True from the start of a drag until a slide back to 0 has ended, so the action stays drawn
  // behind the row while it moves.
  const [isAside, setIsAside] = useState(false);
  // A ref, because only the gesture's callbacks need it and nothing drawn depends on it.
  const isOpen = useRef(false);
  const actionWidth = width / 4;

  const slideTo = (toValue: number, duration = 160) =>
    Animated.timing(offset, { toValue, duration, useNativeDriver }).start(({ finished }) => {
      // `finished` is false when another slide or a finger has cut this one short, and the row is
      // then still aside.
      if (finished && toValue === 0) setIsAside(false);
    });
  const settle = (open: boolean) => {
    isOpen.current = open;
    slideTo(open ? -actionWidth : 0);
  };
  const remove = () => {
    slideTo(-width, 300);
    onDelete();
  };
  // A closed row answers only to 10 points leftwards, an open one to either side. A move of 12 up
  // or down before that makes the swipe fail.
  const settings: PanGestureConfig & { touchAction: 'pan-y' } = {
    runOnJS: true,
    // A finger on the row still scrolls the list. Given to the `GestureDetector`, it would be lost at each drawing.
    touchAction: 'pan-y',
    activeOffsetX: isAside ? [-10, 10] : -10,
    failOffsetY: [-12, 12],
    onActivate: () => setIsAside(true),
    // With a row 360 wide the action is 90. A pull of 50 from closed moves the row by 50, but a
    // pull of 130 moves it by 90 + 40 / 2 = 110. `Math.max` keeps the row from going right of its
    // place.
    onUpdate: ({ translationX }) => {
      const pulled = Math.max(0, (isOpen.current ? actionWidth : 0) - translationX);
      offset.setValue(-Math.min(pulled, actionWidth + (pulled - actionWidth) / FRICTION));
    },
    // With an action of 90, a closed row let go at -100 opens and at -60 closes again. An open row
    // is deleted by a further -100, stays open at 30 and closes at 50, since the limit is 45. A
    // cancelled gesture never deletes.
    onDeactivate: ({ translationX, canceled }) => {
      const isFull = !canceled && -translationX > actionWidth;
      if (isFull && isOpen.current) remove();
      else settle(isFull || (isOpen.current && translationX < actionWidth / 2));
    },
  };
  const swipe = usePanGesture(settings);

  // The row fades over the second half of its way out: at a width of 360 it is opaque down to -180
  // and gone at -361. The added ones keep the input range rising even before the first layout,
  // when it is -1, 0, 1.
  const opacity = offset.interpolate({ inputRange: [-width - 1, -width / 2, 1], outputRange: [0, 1, 1] });
  // A layout of width 0 is ignored, so the last real measure stays. While the row is aside, a
  // clear layer over it turns a tap into closing it.
  return (
    <View onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}>
      {isAside && (
        <View style={styles.backdrop}>
          <Touchable onPress={remove} style={[styles.action, { width: actionWidth }]}>
            <Text weight="semibold" style={styles.text}>
              {t(cartLocaleSimple.text.delete)}
            </Text>
          </Touchable>
        </View>
      )}
      <GestureDetector gesture={swipe}>
        <Animated.View style={{ opacity, transform: [{ translateX: offset }] }}>
          {children(isAside)}
          {isAside && <Pressable {...fingersOnly} onPress={() => settle(false)} style={StyleSheet.absoluteFill} />}
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const useStyles = themedStyles(({ icon, typography }) => ({
  backdrop: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', borderRadius: 13, backgroundColor: icon.error },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: FontManager.textSmall, color: typography.textWhite },
}));
