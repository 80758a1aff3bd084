/*
 * Shows the details of one redeemed item in a titled sheet, looking the item up by id in the
 * store's history on render.
 */
import { observer } from 'mobx-react-lite';
import { TitledSheet } from '@/common/components/Base/sheets/TitledSheet';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { RewardBody } from '../pieces/RewardBody';

type Props = { id: string; visible: boolean; onClose: () => void };

export const MyRedeemDetailModal = observer(function MyRedeemDetailModal({ id, ...sheet }: Props) {
  // If no item has the id, find gives undefined, and RewardBody falls back to its empty reward.
  const { myRedeemHistotries } = useStores().KudoraRootStore.KudoraUI;
  return (
    <TitledSheet {...sheet} title={useTranslation().t('kudora.nav.title.redeem')}>
      <RewardBody reward={myRedeemHistotries.find((item) => item.id === id)} />
    </TitledSheet>
  );
});
