import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { ModalBottom } from '@/common/components/Base/sheets/ModalBottom';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { MAIN_PADDINGHORIZONTAL_LR, NAVBAR_HEIGHT } from '@/core/constants';

type Props = {
  visible: boolean;
  /** The traveller swiped down or pressed outside. The popup stays until `visible` is off. */
  onClose: () => void;
  /** The popup is gone. */
  onModalHide?: () => void;
  /** Given at all, true or false: the popup lies inside the view that holds it, not over the whole app. */
  coverScreen?: boolean;
  /** What a screen reader calls it, when its first words do not say what it is. */
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A box in the middle of the screen, for summaries and details. */
export function Popup({ label, containerStyle, children, ...modal }: Props) {
  const styles = useStyles();
  const { top, bottom } = useInsets();
  const room = {
    width: CM.screenWidth() - MAIN_PADDINGHORIZONTAL_LR,
    maxHeight: CM.screenHeight() - 2 * Math.max(NAVBAR_HEIGHT, top, bottom),
  };
  return (
    <ModalBottom {...modal} unSafeAreaView modalProps={{ label, style: styles.centred }}>
      <View style={[styles.box, room, containerStyle]}>{children}</View>
    </ModalBottom>
  );
}

const useStyles = themedStyles(({ background }) => ({
  centred: { justifyContent: 'center' },
  box: {
    flexShrink: 1,
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: background.white,
  },
}));
