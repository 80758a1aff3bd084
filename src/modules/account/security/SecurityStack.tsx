/*
 * Ties each security route to its screen and its header, and hands the list to a ScreenStack. A
 * new screen needs a name in Security as well as a row here.
 */
import { titled } from '@/common/components/Base/titled';
import { ScreenStack, type Screens } from '../components/ScreenStack';
import { titledWithPicture } from '../components/titledWithPicture';
import { Security } from './routes';
import { SecurityMainScreen } from './screens/SecurityMainScreen';
import { SecurityPincodeScreen } from './screens/SecurityPincodeScreen';
import { Security2FAScreen } from './screens/twoFactor/Security2FAScreen';
import { Setup2FAEmailScreen } from './screens/twoFactor/Setup2FAEmailScreen';
import { Setup2FAMobileScreen } from './screens/twoFactor/Setup2FAMobileScreen';
import { SetupAuthenticatorScreen } from './screens/twoFactor/SetupAuthenticatorScreen';

/**
 * A row holds the route name, a function that returns the screen, and the header options. The
 * function delays reading the imported screen until it is called, not when this list is built.
 * Only the main screen has a picture in its header.
 */
const screens: Screens = [
  [Security.SecurityMain, () => SecurityMainScreen, titledWithPicture('security.setting.header', 'security_illus')],
  [Security.SecurityPincode, () => SecurityPincodeScreen, titled('pincode.setting.header')],
  [Security.Security2FA, () => Security2FAScreen, titled('2fa.setting.header')],
  [Security.Setup2FAEmail, () => Setup2FAEmailScreen, titled('set.up.2fa.email.header')],
  [Security.Setup2FAMobile, () => Setup2FAMobileScreen, titled('set.up.2fa.mobile.number.header')],
  [Security.SetupAuthenticator, () => SetupAuthenticatorScreen, titled('set.up.2fa.authenticator.header')],
];

export const SecurityStack = () => <ScreenStack screens={screens} />;
