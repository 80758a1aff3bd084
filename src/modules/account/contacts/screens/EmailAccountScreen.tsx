/*
 * Lists the e-mail addresses of the profile and offers the actions on one of them in a sheet. The
 * rows come from `ProfileStore`, while the UI store holds the selected address and whether the
 * sheet is open. Being an observer, the screen follows both: a row opens the sheet, and a change
 * that reads the list again redraws the rows.
 */
import { observer } from 'mobx-react-lite';
import { ImageManager } from '@/common/assets/ImageManager';
import { Loading } from '@/common/components/Base/loading/Loading';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { StackScreenProps } from '../../components/StackScreenProps';
import { useFirstLoad } from '../../components/useFirstLoad';
import { ContactList } from '../components/ContactList';
import { ModalMakeDefault } from '../components/ModalMakeDefault';
import { sheetActions } from '../components/sheetActions';
import { EmailStackEnum } from '../routes';

const labels = {
  title: 'mobile.account.active.email',
  none: 'email.account.not.activate',
  message: 'email.account.message',
  pointsHeader: 'email.account.kudora.header',
  pointsTitle: 'email.account.kudora.title',
  add: 'email.account.button.add.email',
};

export const EmailAccountScreen = observer(function EmailAccountScreen({ navigation }: StackScreenProps) {
  const { ProfileStore, AccountProfileStore } = useStores();
  const { EmailAccountUIStore: store } = AccountProfileStore;
  const { t } = useTranslation();
  // `init` notes whether the account has a password, so it has to wait for the read. With
  // `finally` it runs after a failed read too, on whatever profile is there.
  const loading = useFirstLoad(() => ProfileStore.setupEmails().finally(store.init));
  if (loading) return <Loading />;
  return (
    <ContactList
      labels={labels}
      defaultText={t('email.account.default')}
      icon={ImageManager.v2.icon20.Mail_20px}
      entries={ProfileStore.profileInfo?.personal.profileEmails ?? []}
      textOf={({ address }) => address}
      onMore={store.openSheet}
      onAdd={() => navigation.navigate(EmailStackEnum.AddEmailScreen)}
    >
      <ModalMakeDefault
        entry={store.selectEmail?.address}
        visible={store.modalVisible}
        disabled={store.selectEmail?.isPrimary}
        disabledMakeDefault={!store.selectEmail?.isVerify}
        {...sheetActions({
          close: store.closeSheet,
          makeDefault: store.makeDefault,
          // No address is passed along: the edit screen takes it from `selectEmail`, which
          // outlives the closing of the sheet.
          edit: () => navigation.navigate(EmailStackEnum.EditEmailScreen),
          remove: store.removeEmail,
        })}
      />
    </ContactList>
  );
});
