/*
 * Ties the e-mail routes to their screens and headers, and hands them to the shared stack.
 */
import { titled } from '@/common/components/Base/titled';
import { ScreenStack, type Screens } from '../components/ScreenStack';
import { titledWithPicture } from '../components/titledWithPicture';
import { EmailStackEnum } from './routes';
import { AddEmailScreen } from './screens/AddEmailScreen';
import { EditEmailScreen } from './screens/EditEmailScreen';
import { EmailAccountScreen } from './screens/EmailAccountScreen';

/**
 * The list screen must stay first, because the stack opens with it. Labels are given as keys; the
 * picture header translates its own when it is built, not when this list is made.
 */
const screens: Screens = [
  [
    EmailStackEnum.EmailAccountScreen,
    () => EmailAccountScreen,
    titledWithPicture('email.account.activate.title', 'email_illus'),
  ],
  [EmailStackEnum.AddEmailScreen, () => AddEmailScreen, titled('email.account.add.email.header')],
  [EmailStackEnum.EditEmailScreen, () => EditEmailScreen, titled('email.account.edit.email.header')],
];

export const EmailAccountStack = () => <ScreenStack screens={screens} />;
