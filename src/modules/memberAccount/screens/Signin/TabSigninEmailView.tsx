import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import type { TabPageProps } from '@/common/components/Base/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { OAuthChannel } from '../../api/OAuthChannelEnum';
import { EmailField } from '../../components/EmailField';
import { PasswordField } from '../../components/PasswordField';
import { SigninForm } from '../../components/SigninForm';
import { Auth, type AuthScreenProps } from '../../routes';

type Props = TabPageProps & AuthScreenProps<'SigninScreen'> & { onSocial: (channel: OAuthChannel) => void };

export const TabSigninEmailView = observer(function TabSigninEmailView({ navigation, onSocial }: Props) {
  const { SigninEmailUIStore: store, ForgotPasswordUIStore, SignupUIStore } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  useLayoutEffect(() => store.clearStore(), [store]);

  return (
    <SigninForm
      disabled={store.disableSignin}
      onSignin={() => store.signinWithEmail()}
      forgotText={t('member.signin.email.forgot')}
      onForgot={() => {
        ForgotPasswordUIStore.currentIndexTab = 1;
        navigation.navigate(Auth.ForgotPassword);
      }}
      onCreate={() => {
        SignupUIStore.currentIndexTab = 1;
        navigation.navigate(Auth.Signup);
      }}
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
      <PasswordField
        title={t('member.signin.email.title.password')}
        placeholder={t('member.signin.email.placeolder.password')}
        maxLength={100}
        value={store.password}
        onChangeText={(text) => {
          store.password = text;
        }}
        mode={store.checkPassword}
        errorMessage={store.renderErrorPassword && t(store.renderErrorPassword)}
        onSubmit={() => !store.disableSignin && store.signinWithEmail()}
        hidden={store.hidePassword}
        onToggle={() => {
          store.hidePassword = !store.hidePassword;
        }}
      />
    </SigninForm>
  );
});
