/*
 * Shows one earn offer in a titled sheet, with its minimum spend as a fact under the reward's own
 * texts. The parent holds both the offer and the open state.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { TitledSheet } from '@/common/components/Base/sheets/TitledSheet';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { NumberFormat } from '@/core/locale/NumberFormat';
import { useTranslation } from '@/core/locale/useTranslation';
import type { EarnOffer } from '../../models/EarnOffer';
import { RewardBody, RewardFact } from '../pieces/RewardBody';

/**
 * An offer is needed even while the sheet is closed, so the caller renders this only once it has
 * one.
 */
type Props = { visible: boolean; onClose: () => void; offer: EarnOffer };

/** Stands where an offer's terms will be. */
const FILLER = Array.from({ length: 4 }, () => '1234567890'.repeat(3)).join(' ');

export function BonusRewardModal({ visible, onClose, offer }: Props) {
  const { t } = useTranslation();
  // A minimum of 1500 without a currency, or with an empty one, reads "1,500 THB".
  const spend = `${NumberFormat.numberWithCommas(offer.minimumSpend)} ${offer.currency || 'THB'}`;
  return (
    <TitledSheet visible={visible} onClose={onClose} title={t('kudora.reward.nav.title')}>
      <RewardBody reward={offer} subtitle={offer.subtitle}>
        <RewardFact icon={ImageManager.v2.icon24.currency_24px} text={`${t('Minimum Spend')} ${spend}`} />
        <TextStyled color="textBody">{FILLER}</TextStyled>
      </RewardBody>
    </TitledSheet>
  );
}
