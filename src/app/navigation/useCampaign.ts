/*
 * Takes the last campaign code of a signed-in member, checks it with CampaignManager and, after a
 * delay, presents the campaign found as the configured mode says. The caller draws the modal from
 * campaign and isShown; the referral screen is opened by navigation instead.
 */
import { useEffect, useState } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { type Campaign, CampaignManager } from '@/modules/promotion/campaign/CampaignManager';

const DELAY = 700;

/** Shows a member the newest campaign that came with the profile, once on each phone. Call it in an observer. */
export function useCampaign() {
  const { AuthStore, ProfileStore } = useStores();
  const code = AuthStore.isAuthenticated ? ProfileStore.profileInfo?.campaign_code.at(-1) : undefined;
  const [campaign, setCampaign] = useState<Campaign>();
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    if (!code) return;
    let timer: ReturnType<typeof setTimeout>;
    // Clearing the timer is not enough: the check may still be pending when the code changes, and
    // its late answer would start a new timer.
    let isWanted = true;
    const present = ({ campaignCode }: Campaign) => {
      const mode = ConfigurationManager.get('campaign.display.mode');
      if (mode === 'REFERRAL_SCREEN') DeeplinkManager.navigation.navigate(MainStack.ReferralScreen);
      else if (mode === 'MODAL') setShown(true);
      else return;
      // Reached only after a presentation, so an unknown mode does not use the campaign up.
      CampaignManager.saveCampaignToStorage(campaignCode).catch(() => {});
    };
    CampaignManager.checkCampaignCode(code).then(
      (found) => {
        if (!isWanted) return;
        setCampaign(found);
        if (found) timer = setTimeout(present, DELAY, found);
      },
      () => {},
    );
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [code]);

  return { campaign, isShown, close: () => setShown(false) };
}
