/*
 * Shows sign-up as two tabs on one account page, the mobile number first and the e-mail address
 * second. The chosen index lives in SignupUIStore: a tab change writes it there, and the observer
 * renders again with the new value.
 */
import { observer } from 'mobx-react-lite';
import { NewTabView } from '@/common/components/Base/tabs/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { AccountPage } from '../../components/AccountPage';
import { TabSignupEmailView } from './TabSignupEmailView';
import { TabSignupMobileView } from './TabSignupMobileView';

/** Opens an account with a mobile number or an e-mail address. */
export const SignupScreen = observer(function SignupScreen() {
  // Nothing here resets the index on unmount, so it stays in the store when the screen closes.
  const { SignupUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  return (
    <AccountPage>
      <NewTabView
        currentIndexTab={store.currentIndexTab}
        setIndex={(index) => {
          store.currentIndexTab = index;
        }}
      >
        <TabSignupMobileView key="signupMobile" tabtitle={t('member.signin.mobile.tab')} />
        <TabSignupEmailView key="signupEmail" tabtitle={t('member.signin.email.tab')} />
      </NewTabView>
    </AccountPage>
  );
});
