/*
 * Draws the account tab: a card with the member or an invitation to sign in, rows that lead to
 * other screens, the choice of language and the way out. Whether someone is signed in decides the
 * card and most of the rows; finding a booking and choosing a language are there for everybody.
 * Two member rows also depend on the app's menu settings. The screen holds no state of its own: it
 * redraws when the stores change, after signing in or out or a change of language.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { GradientColor } from '@/common/components/Base/GradientColor';
import { Radio } from '@/common/components/Base/inputs/Radio';
import { ScrollViewWapper } from '@/common/components/Base/layout/ScrollViewWapper';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { Touchable } from '@/common/components/Base/Touchable';
import { ColorManager } from '@/common/components/Base/theme/ColorManager';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { AuthManager } from '@/core/auth/AuthManager';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { MAIN_PADDINGHORIZONTAL, TABBAR_HEIGHT } from '@/core/constants';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import {
  CustomerPromotionManager,
  FIRST_SIGN_UP,
} from '@/modules/promotion/customerPromotion/CustomerPromotionManager';
import { PromotionBanner } from '@/modules/promotion/customerPromotion/PromotionBanner';
import { forgetPromotions } from '@/modules/promotion/forgetPromotions';
import { changeLanguage } from '../settings/changeLanguage';

/**
 * Height of the coloured band below the top inset: with an inset of 47 the band is 167 high. It
 * lies behind the scrolling content and gives the white heading its background.
 */
const BAND = 120;
/**
 * The navigation object is looked up at the tap, not when this module loads, when it may not be
 * set yet.
 */
const signIn = () => DeeplinkManager.navigation.navigate('SigninScreen');
/**
 * Clears the sign-in first and then starts forgetting the promotions, without waiting for that to
 * end.
 */
const signOut = () => {
  AuthManager.clear();
  void forgetPromotions();
};

/** Who is signed in, and the way in and out. */
export const AccountMain = observer(function AccountMain() {
  const { AuthStore, locale } = useStores();
  const { t } = useTranslation();
  // The top inset keeps the heading clear of the status bar. At the foot the inset, the tab bar
  // and 16 more are left free, so that the last button can be scrolled out from behind the bar.
  const { top, bottom } = useInsets();
  const styles = useStyles();
  // Read while drawing, so signing in or out swaps the card and the member rows at once.
  const isMember = AuthStore.isAuthenticated;
  const { User_32px, family_illus, coupon_illus, Two_People_Illus_32px } = ImageManager.v2.icon32;

  return (
    <View style={styles.screen}>
      <GradientColor gradient={ColorManager.mainGradient} style={[styles.band, { height: top + BAND }]} />
      <ScrollViewWapper
        contentContainerStyle={[styles.content, { paddingTop: top + 12, paddingBottom: bottom + TABBAR_HEIGHT + 16 }]}
      >
        <Text role="heading" aria-level={1} weight="bold" style={styles.heading}>
          {t('tabbar.account')}
        </Text>
        <Card radiusSize="large" style={styles.card}>
          {isMember ? <Member /> : <Visitor />}
        </Card>
        <PromotionBanner authenticated={isMember} promotion={CustomerPromotionManager.get(FIRST_SIGN_UP)} />
        {isMember && <Way icon={User_32px} text={t('account.button.profile')} route={MainStack.AccountProfileStack} />}
        {isMember && (
          <Way icon={family_illus} text={t('account.family.member.header')} route={MainStack.FamilyMemberStack} />
        )}
        {isMember && AppMenuConfigManager.get('my.account.my.coupon').visible && (
          <Way icon={coupon_illus} text={t('account.menu.list.my.coupon')} route={MainStack.MainCouponScreen} />
        )}
        {isMember && AppMenuConfigManager.get('my.account.referral').visible && (
          <Way icon={Two_People_Illus_32px} text={t('account.menu.list.referral')} route={MainStack.ReferralScreen} />
        )}
        <Way
          icon={ImageManager.v2.icon24.Search_24px}
          text={t('retrieve.booking.nav.title')}
          route={MainStack.RetrieveBooking}
        />
        <View accessibilityRole="radiogroup" style={styles.panel}>
          <Title text={t('Language Selection')} />
          {LocaleManager.availableLanguage
            .filter(({ visible, disable }) => visible && !disable)
            .map(({ id, name, image }) => {
              // Serves the row and its radio button alike. The row is hidden from screen readers
              // as an element, so they meet only the radio button, which carries the language's
              // name. A failed change is ignored here, and the mark follows the app's language
              // rather than the tap. That language is compared in lower case: an id "TH" matches
              // "th".
              const choose = () => void changeLanguage(id).catch(() => {});
              return (
                <Touchable key={id} accessible={false} accessibilityRole="none" onPress={choose} style={styles.row}>
                  <CachedImage source={{ uri: image }} resizeMode="cover" style={styles.flag} />
                  <Text style={styles.grow}>{name}</Text>
                  <Radio value={locale.locale === id.toLowerCase()} onPress={choose} accessibilityLabel={name} />
                </Touchable>
              );
            })}
        </View>
        {isMember && <Button type="outline" size="large" text={t('account.button.sign.out')} onPress={signOut} />}
      </ScrollViewWapper>
    </View>
  );
});

/**
 * A row with a picture, a text and an arrow that leads to the given route. Whether it is shown is
 * up to the caller.
 */
function Way({ icon, text, route }: { icon: string; text: string; route: string }) {
  const styles = useStyles();
  return (
    <Touchable onPress={() => DeeplinkManager.navigation.navigate(route)} style={[styles.panel, styles.row]}>
      <SVGBase xml={icon} width={24} height={24} />
      <Text weight="semibold" style={styles.grow}>
        {text}
      </Text>
      <SVGBase xml={ImageManager.v2.icon24.Right_S_24px} color={ColorManager.neutral2} />
    </Touchable>
  );
}

/**
 * An observer of its own, so that a profile that arrives or changes redraws this card and not the
 * whole screen.
 */
const Member = observer(function Member() {
  const { ProfileStore, locale } = useStores();
  const styles = useStyles();
  // Until the profile is there, both values are undefined and the card has an empty name.
  const { personal, username } = ProfileStore.profileInfo ?? {};
  // Outside Thai each part falls back by itself: an English first name without an English last
  // name is shown with the Thai last name. In Thai there is no fallback to the English parts.
  const names =
    locale.locale === 'th'
      ? [personal?.firstname, personal?.lastname]
      : [personal?.firstnameEn || personal?.firstname, personal?.lastnameEn || personal?.lastname];
  // Missing parts are dropped before joining, so a lone first name has no space after it. With no
  // name at all, the username takes the upper line and the lower one is left out, so that it isn't
  // shown twice.
  const name = names.filter(Boolean).join(' ');
  return (
    <Person name={name || username} detail={name && username} detailLines={1}>
      <View style={styles.initial}>
        <SVGBase xml={ImageManager.v2.icon32.User_32px} color={ColorManager.white} />
      </View>
    </Person>
  );
});

/**
 * Invites to sign in. Its detail has no line limit and wraps in full, whereas a member's username
 * is cut to one line.
 */
function Visitor() {
  const { t } = useTranslation();
  return (
    <>
      <Person name={t('account.visitor.title')} detail={t('account.visitor.detail')}>
        <SVGBase xml={ImageManager.v2.commons.singin_header_icon} />
      </Person>
      <Button type="solid" size="large" text={t('member.signin.button.signin')} onPress={signIn} />
    </>
  );
}

type PersonProps = { name?: string; detail?: string; detailLines?: number; children: ReactNode };

/** Two lines beside a picture. */
function Person({ name, detail, detailLines, children }: PersonProps) {
  // The detail is tested with a double negation because an empty text would otherwise end up
  // directly in a View, and React Native wants text inside a Text.
  const styles = useStyles();
  return (
    <View style={styles.person}>
      {children}
      <View style={styles.grow}>
        <Text weight="bold" style={styles.name}>
          {name}
        </Text>
        {!!detail && (
          <Text numberOfLines={detailLines} style={styles.quiet}>
            {detail}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * Takes its colours from the current theme, so each component calls it as a hook. The radius of 24
 * is half the side of 48, which makes the member's picture a circle. The growing texts push arrows
 * and radio buttons to the right edge, and the least height of 44 keeps rows easy to tap.
 */
const useStyles = themedStyles(({ background, button, typography }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  band: { position: 'absolute', top: 0, right: 0, left: 0 },
  content: { gap: 16, paddingHorizontal: MAIN_PADDINGHORIZONTAL },
  heading: { fontSize: FontManager.header, color: typography.textWhite },
  card: { gap: 16, padding: 16 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48 },
  initial: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: button.primaryNormal,
  },
  grow: { flex: 1 },
  name: { fontSize: FontManager.small },
  quiet: { color: typography.textBody },
  panel: { paddingVertical: 12, paddingHorizontal: 16, borderRadius: 16, backgroundColor: background.whiteOverlay },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  flag: { width: 28, height: 18, borderRadius: 2 },
}));
