import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { SafeAreaWrapper } from '../layout/SafeAreaWrapper';
import { CM } from '../theme/CM';
import { themedStyles } from '../theme/themedStyles';
import { type ModalSettings, SlidingModal } from './SlidingModal';

export type ModalBottomProps = {
  visible: boolean;
  /** The traveller swiped down or pressed outside. The sheet stays until `visible` is off. */
  onClose: () => void;
  /** The sheet is gone. */
  onModalHide?: () => void;
  /** Given at all, true or false: the sheet lies inside the view that holds it, not over the whole app. */
  coverScreen?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shows the children alone, without the white sheet. */
  unSafeAreaView?: boolean;
  /** Laid over the sheet's own settings; `{ swipeDirection: null }` turns swiping off. */
  modalProps?: ModalSettings;
  children?: ReactNode;
};

/** A sheet that rises from the lower edge. */
export function ModalBottom(props: ModalBottomProps) {
  const { visible, onClose, onModalHide, coverScreen, containerStyle, unSafeAreaView, modalProps, children } = props;
  const styles = useStyles();
  return (
    <SlidingModal
      visible={visible}
      swipeDirection="down"
      onSwipeComplete={onClose}
      onBackdropPress={onClose}
      onModalHide={onModalHide}
      coverScreen={coverScreen === undefined}
      style={styles.atBottom}
      {...modalProps}
    >
      {unSafeAreaView ? (
        children
      ) : (
        <SafeAreaWrapper
          noneFocus={['top']}
          style={[styles.sheet, { maxHeight: CM.screenHeight() - NAVBAR_HEIGHT }, containerStyle]}
        >
          {children}
        </SafeAreaWrapper>
      )}
    </SlidingModal>
  );
}

const useStyles = themedStyles(({ background }) => ({
  atBottom: { justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    flexShrink: 1,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: background.white,
  },
}));
