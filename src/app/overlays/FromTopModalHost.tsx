/*
 * Slides a panel with the content of ModalStore down from the top edge over a dimmed page. One
 * progress value drives both the dimming and the slide, and the window stays mounted until
 * useProgress reports that nothing is left to draw. Kept holds the content meanwhile.
 */
import { observer } from 'mobx-react-lite';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { ModalWindow } from '@/common/components/Base/sheets/ModalWindow';
import { CM } from '@/common/components/Base/theme/CM';
import { motion } from '@/common/components/Base/theme/motion';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { MAIN_PADDINGBOTTOM, MAIN_PADDINGHORIZONTAL, NAVBAR_HEIGHT } from '@/core/constants';
import { Kept } from './Kept';
import { useProgress } from './useProgress';

const pace = { ...motion.slide, duration: 500 };

export const FromTopModalHost = observer(function FromTopModalHost() {
  const { ModalStore } = useStores();
  const styles = useStyles();
  const { visibleFromTopModal } = ModalStore;
  const { isDrawn, progress } = useProgress(visibleFromTopModal, pace);
  const { top } = useInsets();
  if (!isDrawn) return null;
  // Used by the backdrop, the window's close request and the accessibility escape. Both flags are
  // cleared together, so constVisible does not stay set after the panel has gone.
  const close = () => {
    ModalStore.setVisible('fromTop', false);
    ModalStore.constVisible = false;
  };
  // At 0 the panel sits a full screen height above its place, at 1 in place; halfway, on a screen
  // 800 high, it is at -400.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-CM.screenHeight(), 0] });
  // Some of the dimmed page stays to be tapped.
  const maxHeight = CM.screenHeight() - NAVBAR_HEIGHT;
  // The backdrop is a sibling behind the panel, not its parent, so a press on the content does not
  // close it.
  return (
    <ModalWindow onRequestClose={close}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress }]}>
        <Pressable accessible={false} focusable={false} testID="backdrop" onPress={close} style={styles.backdrop} />
      </Animated.View>
      <Animated.View onAccessibilityEscape={close} style={[styles.panel, { maxHeight, transform: [{ translateY }] }]}>
        <View style={[styles.above, { minHeight: top + MAIN_PADDINGHORIZONTAL }]} />
        <Kept isOpen={visibleFromTopModal}>{ModalStore.childrenComponent}</Kept>
      </Animated.View>
    </ModalWindow>
  );
});

/**
 * The strip above the content can shrink, but not below the minHeight set on it, which keeps the
 * top inset free.
 */
const useStyles = themedStyles(({ background }) => ({
  backdrop: { flex: 1, backgroundColor: 'rgba(0,0,0,0.6)' },
  panel: {
    overflow: 'hidden',
    alignItems: 'center',
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: background.white,
  },
  // The room above the content gives way on a low screen, before the content has to scroll.
  above: { height: MAIN_PADDINGBOTTOM + MAIN_PADDINGHORIZONTAL + 24, flexShrink: 1000 },
}));
