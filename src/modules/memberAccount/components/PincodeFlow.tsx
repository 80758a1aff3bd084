import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useStores } from '@/common/functions/hook/useStores';
import { NAVBAR_HEIGHT } from '@/core/constants';
import { enterPincode, PINCODE_LENGTH, type PincodeStep, type StepNavigation } from '../stores/pincodeSteps';
import { Pincode } from './Pincode';

type Props = {
  store: { value: string };
  step: PincodeStep;
  navigation: StepNavigation & { isFocused: () => boolean };
  /** Forgets what was entered here. */
  onClose: () => void;
};

const ANSWERED = '*'.repeat(PINCODE_LENGTH);

/** One screen of a flow in several steps, which lie over one another and share a store. */
export const PincodeFlow = observer(function PincodeFlow({ store, step, navigation, onClose }: Props) {
  const styles = useStyles();
  const { isAuthenticated } = useStores().AuthStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-out ends the flow like the closing of the screen
  useEffect(() => onClose, [onClose, isAuthenticated]);

  // Below the next step a screen stays as it was answered.
  const isOnTop = navigation.isFocused();
  const [asked, setAsked] = useState(step.message);
  if (isOnTop && asked !== step.message) setAsked(step.message);

  return (
    <SafeAreaWrapper noneFocus={['top']} style={styles.screen}>
      <Pincode
        value={isOnTop ? store.value : ANSWERED}
        onChange={(value) => enterPincode(store, value, (code) => step.onSubmit(navigation, code))}
        text={asked}
        mode={isOnTop ? step.mode : 'normal'}
        style={styles.keypad}
      />
    </SafeAreaWrapper>
  );
});

const useStyles = themedStyles(({ background }) => ({
  screen: { flex: 1, backgroundColor: background.white },
  keypad: { paddingBottom: NAVBAR_HEIGHT },
}));
