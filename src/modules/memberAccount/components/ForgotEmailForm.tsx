/*
 * Shows the email form of password recovery, bound to `ForgotEmailUIStore`. A visitor types the
 * address into the store, whose `checkEmail` sets the field's mode; a member with a token sees it
 * read-only. The page's button calls `requestReset` and is disabled by the store.
 */
import { observer } from 'mobx-react-lite';
import { TextInput } from '@/common/components/Base/inputs/TextInput';
import { TextStyled } from '@/common/components/Base/TextStyled';
import { useStores } from '@/common/functions/hook/useStores';
import { AuthManager } from '@/core/auth/AuthManager';
import { useTranslation } from '@/core/locale/useTranslation';
import { EmailField } from './EmailField';
import { RecoveryPage } from './RecoveryPage';

type Props = {
  title: string;
  /** The title above the address of a member who is signed in, and cannot change it here. */
  fixedTitle?: string;
};

export const ForgotEmailForm = observer(function ForgotEmailForm({ title, fixedTitle }: Props) {
  const { ForgotEmailUIStore: store } = useStores().MemberAccountRootStore;
  const { t } = useTranslation();
  // The read-only field shows `store.email` too, and nothing in this form fills it, so the address
  // must be in the store beforehand.
  return (
    <RecoveryPage disabled={store.disableRequest} onRequest={() => store.requestReset()}>
      {AuthManager.token ? (
        <TextInput editable={false} title={fixedTitle} value={store.email} />
      ) : (
        <EmailField
          title={title}
          placeholder={t('member.signup.email.placeholder.email')}
          value={store.email}
          onChangeText={(text) => {
            store.email = text;
          }}
          mode={store.checkEmail}
          errorMessage={t('member.signup.email.error.email')}
        />
      )}
      {store.showTextAlert && <TextStyled color="textBody">{t('member.forgot.email.alert.text')}</TextStyled>}
    </RecoveryPage>
  );
});
