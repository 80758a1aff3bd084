/*
 * Presents a campaign's picture in a titled sheet; the caller owns the visibility, and both the
 * sheet's own closing and the footer button go to its onClose.
 */
import { Button } from '@/common/components/Base/Button';
import { ImageContain } from '@/common/components/Base/pictures/ImageContain';
import { TitledSheet } from '@/common/components/Base/sheets/TitledSheet';
import { useTurn } from '@/common/components/Base/sheets/useTurn';
import { useTranslation } from '@/core/locale/useTranslation';
import type { Campaign } from './CampaignManager';

/**
 * Without data the sheet can still open, with its title and button but no picture address.
 */
type Props = { visible: boolean; onClose: () => void; data?: Campaign };

/** The sheet with a campaign's picture. */
export function ModalCampaign({ visible, onClose, data }: Props) {
  const { t } = useTranslation();
  const isShown = useTurn(visible);
  return (
    <TitledSheet
      visible={isShown}
      onClose={onClose}
      title={t('campaign.nav.title')}
      footer={<Button type="solid" size="large" text={t('common.close')} onPress={onClose} />}
    >
      <ImageContain uri={data?.image} />
    </TitledSheet>
  );
}
