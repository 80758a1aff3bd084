/*
 * Shows its children on a white sheet that slides in from above over a nearly opaque black
 * backdrop. A swipe up and a press on the backdrop both just call `onClose`; the caller then has
 * to turn `visible` off. The sheet's height is limited to the screen less `NAVBAR_HEIGHT`.
 */
import { Platform } from 'react-native';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { SafeAreaWrapper } from '../layout/SafeAreaWrapper';
import { CM } from '../theme/CM';
import { ColorManager } from '../theme/ColorManager';
import { themedStyles } from '../theme/themedStyles';
import type { ModalBottomProps } from './ModalBottom';
import { type ModalSettings, SlidingModal } from './SlidingModal';

/**
 * Without `modalProps` and `unSafeAreaView`, a caller can neither change the swiping nor drop the
 * white sheet.
 */
type Props = Omit<ModalBottomProps, 'unSafeAreaView' | 'modalProps'> & Pick<ModalSettings, 'label'>;

/** A sheet that drops from the upper edge. */
export function ModalTop({ visible, onClose, onModalHide, coverScreen, label, containerStyle, children }: Props) {
  const styles = useStyles();
  return (
    <SlidingModal
      visible={visible}
      label={label}
      swipeDirection="up"
      animationIn="slideInDown"
      animationOut="slideOutUp"
      onSwipeComplete={onClose}
      onBackdropPress={onClose}
      onModalHide={onModalHide}
      coverScreen={coverScreen === undefined}
      backdropColor={ColorManager.black}
      backdropOpacity={0.97}
      style={styles.atTop}
    >
      <SafeAreaWrapper
        noneFocus={Platform.OS === 'ios' ? ['bottom'] : undefined}
        style={[styles.sheet, { maxHeight: CM.screenHeight() - NAVBAR_HEIGHT }, containerStyle]}
      >
        {children}
      </SafeAreaWrapper>
    </SlidingModal>
  );
}

/**
 * The sheet hangs from the upper edge, so only its lower corners are round, and `overflow` cuts
 * the children off at them.
 */
const useStyles = themedStyles(({ background }) => ({
  atTop: { justifyContent: 'flex-start' },
  sheet: {
    width: '100%',
    justifyContent: 'flex-start',
    overflow: 'hidden',
    borderBottomLeftRadius: 15,
    borderBottomRightRadius: 15,
    backgroundColor: background.white,
  },
}));
