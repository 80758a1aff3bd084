/*
 * Fades the content of ModalStore in at the centre while visibleCenterModal is set. A press on the
 * backdrop clears that flag, and Kept holds the content while the modal fades out.
 */
import { observer } from 'mobx-react-lite';
import { SlidingModal } from '@/common/components/Base/sheets/SlidingModal';
import { useStores } from '@/common/functions/hook/useStores';
import { Kept } from './Kept';

export const CenterModalHost = observer(function CenterModalHost() {
  const { ModalStore } = useStores();
  const { visibleCenterModal } = ModalStore;
  return (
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
  );
});
