import type { ComponentProps } from 'react';
import { pointDisplay } from '../../models/pointsWording';
import { BonusTagUnit } from './BonusTagUnit';

type Props = Pick<ComponentProps<typeof BonusTagUnit>, 'type' | 'style'> & {
  reward: { readonly point?: number; readonly isKudoraRedeem?: boolean };
};

/** The points that a reward gives. A coupon gives none: its figure is the discount, which its title tells. */
export const RewardPoints = ({ reward: { point = 0, isKudoraRedeem = true }, ...tag }: Props) =>
  isKudoraRedeem ? <BonusTagUnit {...tag} text={pointDisplay(point)} /> : null;
