/*
 * Lays one message over the screen, with a dark backdrop behind it. The banner closes when its
 * time is up, when the backdrop is touched or when it is pushed upwards; all three only call
 * onClose, and the owner answers with isLeaving, which sends the banner off. The timer and the
 * vibration belong to the mount, so a new message needs a freshly mounted banner, which it gets
 * when the owner draws nothing in between.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, PanResponder, Pressable, StyleSheet, Vibration, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { motion } from '@/common/components/Base/theme/motion';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { NotificationManager } from '../managers/NotificationManager';

type Props = { title: string; body: string; isLeaving: boolean; onPress: () => void; onClose: () => void };

/** Places of the banner, from where it rests. */
const ABOVE = -200;
/**
 * The banner follows a finger downwards no further than this: a drag of 50 moves it by 10, one of
 * -60 by the full -60.
 */
const LOWEST = 10;
/**
 * Letting go at -25 closes the banner; at -15 it springs back.
 */
const CLOSES_ABOVE = -20;
/**
 * Both the line height of the body and the measure by which its lines are counted, so the two must
 * stay equal.
 */
const LINE = 22;

/** The banner's place: it drops in, follows the finger, and leaves upwards. */
function useDrop(isLeaving: boolean, onClose: () => void) {
  const [offset] = useState(() => new Animated.Value(ABOVE));
  // Runs at the mount, for the drop from above, and again when isLeaving changes; the spring
  // starts from wherever a finger has left the banner.
  useEffect(() => {
    Animated.spring(offset, { toValue: isLeaving ? ABOVE : 0, bounciness: 2, ...motion.spring }).start();
  }, [offset, isLeaving]);
  // Made once, so a gesture under way is not lost to a render. It keeps the onClose of the first
  // render, which must therefore still work later on.
  const [{ panHandlers }] = useState(() => {
    const springBack = () => Animated.spring(offset, { toValue: 0, ...motion.spring }).start();
    return PanResponder.create({
      // Asks in the capture phase, so a drag is taken from the Pressable inside the banner. Up to
      // 4 points of movement remain a tap.
      onMoveShouldSetPanResponderCapture: (_event, { dy }) => Math.abs(dy) > 4,
      onPanResponderMove: (_event, { dy }) => offset.setValue(Math.min(dy, LOWEST)),
      onPanResponderRelease: (_event, { dy }) => (dy < CLOSES_ABOVE ? onClose() : springBack()),
      onPanResponderTerminate: springBack,
    });
  });
  return { offset, panHandlers };
}

/** One message over whatever screen is on show. It stays longer when there is more to read. */
export function PushBanner({ title, body, isLeaving, onPress, onClose }: Props) {
  const styles = useStyles();
  // Keeps the text clear of the status bar or notch; where the inset is small, the usual padding
  // is the minimum.
  const paddingTop = Math.max(MAIN_PADDINGBOTTOM, useInsets().top) + MAIN_PADDINGHORIZONTAL;
  const { offset, panHandlers } = useDrop(isLeaving, onClose);
  const [isLong, setIsLong] = useState(false);

  // Lets the timer call the latest onClose without depending on it. As a dependency it would
  // restart the countdown whenever the owner passed a new function.
  const timeIsUp = useEffectEvent(onClose);
  useEffect(() => {
    // The body's length is known only after layout. A height of 66 is 66 / 22 = 3 lines, which
    // sets isLong, clears the short timer and starts a full 5000 from then.
    const timer = setTimeout(() => timeIsUp(), isLong ? 5000 : 3000);
    return () => clearTimeout(timer);
  }, [isLong]);
  // Once per mount. When the flags cannot be read, the banner simply shows without vibrating.
  useEffect(() => {
    NotificationManager.getFlags().then(
      ({ isSound }) => isSound && Vibration.vibrate(),
      () => {},
    );
  }, []);

  // The window fills the screen and its backdrop takes the touches beside the banner, so the
  // screen below cannot be used until the message has gone.
  return (
    <View style={styles.window}>
      <View
        testID="backdrop"
        onStartShouldSetResponder={() => true}
        onResponderRelease={onClose}
        style={styles.overlay}
      />
      <Animated.View role="alert" {...panHandlers} style={{ transform: [{ translateY: offset }] }}>
        <Pressable
          role="button"
          onPress={onPress}
          style={({ pressed }) => [styles.banner, { paddingTop }, pressed && styles.pressed]}
        >
          <SVGBase xml={ImageManager.v2.commons.wendora_noti_logo_v2} style={styles.logo} />
          <View style={styles.texts}>
            <Text weight="semibold" numberOfLines={2}>
              {title}
            </Text>
            <Text
              numberOfLines={3}
              // A browser's text does not tell its number of lines.
              onLayout={({ nativeEvent }) => setIsLong(Math.round(nativeEvent.layout.height / LINE) >= 3)}
              style={styles.body}
            >
              {body}
            </Text>
          </View>
        </Pressable>
      </Animated.View>
    </View>
  );
}

const useStyles = themedStyles(({ background }) => ({
  window: { ...StyleSheet.absoluteFill, zIndex: 10, elevation: 2 }, // as high as a dialog that is open
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  banner: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    padding: MAIN_PADDINGHORIZONTAL,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: background.white,
    ...shadows.card,
  },
  pressed: { backgroundColor: background.disabled },
  logo: { borderRadius: 10, ...shadows.card },
  texts: { flex: 1 },
  body: { lineHeight: LINE },
}));
