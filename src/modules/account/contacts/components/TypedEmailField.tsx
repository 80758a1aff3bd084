/*
 * Binds the general e-mail field to the store of the e-mail screens, so that forms only choose how
 * it looks.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { useStores } from '@/common/functions/hook/useStores';
import { useTranslation } from '@/core/locale/useTranslation';
import { EmailField } from '@/modules/memberAccount/components/EmailField';

/** The address that is being added or changed. */
export const TypedEmailField = observer(function TypedEmailField(look: ComponentProps<typeof EmailField>) {
  const { EmailAccountUIStore: store } = useStores().AccountProfileStore;
  const { t } = useTranslation();
  // `look` is spread between the two groups: a caller can replace the placeholder and the error
  // message, but not the check, the value or the handler.
  return (
    <EmailField
      placeholder={t('member.signup.email.placeholder.email')}
      errorMessage={t('member.signup.email.error.email')}
      {...look}
      mode={store.checkEmail}
      value={store.email}
      onChangeText={store.setEmail}
    />
  );
});
