import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import type { TabPageProps } from '@/common/components/Base/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import type { OAuthChannel } from '../../api/OAuthChannelEnum';
import { MobileNumberField } from '../../components/MobileNumberField';
import { PasswordField } from '../../components/PasswordField';
import { SigninForm } from '../../components/SigninForm';
import { Auth, type AuthScreenProps } from '../../routes';

type Props = TabPageProps & AuthScreenProps<'SigninScreen'> & { onSocial: (channel: OAuthChannel) => void };

export const TabSigninMobileView = observer(function TabSigninMobileView({ navigation, onSocial }: Props) {
  const { SigninMobileUIStore: store, ForgotPasswordUIStore, SignupUIStore } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  useLayoutEffect(() => {
    store.clearStore();
    return () => store.clearStore();
  }, [store]);

  return (
    <SigninForm
      disabled={store.disableSignin}
      onSignin={() => store.signinWithMobile()}
      forgotText={t('member.signin.mobile.forgot')}
      onForgot={() => {
        ForgotPasswordUIStore.currentIndexTab = 0;
        navigation.navigate(Auth.ForgotPassword);
      }}
      onCreate={() => {
        SignupUIStore.currentIndexTab = 0;
        navigation.navigate(Auth.Signup);
      }}
      onSocial={onSocial}
    >
      <MobileNumberField
        title={t('member.signin.mobile.title.username')}
        placeholder={t('member.signin.mobile.placeolder.username')}
        store={store}
        mode={store.checkUsername}
        errorMessage={t('member.signin.mobile.error.username')}
      />
      <PasswordField
        title={t('member.signin.mobile.title.password')}
        placeholder={t('member.signin.email.placeolder.password')}
        maxLength={100}
        value={store.password}
        onChangeText={(text) => {
          store.password = text;
        }}
        mode={store.checkPassword}
        errorMessage={t('member.signin.email.error.password')}
        onSubmit={() => !store.disableSignin && store.signinWithMobile()}
        hidden={store.hidePassword}
        onToggle={() => {
          store.hidePassword = !store.hidePassword;
        }}
      />
    </SigninForm>
  );
});
