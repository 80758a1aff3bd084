import { ImageManager } from '@/common/assets/ImageManager';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { ListSheet } from '@/common/components/UI/pickers/ListSheet';
import { useTranslation } from '@/core/locale/useTranslation';

type Props = {
  /** The number or the address. */
  entry?: string;
  visible: boolean;
  onClose: () => void;
  /** No line takes a press. */
  disabled?: boolean;
  /** The entry can only be changed. */
  disabledMakeDefault?: boolean;
  onPressMakeDefault: () => void;
  onPressEdit: () => void;
  onPressRemove: () => void;
};

/** What can be done with a listed number or address. It does not close by itself. */
export function ModalMakeDefault({ entry, visible, onClose, disabled, disabledMakeDefault, ...actions }: Props) {
  const { t } = useTranslation();
  const { Check_24px, Edit_24px, Delete_24px } = ImageManager.v2.icon24;
  const line = (key: string, picture: string, act: () => void) => ({
    key,
    text: t(key),
    icon: <SVGBase xml={picture} color={ColorManager.black} />,
    onPress: () => disabled || act(),
  });
  const edit = line('modal.bottom.make.edit', Edit_24px, actions.onPressEdit);
  const all = [
    line('modal.bottom.make.default', Check_24px, actions.onPressMakeDefault),
    edit,
    line('modal.bottom.remove', Delete_24px, actions.onPressRemove),
  ];
  return (
    <ListSheet
      label={t('account.contact.more', { value: entry })}
      visible={visible}
      onClose={onClose}
      weight="semibold"
      lines={disabledMakeDefault ? [edit] : all}
    />
  );
}
