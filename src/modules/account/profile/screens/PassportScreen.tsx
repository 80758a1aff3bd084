/*
 * Loads the member's passport and photo, then shows the stored passport or the invitation to add
 * one.
 */
import { observer } from 'mobx-react-lite';
import { Loading } from '@/common/components/Base/loading/Loading';
import { useStores } from '@/common/functions/hook/useStores';
import { useFirstLoad } from '../../components/useFirstLoad';
import { NoPassport, PassportView } from './ownScreens';

export const PassportScreen = observer(function PassportScreen() {
  const { ProfileStore, AccountProfileStore } = useStores();
  // The photo comes second, because getPassportPhoto only copies what profileInfo holds at that
  // moment.
  const loading = useFirstLoad(async () => {
    await ProfileStore.setupPassport();
    await AccountProfileStore.PassportUIStore.getPassportPhoto(ProfileStore);
  });
  if (loading) return <Loading />;
  return ProfileStore.profileInfo?.personal.passport ? <PassportView /> : <NoPassport />;
});
