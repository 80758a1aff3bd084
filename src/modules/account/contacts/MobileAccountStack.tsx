/*
 * Ties the mobile number routes to their screens and headers, and hands them to the shared stack.
 */
import { titled } from '@/common/components/Base/titled';
import { ScreenStack, type Screens } from '../components/ScreenStack';
import { titledWithPicture } from '../components/titledWithPicture';
import { Mobile } from './routes';
import { AddMobileScreen } from './screens/AddMobileScreen';
import { EditMobileScreen } from './screens/EditMobileScreen';
import { MobileAccountScreen } from './screens/MobileAccountScreen';

/**
 * The order matters for the first entry only, which is where the stack starts. Each component
 * stands behind a function, so the navigator asks for it when it needs it.
 */
const screens: Screens = [
  [
    Mobile.MobileAccountScreen,
    () => MobileAccountScreen,
    titledWithPicture('mobile.account.activate.title', 'Mobile_illus'),
  ],
  [Mobile.AddMobileScreen, () => AddMobileScreen, titled('mobile.account.add.mobile.header')],
  [Mobile.EditMobileScreen, () => EditMobileScreen, titled('mobile.account.edit.mobile.header')],
];

export const MobileAccountStack = () => <ScreenStack screens={screens} />;
