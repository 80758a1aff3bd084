/*
 * Signs a member in by mobile number, by e-mail or through an outside provider. Both tabs get the
 * screen's own props along with one shared handler for the provider buttons. The form lies on a
 * card that scrolls over a fixed picture, and the scroll position drives a slight movement of that
 * picture. The chosen tab and the height of each form come from stores, so observer resizes the
 * card when either changes.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { KeyboardAwareScrollViewWapper } from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { CachedImage } from '@/common/components/Base/pictures/CachedImage';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { NewTabView } from '@/common/components/Base/tabs/NewTabView';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useInsets } from '@/common/functions/hook/useInsets';
import { useStores } from '@/common/functions/hook/useStores';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';
import { useTranslation } from '@/core/locale/useTranslation';
import { type OAuthChannel, OAuthChannelEnum } from '../../api/OAuthChannelEnum';
import { MemberAccountManager } from '../../managers/MemberAccountManager';
import { SocialSignin } from '../../managers/SocialSignin';
import type { AuthScreenProps } from '../../routes';
import { TabSigninEmailView } from './TabSigninEmailView';
import { TabSigninMobileView } from './TabSigninMobileView';

/**
 * The picture lies behind the scroll view, and an empty block of 192 - 15 = 177 holds the card
 * down. The card thus covers the picture's lowest 15, so the picture and not the white screen
 * shows behind its rounded corners.
 */
const PICTURE = 192;
const OVERLAP = 15;

/** The way into the member account, for every feature that needs a member. */
export const SigninScreen = observer(function SigninScreen(props: AuthScreenProps<'SigninScreen'>) {
  const { navigation, route } = props;
  const { SigninUIStore, SigninEmailUIStore, SigninMobileUIStore, ThirdPartyAppSigninStore } =
    useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // One animated value for the life of the screen. The picture moves by a tenth of it the other
  // way: scrolling down by 100 lifts the picture by 10, so it seems to lie further back than the
  // card.
  const [offset] = useState(() => new Animated.Value(0));

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => {
    // Runs on mounting only, so a callback that arrives in later params while the screen stays
    // open is not taken over.
    SigninUIStore.init();
    if (route.params?.callback) MemberAccountManager.setCallBack(route.params.callback);
  }, []);

  // Each asks straight away: browsers open a provider's window only during the press.
  const signinWith = async (channel: OAuthChannel) => {
    // LINE and Apple are left wholly to the store. For Google and Facebook the token is fetched
    // here first and then given to the store. No other await may come before these calls, or the
    // press would be over when the window is to open.
    const { GOOGLE, FACEBOOK, LINE, APPLE } = OAuthChannelEnum;
    if (channel === LINE) await ThirdPartyAppSigninStore.signinWithLine();
    else if (channel === APPLE) await ThirdPartyAppSigninStore.signinWithApple();
    else if (channel === GOOGLE || channel === FACEBOOK) {
      const accessToken = await SocialSignin.askToken(channel);
      // Without a token, sign-in simply ends here and the screen stays as it is.
      if (accessToken) await ThirdPartyAppSigninStore.handleSigninSuccess(channel, { accessToken });
    }
  };

  const { currentIndexTab } = SigninUIStore;
  // The tab view gets an explicit height from the store of the tab that shows. Index 1 is e-mail
  // and any other falls to mobile, in line with the order of the tabs below.
  const height = currentIndexTab === 1 ? SigninEmailUIStore.calculateHeight : SigninMobileUIStore.calculateHeight;
  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.picture, { transform: [{ translateY: Animated.divide(offset, -10) }] }]}>
        <CachedImage
          source={{ uri: ConfigurationManager.get('bg.image.login') }}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <KeyboardAwareScrollViewWapper
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
      >
        <View style={styles.overPicture}>
          {navigation.canGoBack() && <BackButton onPress={route.params?.cancel ?? navigation.goBack} />}
        </View>
        <View style={styles.card}>
          <View style={styles.header}>
            <Text role="heading" aria-level={1} weight="bold" style={styles.title}>
              {t('member.signin.header')}
            </Text>
            <SVGBase xml={ImageManager.v2.commons.singin_header_icon} />
          </View>
          <NewTabView
            currentIndexTab={currentIndexTab}
            setIndex={(index) => {
              SigninUIStore.currentIndexTab = index;
            }}
            style={{ height }}
          >
            <TabSigninMobileView
              key="mobile"
              {...props}
              tabtitle={t('member.signin.mobile.tab')}
              onSocial={signinWith}
            />
            <TabSigninEmailView key="email" {...props} tabtitle={t('member.signin.email.tab')} onSocial={signinWith} />
          </NewTabView>
        </View>
      </KeyboardAwareScrollViewWapper>
    </View>
  );
});

/**
 * Drawn only when there is a screen to go back to; a cancel function in the route's params then
 * takes the place of plain going back. It sits inside the scrolled content and so moves away with
 * it.
 */
function BackButton({ onPress }: { onPress: () => void }) {
  // Keeps the button clear of the status bar, yet never closer to the edge than 12: an inset of 47
  // gives 47, an inset of 0 gives 12.
  const { top } = useInsets();
  const { t } = useTranslation();
  const { icon } = useTheme().color;
  const styles = useStyles();
  return (
    <Touchable
      accessibilityLabel={t('navbar.back')}
      onPress={onPress}
      style={[styles.back, { top: Math.max(top, 12) }]}
    >
      <SVGBase xml={ImageManager.v2.icon24.Left_24px} color={icon.strokeWhite} />
    </Touchable>
  );
}

/**
 * The picture and the block above the card both derive from PICTURE, so a new height needs
 * changing in one place only. The back button's radius of 24 is half its side of 48, which makes
 * it a circle.
 */
const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, height: PICTURE },
  overPicture: { height: PICTURE - OVERLAP },
  back: {
    position: 'absolute',
    left: MAIN_PADDINGHORIZONTAL,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: 'rgba(255, 255, 255, 0.45)',
  },
  card: {
    paddingTop: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: background.white,
    ...shadows.sheet,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: MAIN_PADDINGHORIZONTAL,
  },
  title: { fontSize: FontManager.header, lineHeight: 34 },
}));
