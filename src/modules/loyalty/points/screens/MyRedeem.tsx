/*
 * Lists the used codes and opens the pressed one in a modal. The items come from KudoraUI, while
 * loading, failure and refresh belong to the Redeem store.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { RewardList } from '../components/pieces/RewardList';
import { MyRedeemCard } from '../components/redeem/MyRedeemCard';
import { MyRedeemDetailModal } from '../components/redeem/MyRedeemDetailModal';

/** The codes that the member has used. */
export const MyRedeem = observer(function MyRedeem() {
  const { KudoraUI, Redeem: store } = useStores().KudoraRootStore;
  const { t } = useTranslation();
  // Closing turns only visible to false and keeps the id, so the modal still knows its item while
  // it goes away. The next press sets both together.
  const [{ id, visible }, setSheet] = useState({ id: '', visible: false });
  return (
    <>
      <RewardList
        items={KudoraUI.myRedeemHistotries}
        renderItem={(item) => <MyRedeemCard item={item} onPress={() => setSheet({ id: item.id, visible: true })} />}
        failure={store.hasFailed ? t('kudora.myredeem.failed') : undefined}
        refreshing={store.isLoadingHistoryList}
        onRefresh={() => store.fetchRedeemHistoryList()}
      />
      <MyRedeemDetailModal id={id} visible={visible} onClose={() => setSheet({ id, visible: false })} />
    </>
  );
});
