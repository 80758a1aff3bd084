import { type ComponentRef, type ReactNode, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Dimensions,
  type GestureResponderEvent,
  PanResponder,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { backKey } from '@/platform/screen/backKey';
import { screenFocus } from '@/platform/screen/screenFocus';
import { motion } from '../theme/motion';
import { useTheme } from '../theme/ThemeProvider';
import { ModalWindow } from './ModalWindow';
import { useDialogName } from './useDialogName';

type Side = 'up' | 'down';

export type ModalSettings = {
  /** The swipe that closes; `null` for none. */
  swipeDirection?: Side | null;
  /** How far a swipe must travel. */
  swipeThreshold?: number;
  onSwipeComplete?: () => void;
  onBackdropPress?: () => void;
  /** The phone's back key, and Escape. As a press on the backdrop when absent. */
  onBackButtonPress?: () => void;
  animationIn?: 'slideInUp' | 'slideInDown' | 'fadeIn';
  animationOut?: 'slideOutDown' | 'slideOutUp' | 'fadeOut';
  backdropColor?: string;
  backdropOpacity?: number;
  /** When false, it is drawn inside the view that holds it, not in a window over the whole app. */
  coverScreen?: boolean;
  onModalHide?: () => void;
  /** What a screen reader calls it, when its first words do not say what it is. */
  label?: string;
  /** Where the content lies: `justifyContent`. */
  style?: StyleProp<ViewStyle>;
  /**
   * A swipe over something that scrolls only scrolls it. With `scrollTo` and `scrollOffset` of that scroll view it also
   * closes, once the view is at its start.
   */
  scrollTo?: (target: { y: number; animated?: boolean }) => void;
  scrollOffset?: number;
  scrollOffsetMax?: number;
  propagateSwipe?: boolean;
};
type Props = ModalSettings & { visible: boolean; children?: ReactNode };

type BackdropProps = { onPress?: () => void; color: string; opacity?: number; style?: StyleProp<ViewStyle> };

/** Hears presses beside the content. It is no button: a keyboard or a screen reader has nothing to find here. */
const Backdrop = ({ onPress, color, opacity, style }: BackdropProps) => (
  <View
    testID="backdrop"
    onStartShouldSetResponder={() => true}
    onResponderRelease={onPress}
    style={[StyleSheet.absoluteFill, { backgroundColor: color, opacity }, style]}
  />
);

/** A browser tells no responder that it is about to scroll, so look for what scrolls under the finger. */
function isOverScroller({ target, currentTarget }: GestureResponderEvent): boolean {
  if (Platform.OS !== 'web') return false;
  const end = currentTarget as unknown as Element | null;
  for (let node = target as unknown as Element | null; node && node !== end; node = node.parentElement)
    if (node.scrollHeight > node.clientHeight + 1 && /auto|scroll/.test(getComputedStyle(node).overflowY)) return true;
  return false;
}

function closesBy(settings: ModalSettings, event: GestureResponderEvent, dx: number, dy: number): boolean {
  const { swipeDirection, scrollTo, scrollOffset = 0, scrollOffsetMax = 0 } = settings;
  if (!swipeDirection) return false;
  const way = swipeDirection === 'down' ? dy : -dy;
  if (way < 12 || way < Math.abs(dx)) return false;
  if (!scrollTo) return !isOverScroller(event);
  return swipeDirection === 'down' ? scrollOffset <= 0 : scrollOffset >= scrollOffsetMax;
}

/** The drag of the content under the finger: it springs back, unless the caller hides the modal. */
function useSwipe(settings: ModalSettings) {
  const latest = useRef(settings);
  useEffect(() => {
    latest.current = settings;
  });
  const [swipe] = useState(() => {
    const drag = new Animated.Value(0);
    let before = 0; // `dy` starts again once the swipe is ours
    const travelled = (dy: number) => Math.max(0, latest.current.swipeDirection === 'up' ? -dy : dy);
    const springBack = () => Animated.spring(drag, { toValue: 0, bounciness: 0, ...motion.spring }).start();
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponder: (event, { dx, dy }) => {
        before = dy;
        return closesBy(latest.current, event, dx, dy);
      },
      onPanResponderMove: (_event, { dy }) =>
        drag.setValue(latest.current.swipeDirection === 'up' ? -travelled(dy) : travelled(dy)),
      onPanResponderRelease: (_event, { dy }) => {
        springBack();
        if (travelled(before + dy) > (latest.current.swipeThreshold ?? 100)) latest.current.onSwipeComplete?.();
      },
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: springBack,
    });
    return { drag, panHandlers };
  });
  return swipe;
}

type CoverProps = { view: RefObject<ComponentRef<typeof View> | null>; label?: string; children: ReactNode };

/** Lies over the views beside it, which keyboards and screen readers pass over until it goes. */
function Cover({ view, label, children }: CoverProps) {
  const name = useDialogName(label);
  useEffect(() => screenFocus.cover(view.current), [view]);
  return (
    <View ref={view} accessibilityViewIsModal style={styles.inPlace}>
      <View role="dialog" {...name} style={styles.window}>
        {children}
      </View>
    </View>
  );
}

/** The phone's back key, or Escape, while the modal has no window of its own that would hear them. */
function useBackKey(active: boolean, onBack: () => void) {
  const back = useEffectEvent(onBack);
  useEffect(() => (active ? backKey.take(() => back()) : undefined), [active]);
}

/**
 * Content that slides in over a dark backdrop and out again. The caller owns `visible`: swipes and presses outside only
 * report the wish to close.
 */
export function SlidingModal({ visible, children, ...settings }: Props) {
  const { animationIn = 'slideInUp', animationOut = 'slideOutDown', coverScreen = true } = settings;
  const overlay = useTheme().color.background.overlay;
  const [present, setPresent] = useState(visible);
  const [height, setHeight] = useState(() => Dimensions.get('window').height);
  const [progress] = useState(() => new Animated.Value(0));
  const { drag, panHandlers } = useSwipe(settings);
  if (visible && !present) setPresent(true);

  const cover = useRef<ComponentRef<typeof View>>(null); // stays empty for a window, which gets the focus by itself
  const shown = useEffectEvent(() => screenFocus.enter(cover.current, settings.label));
  const hidden = useEffectEvent(() => settings.onModalHide?.());
  useEffect(() => {
    if (!present) return;
    if (!visible) drag.stopAnimation();
    const run = Animated.timing(progress, { toValue: visible ? 1 : 0, ...motion.slide });
    run.start(({ finished }) => {
      if (!finished) return;
      if (visible) return shown();
      drag.setValue(0);
      setPresent(false);
    });
    return () => run.stop();
  }, [visible, present, progress, drag]);
  const wasPresent = useRef(false);
  useEffect(() => {
    if (wasPresent.current && !present) hidden();
    wasPresent.current = present;
  }, [present]);

  const onBack = settings.onBackButtonPress ?? settings.onBackdropPress ?? (() => {});
  useBackKey(visible && !coverScreen, onBack);
  if (!present) return null;

  const animation = visible ? animationIn : animationOut;
  const from = { slideInUp: height, slideOutDown: height, slideInDown: -height, slideOutUp: -height };
  const fades = animation === 'fadeIn' || animation === 'fadeOut';
  const slide = fades ? 0 : progress.interpolate({ inputRange: [0, 1], outputRange: [from[animation], 0] });
  const modal = (
    <View style={styles.window} onAccessibilityEscape={onBack}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress }]}>
        <Backdrop
          onPress={settings.onBackdropPress}
          color={settings.backdropColor ?? overlay}
          opacity={settings.backdropOpacity}
        />
      </Animated.View>
      <View pointerEvents="box-none" style={[styles.place, settings.style]}>
        <Animated.View
          {...panHandlers}
          tabIndex={-1} // takes the focus when the modal opens
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[
            styles.content,
            Platform.OS === 'web' && quiet,
            settings.swipeDirection && ownTouches,
            { transform: [{ translateY: slide }, { translateY: drag }] },
            fades && { opacity: progress },
          ]}
        >
          {children}
        </Animated.View>
      </View>
    </View>
  );
  if (!coverScreen) {
    return (
      <Cover view={cover} label={settings.label}>
        {modal}
      </Cover>
    );
  }
  return (
    <ModalWindow label={settings.label} onRequestClose={onBack}>
      {modal}
    </ModalWindow>
  );
}

// Otherwise a browser takes a downward swipe for its "pull to refresh" or to mark text. What scrolls inside still does.
const ownTouches = Platform.OS === 'web' && ({ touchAction: 'none', userSelect: 'none' } as ViewStyle);
const quiet = { outlineStyle: 'none' } as unknown as ViewStyle;
// A control takes the focus while it still lies below the edge. A browser scrolls even a hidden box to it, and Safari
// leaves it there; a clipped one cannot be scrolled.
const clipped = (Platform.OS === 'web' ? 'clip' : 'hidden') as 'hidden';

const styles = StyleSheet.create({
  inPlace: { ...StyleSheet.absoluteFill, zIndex: 10 },
  window: { flex: 1, overflow: clipped },
  place: { flex: 1, justifyContent: 'center' },
  content: { maxHeight: '100%' },
});
