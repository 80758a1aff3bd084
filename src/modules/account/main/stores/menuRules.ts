/*
 * Holds the rules for the rows of the account tab: who may use a row, what stands at its right and
 * where a press leads. Rows are recognised by their configKey and their group's type, and values
 * are read from the root store at the time of the call. Nothing is kept here between calls.
 */
import type { RootStore } from '@/app/RootStore';
import { TextFormatUtil } from '@/core/locale/TextFormatUtil';
import { t } from '@/core/locale/Translations';
import { DistanceUnitManager } from '@/core/lookups/DistanceUnitManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { defaultEmail, defaultMobile } from '../../models/signinWays';
import { Account } from '../../profile/routes';
import type { MenuEntry, MenuGroup } from '../models/menuTables';

/** Whether a visitor sees the row greyed. Notifications are of the phone, not of a member. */
export const needsMember = ({ authentication_required }: MenuGroup, { configKey }: MenuEntry): boolean =>
  Boolean(authentication_required) && configKey !== 'my.account.notification';

/** What a row shows at its right. */
export function menuValue({ ProfileStore, AccountProfileStore }: RootStore, { configKey }: MenuEntry): string {
  const { SettingUIStore: settings } = AccountProfileStore;
  switch (configKey) {
    case 'my.account.family.member':
      return `${ProfileStore.getNumberFamily} ${t('account.menu.list.family.member.unit')}`;
    case 'my.account.mobile.number':
      // Without a default number the formatter gets undefined, and the row for the e-mail address
      // below works the same way.
      return TextFormatUtil.FormatSensorPhone(defaultMobile(ProfileStore.profileInfo)?.cnumber);
    case 'my.account.email':
      return TextFormatUtil.FormatSensorEmail(defaultEmail(ProfileStore.profileInfo)?.address);
    case 'setting.country':
      return settings.displayCountry;
    case 'setting.language':
      return settings.displayLanguage;
    case 'setting.currency':
      return settings.selectCurrency;
    case 'setting.distance.unit':
      // The dot belongs to the abbreviation, so a unit held as "km" shows as "km.".
      return `${settings.selectDistanceUnit}.`;
    // A row without a value of its own gets an empty text, so a new configKey needs a case here to
    // show one.
    default:
      return '';
  }
}

export const openProfile = () => DeeplinkManager.navigation.navigate(MainStack.AccountProfileStack);
export const openPassport = () =>
  DeeplinkManager.navigation.navigate(MainStack.AccountProfileStack, { screen: Account.Passport });

/** What a press on a row of the account tab does. */
export function openMenuEntry(stores: RootStore, { type }: MenuGroup, { configKey, onPress }: MenuEntry): void {
  const { navigation } = DeeplinkManager;
  const { ChangePasswordUIStore, SettingUIStore } = stores.AccountProfileStore;
  // Numbers and addresses sign in with a password, so that comes first.
  const lacksPassword =
    (configKey === 'my.account.mobile.number' || configKey === 'my.account.email') && !ChangePasswordUIStore.isLocal;

  // Asked before the group's type: in a "Setting" group this row would otherwise navigate to its
  // onPress screen instead of opening the modal.
  if (configKey === 'setting.distance.unit') {
    // The current unit is handed to the settings store before the modal is opened.
    SettingUIStore.getDistanceUnit(DistanceUnitManager.distanceUnit);
    stores.ProfileStore.ModalDistanceUnit = true;
  } else if (type === 'Setting') navigation.navigate(MainStack.SettingStack, { screen: onPress });
  else if (configKey === 'my.account.profile') openProfile();
  else if (configKey === 'my.account.passport') openPassport();
  else navigation.navigate(lacksPassword ? MainStack.InitialChangePasswordScreen : onPress);
}
