/*
 * Declares the screens of the settings area as a table and hands it to the shared stack component.
 * A row pairs a route name with a function that returns the screen, and may add a titled header,
 * with or without a picture. The names come from `Setting`, so that navigation and this table use
 * the same strings.
 */
import { titled } from '@/common/components/Base/titled';
import { TermPoliciesSettingScreen } from '@/common/components/UI/html/TermPoliciesSettingScreen';
import { ScreenStack, type Screens } from '../components/ScreenStack';
import { titledWithPicture } from '../components/titledWithPicture';
import { Setting } from './routes';
import { CountrySettingScreen } from './screens/CountrySettingScreen';
import { CurrencySettingScreen } from './screens/CurrencySettingScreen';
import { DistanceUnitSettingScreen } from './screens/DistanceUnitSettingScreen';
import { LanguageSettingScreen } from './screens/LanguageSettingScreen';
import { MainSetting } from './screens/MainSetting';

/**
 * The position in a row matters: name, function, header options. `MainSetting` has no third item
 * and so brings no header options of its own. The table sits outside the component, so it stays
 * the same object across renders.
 */
const screens: Screens = [
  [Setting.MainSetting, () => MainSetting],
  [
    Setting.CountrySettingScreen,
    () => CountrySettingScreen,
    titledWithPicture('account.setting.country.header', 'location_illus'),
  ],
  [
    Setting.LanguageSettingScreen,
    () => LanguageSettingScreen,
    titledWithPicture('account.setting.language.header', 'earth_illus'),
  ],
  [
    Setting.CurrencySettingScreen,
    () => CurrencySettingScreen,
    titledWithPicture('account.setting.currency.header', 'currency_illus'),
  ],
  [Setting.DistanceUnitSettingScreen, () => DistanceUnitSettingScreen, titled('account.setting.distance.unit.header')],
  [
    Setting.TermPoliciesSettingScreen,
    () => TermPoliciesSettingScreen,
    titledWithPicture('account.setting.term.policies.header', 'policy_illus'),
  ],
];

export const SettingStack = () => <ScreenStack screens={screens} />;
