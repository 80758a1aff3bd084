/*
 * Renders the e-mail tab of the sign-in form: SigninForm gets the store, the submit callback and
 * the texts, and the e-mail field goes in as its child. Typed text is written straight to the
 * store's username. As the component is an observer, the check mode and the errors it reads from
 * the store show at the next render.
 */
import { observer } from 'mobx-react-lite';
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { EmailField } from '../../components/EmailField';
import { SigninForm, type SigninTabProps } from '../../components/SigninForm';

type Props = TabPageProps & SigninTabProps;

export const TabSigninEmailView = observer(function TabSigninEmailView({ navigation, onSocial }: Props) {
  const { SigninEmailUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  // renderErrorPassword holds a translation key. While it is falsy it goes to the form as it is,
  // without a call to t.
  return (
    <SigninForm
      store={store}
      onSignin={() => store.signinWithEmail()}
      tab={1}
      passwordTitle={t('member.signin.email.title.password')}
      passwordError={store.renderErrorPassword && t(store.renderErrorPassword)}
      forgotText={t('member.signin.email.forgot')}
      navigation={navigation}
      onSocial={onSocial}
    >
      <EmailField
        title={t('member.signin.email.title.username')}
        placeholder={t('member.signin.email.placeolder.username')}
        value={store.username}
        onChangeText={(text) => {
          store.username = text;
        }}
        mode={store.checkUsername}
        errorMessage={store.errorUsername ? t('member.signin.email.error.username') : ''}
      />
    </SigninForm>
  );
});
