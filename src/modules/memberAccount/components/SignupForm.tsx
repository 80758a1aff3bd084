import { observer } from 'mobx-react-lite';
import { type ComponentProps, type ReactNode, useLayoutEffect } from 'react';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { useTranslation } from '@/core/locale/useTranslation';
import { FormPage } from './FormPage';
import { NewPasswordFields } from './NewPasswordFields';

type FieldsProps = ComponentProps<typeof NewPasswordFields>;
type Props = Omit<FieldsProps, 'store'> & {
  store: FieldsProps['store'] & { readonly disableSignup: boolean; clearStoreSignup(): void };
  onSignup: () => void;
  /** The field that names the account. */
  children: ReactNode;
};

/** Opens an account. What was typed is forgotten when the form closes. */
export const SignupForm = observer(function SignupForm({ store, onSignup, children, ...passwords }: Props) {
  const { t } = useTranslation();
  useLayoutEffect(() => {
    store.clearStoreSignup();
    return () => store.clearStoreSignup();
  }, [store]);
  return (
    <FormPage
      buttons={
        <SubmitButton text={t('member.signup.button.signup')} disabled={store.disableSignup} onPress={onSignup} />
      }
    >
      {children}
      <NewPasswordFields store={store} {...passwords} />
    </FormPage>
  );
});
