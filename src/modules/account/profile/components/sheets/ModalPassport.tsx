import { PhotoSheet } from '@/common/components/UI/gallery/PhotoSheet';

type Props = { visible: boolean; onClose: () => void; setFile: (file: { uri: string }) => void };

/** Closes before it hands the photo over: the caller opens another screen with it. */
export const ModalPassport = ({ visible, onClose, setFile }: Props) => (
  <PhotoSheet
    visible={visible}
    onClose={onClose}
    setImage={(uri) => {
      onClose();
      setFile({ uri });
    }}
  />
);
