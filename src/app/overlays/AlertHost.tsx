/*
 * Connects AlertStore with AlertDialog and fades the result in and out in a window on top. The
 * store's visible flag drives useProgress, whose isDrawn keeps the window mounted until the fade
 * is over, while Kept holds on to the last content. Typed text is written back to the store, which
 * draws the dialog again.
 */
import { observer } from 'mobx-react-lite';
import { useId } from 'react';
import { Animated, KeyboardAvoidingView, View } from 'react-native';
import { motion } from '@/common/components/Base/theme/motion';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { TopWindow } from '@/platform/views/TopWindow';
import { AlertDialog } from './AlertDialog';
import { Kept } from './Kept';
import { useProgress } from './useProgress';

const MARGIN = 40;

/** Draws the alert over everything. It stays until an action, or other code, closes it. */
export const AlertHost = observer(function AlertHost() {
  // The dialog gets a plain copy of the store, made anew in each render. Making it here reads the
  // observable fields inside the observer, so their changes redraw the alert.
  const { AlertStore } = useStores();
  const styles = useStyles();
  const { top, bottom } = useInsets();
  // Shared by the window's label and the dialog's texts, so that screen readers name the window by
  // its words.
  const textId = useId();
  const { visible } = AlertStore;
  const { isDrawn, progress } = useProgress(visible, motion.quick);
  if (!isDrawn) return null;
  return (
    <TopWindow isAlert labelledBy={textId}>
      <Animated.View pointerEvents={visible ? 'auto' : 'none'} style={[styles.backdrop, { opacity: progress }]}>
        <KeyboardAvoidingView behavior="padding" style={styles.window}>
          <View style={[styles.room, { paddingVertical: Math.max(MARGIN, top, bottom) }]}>
            <Kept isOpen={visible}>
              <AlertDialog
                alert={{ ...AlertStore }}
                textId={textId}
                onType={(text) => {
                  AlertStore.valueKeyConfirm = text;
                }}
                onPress={({ onPress }) => {
                  // A second tap may come while the dialog fades out.
                  if (AlertStore.visible) onPress();
                }}
              />
            </Kept>
          </View>
        </KeyboardAvoidingView>
      </Animated.View>
    </TopWindow>
  );
});

const useStyles = themedStyles(() => ({
  backdrop: { flex: 1, backgroundColor: 'rgba(0,0,0,0.5)' },
  window: { flex: 1 },
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: MARGIN },
}));
