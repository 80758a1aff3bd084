/*
 * Draws the top row of the home screen: the logo on the left, then the bell, the language and the
 * member pill. The bell and the member pill are observers of their own, so a new unread count or a
 * sign-in does not render the whole row. The press handlers are built once, when the module loads,
 * and navigate through DeeplinkManager.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { labelWithBadge } from '@/common/components/Base/labelWithBadge';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { AppMenuConfigManager } from '@/core/config/AppMenuConfigManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { BottomTab } from '@/core/navigation/BottomTab';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { Setting } from '@/modules/account/settings/routes';
import { Auth } from '@/modules/memberAccount/routes';

/**
 * Returns a handler instead of navigating at once. The navigation object is looked up at the
 * press, so one that is assigned after this module has loaded is still the one used.
 */
const open = (route: string, params?: object) => () => DeeplinkManager.navigation.navigate(route, params);

/**
 * The route names the stack, and `screen` the screen to open inside it.
 */
const openLanguages = open(MainStack.SettingStack, { screen: Setting.LanguageSettingScreen });
/** Below this width the logo leaves the buttons their room. */
const NARROW = 360;
/**
 * Applies below 360 and not at 360 itself: a screen of 359 gets this size, while one of 360 passes
 * no size and leaves it to SVGBase.
 */
const SMALL_LOGO = { width: 96, height: 26 };
/**
 * Widens the touch areas beyond what is drawn: a pill 32 high answers over 44. The 4 at the sides
 * is half the gap of 8 between the buttons, so neighbouring areas meet without overlapping.
 */
const reach = { top: 6, bottom: 6, left: 4, right: 4 };

export const HomeHeader = observer(function HomeHeader() {
  const { t } = useTranslation();
  // A locale of "en" is shown as "EN". The spoken label puts the translated word before it, as two
  // letters alone would say little.
  const { locale } = useStores().locale;
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <SVGBase xml={ImageManager.v2.commons.logo_horizontal} {...(CM.screenWidth() < NARROW && SMALL_LOGO)} />
      <View style={styles.buttons}>
        {AppMenuConfigManager.get('app.notification.menu').visible && <Bell />}
        <Touchable
          accessibilityLabel={`${t('home.header.language')} ${locale.toUpperCase()}`}
          hitSlop={reach}
          onPress={openLanguages}
          style={styles.pill}
        >
          <Text weight="semibold" style={styles.text}>
            {locale.toUpperCase()}
          </Text>
        </Touchable>
        <MemberPill />
      </View>
    </View>
  );
});

const openInbox = open(MainStack.NotificationStack);

const Bell = observer(function Bell() {
  const { numberOfUnreadMessage } = useStores().AccountProfileStore.NotificationUIStore;
  const { t } = useTranslation();
  const styles = useStyles();
  // The count goes into the label too, since the badge is a small separate text. At zero the badge
  // is left out and the bell stands alone.
  return (
    <Touchable
      accessibilityLabel={labelWithBadge(t('home.header.notifications'), numberOfUnreadMessage)}
      hitSlop={reach}
      onPress={openInbox}
    >
      <SVGBase xml={ImageManager.v2.icon32.bell_illus_UnShadow} width={30} height={30} />
      {numberOfUnreadMessage > 0 && (
        <View style={styles.badge}>
          <Text style={styles.unread}>{numberOfUnreadMessage}</Text>
        </View>
      )}
    </Touchable>
  );
});

const openAccount = open(BottomTab.AccountTab);
const openSignin = open(MainStack.AuthStack, { screen: Auth.SigninScreen });

/**
 * One flag decides the icon, the text and the target of the pill, so they cannot disagree: a
 * member sees the first name and goes to the account tab, a visitor sees the login text and goes
 * to the sign-in screen.
 */
const MemberPill = observer(function MemberPill() {
  const { AuthStore, ProfileStore } = useStores();
  const { t } = useTranslation();
  const { button } = useTheme().color;
  const styles = useStyles();
  const { isAuthenticated } = AuthStore;
  // While the profile or its first name is missing, the name falls back to an empty string, so
  // that "undefined" does not appear in the pill.
  return (
    <Touchable
      hitSlop={reach}
      onPress={isAuthenticated ? openAccount : openSignin}
      style={[styles.pill, styles.member]}
    >
      {!isAuthenticated && (
        <SVGBase xml={ImageManager.v2.icon20.User_20px} width={20} height={20} color={button.primaryPressed} />
      )}
      <Text weight="semibold" numberOfLines={1} style={styles.text}>
        {isAuthenticated ? `${ProfileStore.profileInfo?.personal.firstname ?? ''} ` : t('common.login')}
      </Text>
    </Touchable>
  );
});

/**
 * When room is short, the group of buttons shrinks, and within it the member pill, which is also
 * capped at 150. A long first name is therefore cut to one line and does not push the logo away.
 * The radii are half the heights (16 of 32, 9 of 18), which keeps the ends round when a badge
 * grows wider with more digits.
 */
const useStyles = themedStyles(({ background, button, typography }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    height: 40,
    marginHorizontal: 16,
  },
  buttons: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: background.white,
  },
  member: { flexShrink: 1, maxWidth: 150 },
  text: { flexShrink: 1, fontSize: FontManager.bage, color: button.primaryPressed },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 9,
    backgroundColor: typography.textError,
  },
  unread: { marginVertical: 0, fontSize: 10, color: typography.textWhite },
}));
