import { AccountPage } from '../../components/AccountPage';
import { SignupMobileForm } from '../../components/SignupMobileForm';

/** Opens an account with a mobile number alone. */
export const SignupMobileScreen = () => (
  <AccountPage>
    <SignupMobileForm clearClipboard />
  </AccountPage>
);
