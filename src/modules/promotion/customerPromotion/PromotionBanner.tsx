/*
 * Shows a promotion's banner picture as a button and chooses where a press leads: to the sign-in
 * for a guest when the promotion demands a member, otherwise to the promotion's screen with its
 * key. It keeps no state and relies on the caller for both the promotion and the sign-in status.
 */
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Touchable } from '@/common/components/Base/Touchable';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { Auth } from '@/modules/memberAccount/routes';
import type { CustomerPromotion } from './CustomerPromotion';
import { promotionLabel } from './promotionLabel';

type Props = { authenticated: boolean; promotion?: CustomerPromotion };

/** Leads to a promotion's screen; a guest who must sign in for it is led there. */
export function PromotionBanner({ authenticated, promotion }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Stays below the hooks, which must run in the same order on every render, with or without a
  // promotion.
  if (!promotion) return null;
  const open = () => {
    const { navigation } = DeeplinkManager;
    if (promotion.login && !authenticated) navigation.navigate(MainStack.AuthStack, { screen: Auth.SigninScreen });
    else navigation.navigate(MainStack.PromotionProgram, { promotionId: promotion.key });
  };
  return (
    <Touchable accessibilityLabel={t(promotionLabel(promotion, 'page.title'))} onPress={open} style={styles.card}>
      <CachedImage source={{ uri: promotion.banner }} resizeMode="cover" style={styles.picture} />
    </Touchable>
  );
}

/**
 * Card and picture share the height of 88, so change both together.
 */
const useStyles = themedStyles(({ tier }) => ({
  card: { height: 88, marginBottom: 12, borderRadius: 8, backgroundColor: tier.member },
  picture: { width: '100%', height: 88, borderRadius: 8 },
}));
