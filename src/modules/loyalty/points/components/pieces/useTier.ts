import { ImageManager } from '@/common/assets/ImageManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { settings } from '@/core/settings';
import { tierRules } from '../../models/tierRules';

/** A tier's colours, card and title, and all four tiers. An unknown tier looks like the lowest and has no title. */
export function useTier(currentTier = 'MEMBER') {
  const { t } = useTranslation();
  const { tier: colours, background } = useTheme().color;
  const { icon32 } = ImageManager.v2;
  const icons = {
    member: icon32.Bonus_Fill_Member_32px,
    silver: icon32.Bonus_Fill_Silver_32px,
    gold: icon32.Bonus_Fill_Gold_32px,
    platinum: icon32.Bonus_Fill_Platinum_32px,
  };
  const tierListToRender = tierRules.map((rule) => ({
    ...rule,
    title: t(`kudora.tier.${rule.name}.text`),
    shortTitle: t(`kudora.tier.${rule.name}.short`),
    icon: icons[rule.name],
  }));
  const find = (code: string) => tierListToRender.find(({ tier }) => tier === code);
  const name = find(currentTier)?.name ?? 'member';
  return {
    currentTier,
    tierListToRender,
    tierColor: {
      primary: colours[name],
      secondary: name === 'member' ? background.white : colours[name],
      BGcard: settings.pictures.tierCards[name],
    },
    getCurrentTierI18: (code: string) => find(code)?.title,
  };
}

/** The same for the member, in an `observer`; with the parameters that the detail screens are opened with. */
export function useTierSchemeContext() {
  const scheme = useTier(useStores().KudoraRootStore.Tier.currentTier);
  return { ...scheme, detailParams: { tier: scheme.currentTier, tierColor: scheme.tierColor.primary } };
}
