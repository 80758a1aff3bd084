import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import {
  KeyboardAwareScrollViewWapper,
  type ScrollHandle,
} from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { SubmitButton } from '@/common/components/Base/SubmitButton';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { OneAtATime } from '@/core/state/OneAtATime';
import { FormPlaces, type Places } from './FormPlace';

export type TravellerFormProps = {
  navigation: { goBack: () => void; isFocused: () => boolean };
  /** The form is filled and can be shown. */
  isReady?: boolean;
  /** Nothing is missing or wrong. */
  isComplete: boolean;
  isSaving?: boolean;
  saveLabel?: string;
  /** The form closes afterwards, unless the answer is false. */
  onSave: () => unknown;
  /** Save was pressed while it was off: the form marks what it lacks, and is led to the first of it. */
  onRefused?: () => void;
  children: ReactNode;
};

/** A form for one person: fields that scroll above a button that stays in place. It closes once it is saved. */
export function TravellerForm(props: TravellerFormProps) {
  const { navigation, isReady = true, isComplete, isSaving, saveLabel = 'flight.button.save' } = props;
  const { onSave, onRefused, children } = props;
  const { t } = useTranslation();
  const styles = useStyles();
  const scroll = useRef<ScrollHandle | null>(null);
  const [places] = useState<Places>(() => new Map());
  const [saving] = useState(() => new OneAtATime());

  const save = () =>
    saving.run(async () => {
      // A form that is sliding away can still be tapped.
      if (!navigation.isFocused()) return;
      if ((await onSave()) !== false && navigation.isFocused()) navigation.goBack();
    });
  const refuse = () => {
    onRefused?.();
    // Once the fields have drawn what is wrong with them.
    setTimeout(() => {
      const wrong = [...places.values()].filter((place) => place.isWrong).map(({ y }) => y);
      if (wrong.length > 0) scroll.current?.scrollTo({ y: Math.max(0, Math.min(...wrong) - 8), animated: true });
    }, 50);
  };
  return (
    <SafeAreaWrapper noneFocus={['top', 'bottom']} style={styles.screen}>
      {isReady ? (
        <KeyboardAwareScrollViewWapper
          onRef={(handle) => {
            scroll.current = handle;
          }}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={fixed.scroll}
        >
          <MainLayout style={fixed.fields}>
            <FormPlaces value={places}>{children}</FormPlaces>
          </MainLayout>
        </KeyboardAwareScrollViewWapper>
      ) : (
        <LoadingView />
      )}
      <FixBottomView>
        <SubmitButton
          text={t(saveLabel)}
          disabled={!isComplete || isSaving}
          onPress={save}
          onRefused={onRefused && !isSaving ? refuse : undefined}
        />
      </FixBottomView>
    </SafeAreaWrapper>
  );
}

const fixed = StyleSheet.create({ scroll: { flex: 1 }, fields: { gap: 16, paddingTop: 8 } });
const useStyles = themedStyles(({ background }) => ({ screen: { flex: 1, backgroundColor: background.white } }));
