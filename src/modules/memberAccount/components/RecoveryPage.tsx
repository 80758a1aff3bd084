import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { useTranslation } from '@/core/locale/useTranslation';
import { OneAtATime } from '@/core/state/OneAtATime';
import { FormPage } from './FormPage';

type Props = {
  /** There is no account to send a code to yet. */
  disabled: boolean;
  onRequest: () => Promise<void>;
  /** The field that names the account. */
  children: ReactNode;
};

/** Asks for the code with which a forgotten password is replaced. */
export function RecoveryPage({ disabled, onRequest, children }: Props) {
  const navigation = useNavigation();
  const { t } = useTranslation();
  const [sending] = useState(() => new OneAtATime());
  return (
    <FormPage
      buttons={
        <>
          <SubmitButton
            text={t('member.forgot.email.button.request.reset')}
            disabled={disabled}
            onPress={() => sending.run(onRequest)}
            containerStyle={styles.request}
          />
          <Button type="clear" size="large" text={t('member.signup.button.back')} onPress={() => navigation.goBack()} />
        </>
      }
    >
      {children}
    </FormPage>
  );
}

const styles = StyleSheet.create({ request: { marginBottom: 24 } });
