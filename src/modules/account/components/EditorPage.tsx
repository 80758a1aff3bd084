import type { ReactNode } from 'react';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { useTranslation } from '@/core/locale/useTranslation';
import { AccountPage } from '@/modules/memberAccount/components/AccountPage';
import { FormPage } from '@/modules/memberAccount/components/FormPage';

type Props = {
  /** The label of the button. */
  button?: string;
  disabled?: boolean;
  onSave: () => unknown;
  children: ReactNode;
};

/** The frame of every editor: its fields, above the button that saves. */
export function EditorPage({ button = 'account.profile.button.save', disabled, onSave, children }: Props) {
  const { t } = useTranslation();
  return (
    <AccountPage>
      <FormPage buttons={<SubmitButton text={t(button)} disabled={disabled} onPress={() => onSave()} />}>
        {children}
      </FormPage>
    </AccountPage>
  );
}
