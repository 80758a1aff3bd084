/*
 * Gives the number form the selected number to start with, and submits it as a change of that
 * number.
 */
import { useStores } from '@/common/functions/hook/useStores';
import { MobileForm } from '../components/MobileForm';

export function EditMobileScreen() {
  const { MobileAccountUIStore: store } = useStores().AccountProfileStore;
  return (
    <MobileForm fill={store.fillSelected} button="mobile.account.button.save.mobile" onSubmit={store.editMobile} />
  );
}
