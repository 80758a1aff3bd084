/*
 * Builds the picture address once, when the module loads.
 */
import { settings } from '@/core/settings';

export const rewardPicture = `${settings.hosts.assets}/development/application/v4/reward_kudora.png`;
