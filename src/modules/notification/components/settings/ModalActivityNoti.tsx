/*
 * Binds a bottom sheet with one switch to the notification type that the store holds as selected;
 * a change goes to the store with the row's key, and the component keeps no state of its own.
 */
import { observer } from 'mobx-react-lite';
import { Switch } from '@/common/components/Base/inputs/Switch';
import { useTranslation } from '@/core/locale/useTranslation';
import type { NotificationUIStore } from '../../stores/NotificationUIStore';
import { SettingLine, SettingSheet } from './SettingSheet';

/** Switches one type of notification. */
export const ModalActivityNoti = observer(function ModalActivityNoti({ store }: { store: NotificationUIStore }) {
  const { t } = useTranslation();
  const row = store.selectedNotification;
  // The hook must stay above this return, since hooks have to run in the same order on every
  // render. Without a row nothing is drawn, even while modalActivityVisible is true.
  if (!row) return null;
  return (
    <SettingSheet
      visible={store.modalActivityVisible}
      onClose={() => store.closeSheets()}
      title={t(row.title)}
      note={t('modal.bottom.activity.note')}
    >
      <SettingLine icon={row.icon} title={t('Push')} note={t('notification.set.noti.push.note')}>
        <Switch
          mode="dark"
          accessibilityLabel={t('Push')}
          value={row.push}
          onValueChange={(isOn) => void store.setNotificationActivity(isOn, row.key)}
        />
      </SettingLine>
    </SettingSheet>
  );
});
