/*
 * Lists the earn offers from the `Reward` store and opens a sheet for the one pressed. An offer
 * that brings its own `onPress` runs that instead and never reaches the sheet. Pulling the list
 * down asks the store to load it again.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ImageManager } from '@/common/assets/ImageManager';
import { useStores } from '@/common/functions/hook/useStores';
import type { LoyaltyNavigation } from '../../../routes';
import type { EarnOffer } from '../../models/EarnOffer';
import { RewardCard } from '../pieces/RewardCard';
import { RewardList } from '../pieces/RewardList';
import { BonusRewardModal } from './BonusRewardModal';

export const Earn = observer(function Earn(_props: { navigation: LoyaltyNavigation }) {
  const { Reward } = useStores().KudoraRootStore;
  // Not cleared on closing: the sheet stays mounted with its content while only `visible` turns
  // false. Until the first press there is no sheet.
  const [chosen, setChosen] = useState<EarnOffer>();
  const [isOpen, setOpen] = useState(false);
  const show = (offer: EarnOffer) => {
    setChosen(offer);
    setOpen(true);
  };
  return (
    <>
      <RewardList
        items={Reward.offers}
        renderItem={(offer) => (
          <RewardCard
            {...offer}
            icon={ImageManager.v2.commons.Top_Up_Illus}
            onPress={offer.onPress ?? (() => show(offer))}
          />
        )}
        refreshing={Reward.isLoadingList}
        onRefresh={() => Reward.fetchRewardList()}
        emptyTitle="kudora.reward.no.result.title"
      />
      {chosen && <BonusRewardModal offer={chosen} visible={isOpen} onClose={() => setOpen(false)} />}
    </>
  );
});
