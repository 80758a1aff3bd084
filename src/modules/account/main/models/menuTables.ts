/*
 * Holds the account tab's menu as plain data: entries with their switch, title, target and two
 * drawings, gathered into groups. Nothing here decides what is shown. The menu component reads the
 * switches and the sign-in state, and other rules turn the target into a navigation. The order of
 * the arrays is the order on screen.
 */
import type { ImageManager } from '@/common/assets/ImageManager';
import { MainStack } from '@/core/navigation/MainStack';
import { Setting } from '../../settings/routes';

/**
 * Taken from the icon table itself, so a misspelt drawing passed to an entry fails to compile.
 */
type Illustration = keyof typeof ImageManager.v2.icon32;

/**
 * One row of the menu. The fields are read-only because the tables are shared by everything that
 * imports them.
 */
export interface MenuEntry {
  /** Its switch. */
  readonly configKey: string;
  /**
   * A translation key, not a text: the row translates it when it is drawn, so the table does not
   * depend on the language.
   */
  readonly titleKey: string;
  /** A route of the main stack; for a setting, a screen of the settings. */
  readonly onPress: string;
  /** Hidden from visitors. */
  readonly authen?: boolean;
  readonly icon: Illustration;
  /**
   * Drawn in place of icon when a visitor sees a row that needs a member.
   */
  readonly icon_disabled: Illustration;
}

/**
 * One card of the menu. Its switch acts on the card as a whole, before the switches of its entries
 * are looked at.
 */
export interface MenuGroup {
  /**
   * Also serves as the React key of the card, so no two groups may share a type.
   */
  readonly type: 'MyAccount' | 'PrivateSecurity' | 'Setting' | 'Help';
  /** Its switch. */
  readonly configuration_key: string;
  readonly title_key: string;
  /**
   * When set, the card is shown to visitors but disabled. To hide something from them, use authen
   * on the entry.
   */
  readonly authentication_required?: boolean;
  /**
   * Each configKey must be unique within its group, as it is the React key of the row.
   */
  readonly secondary_menu: readonly MenuEntry[];
}

/**
 * Derives the disabled drawing from the normal one: 'family_illus' gives 'family_illus_disable'.
 * Names that do not follow this pattern need the last argument, as 'credit_card_illus' does with
 * 'credit_card_disable'. The cast keeps the compiler from checking the derived name, so make sure
 * it exists in icon32 when adding an entry.
 */
const entry = (
  configKey: string,
  titleKey: string,
  onPress: string,
  icon: Illustration,
  icon_disabled = `${icon}_disable` as Illustration,
): MenuEntry => ({ configKey, titleKey, onPress, icon, icon_disabled });

/**
 * The profile and passport drawings end in a size, so the derived name would put the suffix after
 * it; both therefore name their disabled drawing themselves.
 */
export const AccountMenuConfiguration = [
  entry('my.account.profile', 'account.button.profile', 'Profile', 'Profile_illus_32px', 'Profile_illus_disable_32px'),
  entry(
    'my.account.passport',
    'account.button.passport',
    'Passport',
    'Passport_illus_32px',
    'Passport_illus_disable_32px',
  ),
  entry('my.account.family.member', 'account.menu.list.family.member', MainStack.FamilyMemberStack, 'family_illus'),
  entry('my.account.mobile.number', 'account.menu.list.mobile.number', MainStack.MobileAccountScreen, 'Mobile_illus'),
  entry('my.account.email', 'account.menu.list.email', MainStack.EmailAccountScreen, 'email_illus'),
  entry(
    'my.account.credit.card',
    'account.menu.list.credit.card',
    MainStack.CreditCard,
    'credit_card_illus',
    'credit_card_disable',
  ),
  entry('my.account.my.coupon', 'account.menu.list.my.coupon', MainStack.MainCouponScreen, 'coupon_illus'),
  entry(
    'my.account.change.password',
    'account.menu.list.change.password',
    MainStack.InitialChangePasswordScreen,
    'password_illus',
  ),
  entry(
    'my.account.social.media.linked',
    'account.menu.list.social.media.linked',
    MainStack.SocialMediaLinkedScreen,
    'link_illus',
  ),
  entry('my.account.referral', 'account.menu.list.referral', MainStack.ReferralScreen, 'Two_People_Illus_32px'),
];

export const PrivateSecurityMenuConfiguration = [
  entry('my.account.notification', 'account.menu.list.notification', MainStack.NotificationSettingStack, 'bell_illus'),
  entry('my.account.security', 'account.menu.list.security', MainStack.SecurityStack, 'security_illus'),
];

/**
 * The targets are screens of the settings and not routes of the main stack, so these entries
 * cannot be opened the way the others are.
 */
export const SettingMenuConfiguration = [
  entry('setting.country', 'account.menu.list.country', Setting.CountrySettingScreen, 'location_illus'),
  entry('setting.language', 'account.menu.list.language', Setting.LanguageSettingScreen, 'earth_illus'),
  entry('setting.currency', 'account.menu.list.currency', Setting.CurrencySettingScreen, 'currency_illus'),
  entry('setting.distance.unit', 'account.menu.list.distance.unit', Setting.DistanceUnitSettingScreen, 'unit_illus'),
  entry('setting.term.policies', 'account.menu.list.term.policies', Setting.TermPoliciesSettingScreen, 'policy_illus'),
];

/**
 * The helper has no parameter for authen, so the report entry is spread and the flag added. A
 * visitor therefore finds only the help centre in this group.
 */
export const HelpMenuConfiguration = [
  entry('help.help.center', 'account.menu.list.help.center', MainStack.HelpCenterStack, 'help_illus'),
  { ...entry('help.report.problem', 'account.menu.list.report', MainStack.ReportStack, 'notice_illus'), authen: true },
];

/** The account tab's menu, from top to bottom. The first three groups share one switch. */
export const MenuConfiguration: readonly MenuGroup[] = [
  {
    type: 'MyAccount',
    configuration_key: 'my.account.header',
    title_key: 'account.menu.header.my.account',
    authentication_required: true,
    secondary_menu: AccountMenuConfiguration,
  },
  {
    type: 'PrivateSecurity',
    configuration_key: 'my.account.header',
    title_key: 'account.menu.header.security',
    authentication_required: true,
    secondary_menu: PrivateSecurityMenuConfiguration,
  },
  {
    type: 'Setting',
    configuration_key: 'my.account.header',
    title_key: 'account.menu.header.setting',
    secondary_menu: SettingMenuConfiguration,
  },
  {
    type: 'Help',
    configuration_key: 'help.header',
    title_key: 'account.menu.header.help',
    secondary_menu: HelpMenuConfiguration,
  },
];
