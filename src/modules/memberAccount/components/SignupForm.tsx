/*
 * A sign-up page around whatever field names the account. The store passed in feeds
 * NewPasswordFields, blocks the button through disableSignup and is cleared both on mount and on
 * unmount. A press runs onSignup through one OneAtATime, kept for as long as the form is mounted.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentProps, type ReactNode, useLayoutEffect, useState } from 'react';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { useTranslation } from '@/core/locale/useTranslation';
import { OneAtATime } from '@/core/state/OneAtATime';
import { FormPage } from './FormPage';
import { NewPasswordFields } from './NewPasswordFields';

type FieldsProps = ComponentProps<typeof NewPasswordFields>;
/**
 * Whatever else NewPasswordFields takes is passed on to it unchanged, so a new prop there needs no
 * change here.
 */
type Props = Omit<FieldsProps, 'store'> & {
  store: FieldsProps['store'] & { readonly disableSignup: boolean; clearStoreSignup(): void };
  onSignup: () => Promise<void>;
  /** The field that names the account. */
  children: ReactNode;
};

/** Opens an account. What was typed is forgotten when the form closes. */
export const SignupForm = observer(function SignupForm({ store, onSignup, children, ...passwords }: Props) {
  const { t } = useTranslation();
  const [sending] = useState(() => new OneAtATime());
  useLayoutEffect(() => {
    store.clearStoreSignup();
    return () => store.clearStoreSignup();
  }, [store]);
  return (
    <FormPage
      buttons={
        <SubmitButton
          text={t('member.signup.button.signup')}
          disabled={store.disableSignup}
          onPress={() => sending.run(onSignup)}
        />
      }
    >
      {children}
      <NewPasswordFields store={store} {...passwords} />
    </FormPage>
  );
});
