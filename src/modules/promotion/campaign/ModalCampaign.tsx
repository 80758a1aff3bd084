import type { Campaign } from './CampaignManager';

/** The sheet with a campaign's picture. */
export const ModalCampaign = (_: { visible: boolean; onClose: () => void; data?: Campaign }) => null;
