import { PhotoSheet } from '@/common/components/UI/gallery/PhotoSheet';
import { t } from '@/core/locale/Translations';

type Props = { visible: boolean; onClose: () => void; setFile: (file: { uri: string }) => void };

/** Closes before it hands the photo over: the caller opens another screen with it. */
export const ModalPassport = ({ visible, onClose, setFile }: Props) => (
  <PhotoSheet
    label={t('account.profile.passport.photo')}
    visible={visible}
    onClose={onClose}
    setImage={(uri) => {
      onClose();
      setFile({ uri });
    }}
  />
);
