import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SlidingModal } from '@/common/components/Base/sheets/SlidingModal';
import { useStores } from '@/common/functions/hook/useStores';
import { Kept } from './Kept';

export const CenterModalHost = observer(function CenterModalHost() {
  const { ModalStore } = useStores();
  const { visibleCenterModal } = ModalStore;
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <SlidingModal
        visible={visibleCenterModal}
        coverScreen={false}
        animationIn="fadeIn"
        animationOut="fadeOut"
        backdropColor="rgba(0,0,0,0.7)"
        onBackdropPress={() => ModalStore.setVisible('center', false)}
      >
        <Kept isOpen={visibleCenterModal}>{ModalStore.childrenComponent}</Kept>
      </SlidingModal>
    </View>
  );
});

// The layer is as high as the banner of a message that arrives, which comes later and so lies above it.
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 2 } });
