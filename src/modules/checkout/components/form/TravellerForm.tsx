import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { useTranslation } from '@/core/locale/useTranslation';
import { OneAtATime } from '@/core/state/OneAtATime';
import { AccountPage } from '@/modules/memberAccount/components/AccountPage';
import { FormPage } from '@/modules/memberAccount/components/FormPage';

export type TravellerFormProps = {
  navigation: { goBack: () => void; isFocused: () => boolean };
  /** The form is filled and can be shown. */
  isReady?: boolean;
  /** Nothing is missing or wrong. */
  isComplete: boolean;
  isSaving?: boolean;
  /** `onSave` has found something missing. */
  isRefused?: boolean;
  saveLabel?: string;
  /** The form closes afterwards, unless the answer is false. */
  onSave: () => unknown;
  children: ReactNode;
};

/** A form for one person. It closes once it is saved. */
export function TravellerForm(props: TravellerFormProps) {
  const { navigation, isReady = true, isComplete, isSaving, isRefused, onSave, children } = props;
  const { saveLabel = 'flight.button.save' } = props;
  const { t } = useTranslation();
  const [saving] = useState(() => new OneAtATime());
  const save = () =>
    saving.run(async () => {
      // A form that is sliding away can still be tapped.
      if (!navigation.isFocused()) return;
      if ((await onSave()) !== false && navigation.isFocused()) navigation.goBack();
    });
  return (
    <AccountPage>
      <FormPage
        isTried={isRefused}
        buttons={<SubmitButton text={t(saveLabel)} disabled={!isComplete || isSaving} onPress={save} />}
      >
        {isReady ? children : <LoadingView style={styles.loading} />}
      </FormPage>
    </AccountPage>
  );
}

const styles = StyleSheet.create({ loading: { alignSelf: 'center' } });
