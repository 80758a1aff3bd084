import { useStores } from '@/common/functions/hook/useStores';
import { t } from '@/core/locale/Translations';
import { ModalPicture } from './ModalPicture';

const SQUARE = { width: 352, height: 352 };
/** The sheet slides away before an alert can show. */
const SHEET_GONE = 400;

type Props = {
  /** A profile photo when absent. */
  label?: string;
  visible: boolean;
  onClose: () => void;
  setImage: (address: string) => void;
};

/** Takes or picks a photo in the size that the member service keeps, and explains a refused permission. */
export function PhotoSheet({ label = t('account.profile.photo'), ...props }: Props) {
  const { AlertStore } = useStores();
  const explainRefusal = () =>
    AlertStore.show({
      header: t('system.camera.permission.header'),
      title: t('system.camera.permission.title'),
      buttonRow: true,
      actions: [{ text: t('alert.account.button.cancel'), onPress: AlertStore.close }],
    });
  return (
    <ModalPicture {...props} label={label} resize={SQUARE} onError={() => setTimeout(explainRefusal, SHEET_GONE)} />
  );
}
