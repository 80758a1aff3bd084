/*
 * Draws a sheet with the member's address above one radio for each entry of dataEmail. The choice
 * is a position in that table: a press hands the index to the store, and emailSelectedIndex
 * decides which radio is on. Reordering the table therefore changes what a held index means.
 */
import { observer } from 'mobx-react-lite';
import { Radio } from '@/common/components/Base/inputs/Radio';
import { useTranslation } from '@/core/locale/useTranslation';
import { dataEmail } from '../../models/settingTables';
import type { NotificationUIStore } from '../../stores/NotificationUIStore';
import { SettingLine, SettingSheet } from './SettingSheet';

/** The choice of mails that the member wants. */
export const ModalEmailNoti = observer(function ModalEmailNoti({ store }: { store: NotificationUIStore }) {
  const { t } = useTranslation();
  // Without a profile or a mail address this is empty, and the first line still shows its note.
  const address = store.rootStore.ProfileStore.profileInfo?.personal.email?.address ?? '';
  return (
    <SettingSheet
      visible={store.modalEmailVisible}
      onClose={() => store.closeSheets()}
      icon="Mail_32px"
      title={t('modal.bottom.email.title')}
      note={t('modal.bottom.email.note')}
    >
      <SettingLine title={address} note={t('email.account.email.default')} />
      {dataEmail.map(({ title }, index) => (
        <SettingLine key={title} title={t(title)}>
          <Radio
            accessibilityLabel={t(title)}
            value={index === store.emailSelectedIndex}
            onPress={() => store.selectEmail(index)}
          />
        </SettingLine>
      ))}
    </SettingSheet>
  );
});
