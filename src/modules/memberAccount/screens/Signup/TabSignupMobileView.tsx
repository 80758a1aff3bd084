import type { TabPageProps } from '@/common/components/Base/NewTabView';
import { SignupMobileForm } from '../../components/SignupMobileForm';

export const TabSignupMobileView = (_: TabPageProps) => <SignupMobileForm />;
