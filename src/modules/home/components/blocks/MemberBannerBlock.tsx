/*
 * Shows a single banner picked from the fetched list by sign-in state and profile. The pick runs
 * inside the function given to `useSection`, so the state holds the chosen banner and not the
 * whole section. On each render `isAuthen` then selects between the active and inactive picture,
 * and a press makes the same selection for the link.
 */
import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import type { ProfileResult } from '@/modules/account/models/ProfileResult';
import { signInAndReturn } from '@/modules/checkout/managers/signInAndReturn';
import { HomeManager } from '../../managers/HomeManager';
import { chooseBanner } from '../../models/chooseBanner';
import { FittedPicture } from '../FittedPicture';
import { useSection } from '../useSection';

type Props = { isAuthen: boolean; profileInfo?: ProfileResult; locale: string; style?: StyleProp<ViewStyle> };

/** One banner for the visitor or the member. It is chosen once; its picture and its link follow the sign-in. */
export const MemberBannerBlock = memo(function MemberBannerBlock({ isAuthen, profileInfo, locale, style }: Props) {
  const { t } = useTranslation();
  // The initializer returns a function, which `useState` keeps for the life of the component. Its
  // steady identity stops `useSection` from fetching again, and it goes on seeing the `isAuthen`
  // and `profileInfo` of the first render. A missing section passes through as undefined.
  const [choose] = useState(() => async () => {
    const section = await HomeManager.fetchContentMember();
    return section && chooseBanner(section.content, isAuthen, profileInfo);
  });
  const banner = useSection(choose);
  if (!banner) return null;

  const open = () => {
    // Without a link, a visitor is sent to sign in with the home screen as the place to return to,
    // and a member's press does nothing.
    const link = isAuthen ? banner.deeplinkActive : banner.deeplinkInactive;
    if (link) void DeeplinkManager.parse(link);
    else if (!isAuthen) signInAndReturn(MainStack.Home);
  };
  return (
    <Touchable accessibilityLabel={t('home.content.member.banner')} onPress={open} style={[styles.block, style]}>
      <FittedPicture
        uri={isAuthen ? banner.imageActiveLocale(locale) : banner.imageInactiveLocale(locale)}
        proportion={3}
      />
    </Touchable>
  );
});

const styles = StyleSheet.create({ block: { marginTop: 16, marginHorizontal: 16 } });
