/*
 * Renders the mobile-number tab of the sign-in form, with SigninMobileUIStore behind both the form
 * and the number field. The field gets the whole store instead of a value and a change handler, so
 * nothing typed passes through this component.
 */
import { observer } from 'mobx-react-lite';
import type { TabPageProps } from '@/common/components/Base/tabs/NewTabView';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { MobileNumberField } from '../../components/MobileNumberField';
import { SigninForm, type SigninTabProps } from '../../components/SigninForm';

type Props = TabPageProps & SigninTabProps;

export const TabSigninMobileView = observer(function TabSigninMobileView({ navigation, onSocial }: Props) {
  const { SigninMobileUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  // Both error texts are passed at every render, unlike in the e-mail tab, so their presence does
  // not mean that an entry is wrong.
  return (
    <SigninForm
      store={store}
      onSignin={() => store.signinWithMobile()}
      tab={0}
      passwordTitle={t('member.signin.mobile.title.password')}
      passwordError={t('member.signin.email.error.password')}
      forgotText={t('member.signin.mobile.forgot')}
      navigation={navigation}
      onSocial={onSocial}
    >
      <MobileNumberField
        title={t('member.signin.mobile.title.username')}
        placeholder={t('member.signin.mobile.placeolder.username')}
        store={store}
        mode={store.checkUsername}
        errorMessage={t('member.signin.mobile.error.username')}
      />
    </SigninForm>
  );
});
