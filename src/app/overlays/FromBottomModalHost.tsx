/*
 * Slides the content of ModalStore up as a sheet at the bottom edge while visibleFromBottomModal
 * is set. A press on the backdrop clears the flag, and Kept holds the content on the way out.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { SlidingModal } from '@/common/components/Base/sheets/SlidingModal';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { Kept } from './Kept';

export const FromBottomModalHost = observer(function FromBottomModalHost() {
  const { ModalStore } = useStores();
  const styles = useStyles();
  const { visibleFromBottomModal } = ModalStore;
  // The sheet grows with its content up to a limit: on a screen 800 high, a NAVBAR_HEIGHT of 50
  // would leave 800 - 95 = 705. Beyond that, overflow is clipped.
  return (
    <SlidingModal
      visible={visibleFromBottomModal}
      backdropColor="rgba(0,0,0,0.2)"
      onBackdropPress={() => ModalStore.setVisible('fromBottom', false)}
      style={styles.atBottom}
    >
      <View style={[styles.sheet, { maxHeight: CM.screenHeight() - 1.9 * NAVBAR_HEIGHT }]}>
        <Kept isOpen={visibleFromBottomModal}>{ModalStore.childrenComponent}</Kept>
      </View>
    </SlidingModal>
  );
});

const useStyles = themedStyles(({ background }) => ({
  atBottom: { justifyContent: 'flex-end' },
  sheet: {
    minHeight: 80,
    overflow: 'hidden',
    paddingTop: 20,
    paddingHorizontal: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: background.white,
  },
}));
