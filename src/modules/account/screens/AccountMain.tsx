/*
 * Shows the account tab for members and visitors alike. AuthStore decides which of the two is
 * shown, ProfileStore supplies the member's names, and the current locale decides which spelling
 * is used. Visitors get a sign-in button and members a sign-out button, while finding a booking
 * and choosing a language are open to both. Signing out goes straight to AuthManager without
 * asking first.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { Button } from '@/common/components/Base/Button';
import { Card } from '@/common/components/Base/Card';
import { FontManager } from '@/common/components/Base/FontManager';
import { Radio } from '@/common/components/Base/Radio';
import { SafeAreaWrapper } from '@/common/components/Base/SafeAreaWrapper';
import { ScrollViewWapper } from '@/common/components/Base/ScrollViewWapper';
import { SVGBase } from '@/common/components/Base/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Title } from '@/common/components/Base/Title';
import { themedStyles } from '@/common/components/Base/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { AuthManager } from '@/core/auth/AuthManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';

/**
 * The navigation object is read at each press, not when the module loads, so it need not be there
 * until someone presses.
 */
const findBooking = () => DeeplinkManager.navigation.navigate(MainStack.RetrieveBooking);
const signIn = () => DeeplinkManager.navigation.navigate('SigninScreen');

/** Who is signed in, and the way in and out. */
export const AccountMain = observer(function AccountMain() {
  const { AuthStore, ProfileStore, locale } = useStores();
  const { t } = useTranslation();
  const styles = useStyles();
  // Membership comes from the sign-in state, not from the profile, so a member whose profile is
  // not there still gets the member's view.
  const isMember = AuthStore.isAuthenticated;
  // The empty object stands in for a missing profile, which leaves both values undefined instead
  // of throwing.
  const { personal, username } = ProfileStore.profileInfo ?? {};
  // Thai shows the Thai names only. Other languages prefer the English ones and fall back for each
  // part separately, so an English first name can stand beside a Thai last name. The || also
  // replaces an empty string, which ?? would keep.
  const names =
    locale.locale === 'th'
      ? [personal?.firstname, personal?.lastname]
      : [personal?.firstnameEn || personal?.firstname, personal?.lastnameEn || personal?.lastname];
  // Dropping empty parts first avoids a stray space: a missing first name with 'Lee' gives 'Lee',
  // not ' Lee'. With neither part the result is an empty string, which the username replaces
  // below.
  const name = names.filter(Boolean).join(' ');

  // Without a name, the username moves up to the bold line and the line below stays empty, so it
  // is not shown twice. A radio is marked by the current locale, not by the press: a failed
  // language load is ignored and leaves the mark where it was. Ids are lowered for that
  // comparison, so 'TH' matches 'th'.
  return (
    <SafeAreaWrapper noneFocus={['bottom']} style={styles.screen}>
      <ScrollViewWapper contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={1} weight="bold" style={styles.heading}>
          {t('tabbar.account')}
        </Text>
        <Card radiusSize="large" style={styles.member}>
          <SVGBase xml={ImageManager.v2.commons.singin_header_icon} />
          <View style={styles.names}>
            <Text weight="bold" style={styles.name}>
              {isMember ? name || username : t('account.visitor.title')}
            </Text>
            <Text numberOfLines={isMember ? 1 : undefined} style={styles.quiet}>
              {isMember ? name && username : t('account.visitor.detail')}
            </Text>
          </View>
        </Card>
        {!isMember && <Button type="solid" size="large" text={t('member.signin.button.signin')} onPress={signIn} />}
        <Button
          type="outline"
          size="large"
          icon={ImageManager.v2.icon24.Search_24px}
          text={t('retrieve.booking.nav.title')}
          onPress={findBooking}
        />
        <View accessibilityRole="radiogroup" style={styles.languages}>
          <Title text={t('Language Selection')} />
          {LocaleManager.availableLanguage
            .filter(({ visible, disable }) => visible && !disable)
            .map(({ id, name }) => (
              <Radio
                key={id}
                text={name}
                value={locale.locale === id.toLowerCase()}
                onPress={() => LocaleManager.fetch(id).catch(() => {})}
              />
            ))}
        </View>
        {isMember && (
          <Button type="outline" size="large" text={t('account.button.sign.out')} onPress={() => AuthManager.clear()} />
        )}
      </ScrollViewWapper>
    </SafeAreaWrapper>
  );
});

/**
 * The bottom padding of 120 overrides the general one on that side. The names take the width left
 * beside the icon, which gives the member's single-line username an edge to be cut at.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  content: { gap: 24, padding: MAIN_PADDINGHORIZONTAL, paddingBottom: 120 },
  heading: { fontSize: FontManager.header },
  member: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  names: { flex: 1 },
  name: { fontSize: FontManager.small },
  quiet: { color: typography.textBody },
  languages: { alignItems: 'flex-start', gap: 16 },
}));
