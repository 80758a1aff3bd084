/*
 * Wraps the shared mobile sign-up form as a tab, ignoring the props.
 */
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { SignupMobileForm } from '../../components/SignupMobileForm';

export const TabSignupMobileView = (_: TabPageProps) => <SignupMobileForm />;
