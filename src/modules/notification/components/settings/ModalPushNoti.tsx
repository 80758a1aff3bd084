/*
 * Lists the store's push settings as switches. Data runs in a circle: listPushSetting supplies
 * key, text and state, a switch reports its new value through setPushSetting, and the observer
 * draws again from the store. Nothing is held here, so a switch shows what the store says.
 */
import { observer } from 'mobx-react-lite';
import { Switch } from '@/common/components/Base/inputs/Switch';
import { useTranslation } from '@/core/locale/useTranslation';
import type { NotificationUIStore } from '../../stores/NotificationUIStore';
import { SettingLine, SettingSheet } from './SettingSheet';

/** Mutes pushes, or their sound. */
export const ModalPushNoti = observer(function ModalPushNoti({ store }: { store: NotificationUIStore }) {
  const { t } = useTranslation();
  return (
    <SettingSheet
      visible={store.modalPushVisible}
      onClose={() => store.closeSheets()}
      icon="Chat_32px"
      title={t('modal.bottom.push.title')}
      note={t('modal.bottom.push.note')}
    >
      {store.listPushSetting.map(({ key, title, active }) => (
        <SettingLine key={key} title={t(title)}>
          <Switch
            mode="dark"
            accessibilityLabel={t(title)}
            value={active}
            onValueChange={(isOn) => store.setPushSetting(key, isOn)}
          />
        </SettingLine>
      ))}
    </SettingSheet>
  );
});
