import { ImageManager } from '@/common/assets/ImageManager';
import { IconRow } from '@/modules/checkout/components/IconRow';

/** Names one of the people who are coming. */
export const ActivitiesVisitorDisplay = ({ name }: { name: string }) => (
  <IconRow icon={ImageManager.v2.icon16.User_Fill_16px} text={name} endIcon={ImageManager.v2.icon16.more_16px} />
);
