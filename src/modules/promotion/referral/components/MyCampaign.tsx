/*
 * Shows a campaign's banner and, on a press, opens its link through the app's own deep link
 * handling.
 */
import { StyleSheet } from 'react-native';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { links } from '@/platform/links/links';

type Props = { imageUrl: string; linkUrl: string };

/** The banner of the member's campaign. */
export function MyCampaign({ imageUrl, linkUrl }: Props) {
  const { t } = useTranslation();
  // The link is first checked with canOpen, and when that says no the press does nothing.
  const follow = async () => {
    if (await links.canOpen(linkUrl)) await DeeplinkManager.parse(linkUrl);
  };
  return (
    <Touchable accessibilityLabel={t('referral.my.campaign.title')} onPress={follow}>
      <CachedImage source={{ uri: imageUrl }} resizeMode="cover" style={styles.banner} />
    </Touchable>
  );
}

/**
 * The height follows from the width: a banner 360 wide is 120 high, whatever the picture's own
 * shape, and cover crops the rest.
 */
const styles = StyleSheet.create({ banner: { width: '100%', aspectRatio: 3, borderRadius: 12 } });
