/*
 * Connects the shared number form to the store for adding; `clearStoreAddMobile` runs as its
 * `fill`, so before the field is first drawn.
 */
import { observer } from 'mobx-react-lite';
import { useStores } from '@/common/functions/hook/useStores';
import { MobileForm } from '../components/MobileForm';

export const AddMobileScreen = observer(function AddMobileScreen() {
  const { MobileAccountUIStore: store } = useStores().AccountProfileStore;
  return (
    <MobileForm
      fill={store.clearStoreAddMobile}
      button="mobile.account.button.add.mobile"
      disabled={store.disableAddMobileOnly}
      onSubmit={store.addMobileOnly}
    />
  );
});
