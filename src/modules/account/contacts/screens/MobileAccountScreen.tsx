/*
 * Lists the mobile numbers of the profile and offers the actions on one of them in a sheet. The
 * rows come from `ProfileStore`, and the UI store holds the selected number and whether the sheet
 * is open. As an observer the screen redraws when either changes, so an action only has to have
 * the list read again.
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
import { Mobile } from '../routes';

const labels = {
  title: 'mobile.account.active.phone',
  none: 'mobile.account.not.activate',
  message: 'mobile.account.message',
  pointsHeader: 'mobile.account.kudora.header',
  pointsTitle: 'mobile.account.kudora.title',
  add: 'mobile.account.button.add.mobile',
};

export const MobileAccountScreen = observer(function MobileAccountScreen({ navigation }: StackScreenProps) {
  const { ProfileStore, AccountProfileStore } = useStores();
  const { MobileAccountUIStore: store } = AccountProfileStore;
  const { t } = useTranslation();
  // Nothing has to follow this read, unlike on the e-mail screen: the store of the numbers keeps
  // no note about a password. Without a profile the list below is simply empty.
  const loading = useFirstLoad(() => ProfileStore.setupPhones());
  if (loading) return <Loading />;
  return (
    <ContactList
      labels={labels}
      defaultText={t('mobile.account.default')}
      icon={ImageManager.v2.icon20.Phone_20px}
      entries={ProfileStore.profileInfo?.personal.profileMobiles ?? []}
      textOf={({ cnumber }) => cnumber}
      onMore={store.openSheet}
      onAdd={() => navigation.navigate(Mobile.AddMobileScreen)}
    >
      <ModalMakeDefault
        entry={store.selectmobileNumber?.cnumber}
        visible={store.modalVisible}
        disabledMakeDefault={store.selectmobileNumber?.isPrimary}
        {...sheetActions({
          close: store.closeSheet,
          makeDefault: store.makeDefault,
          // The edit screen gets no parameter. It fills its form from the number that `openSheet`
          // has put in the store.
          edit: () => navigation.navigate(Mobile.EditMobileScreen),
          remove: store.removeMobile,
        })}
      />
    </ContactList>
  );
});
