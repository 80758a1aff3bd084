/*
 * Ties the two password routes to their screens and headers, and hands the table to `ScreenStack`.
 */
import { titled } from '@/common/components/Base/titled';
import { ScreenStack, type Screens } from '../components/ScreenStack';
import { titledWithPicture } from '../components/titledWithPicture';
import { ChangePassword } from './routes';
import { CreatePasswordScreen } from './screens/CreatePasswordScreen';
import { InitialChangePasswordScreen } from './screens/InitialChangePasswordScreen';

/**
 * Each row is a route's name, a function that gives its screen, and its header. Only the first
 * header comes with a picture.
 */
const screens: Screens = [
  [
    ChangePassword.InitialChangePasswordScreen,
    () => InitialChangePasswordScreen,
    titledWithPicture('change.password.header', 'password_illus'),
  ],
  [
    ChangePassword.CreatePasswordScreen,
    () => CreatePasswordScreen,
    titled('change.password.header.create.new.password'),
  ],
];

export const ChangePasswordStack = () => <ScreenStack screens={screens} />;
