import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/layout/FixBottomView';
import {
  KeyboardAwareScrollViewWapper,
  type ScrollHandle,
} from '@/common/components/Base/layout/KeyboardAwareScrollViewWapper';
import { MainLayout } from '@/common/components/Base/layout/MainLayout';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { LoadingView } from '@/common/components/Base/loading/LoadingView';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { FormPlaces, type Places, TAP } from './FormPlace';

type Props = {
  /** The form is filled and can be shown. */
  isReady: boolean;
  /** Nothing is missing or wrong. */
  isComplete: boolean;
  isSaving: boolean;
  /** Answers whether it was saved; otherwise the form marks what it lacks. */
  onSave: () => Promise<boolean>;
  children: ReactNode;
};

/** A form for one person: fields that scroll above a button that stays in place. */
export function TravellerForm({ isReady, isComplete, isSaving, onSave, children }: Props) {
  const styles = useStyles();
  const scroll = useRef<ScrollHandle | null>(null);
  const [places] = useState<Places>(() => new Map());

  const save = async () => {
    if (isSaving || (await onSave())) return;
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
        <SaveButton isOff={!isComplete || isSaving} onPress={save} />
      </FixBottomView>
    </SafeAreaWrapper>
  );
}

/**
 * While it is off, a press still reports the field that is being typed in, and then saves after all or shows what is
 * missing. What takes that press stays until a tap is over, or the button would come to life under the finger.
 */
function SaveButton({ isOff, onPress }: { isOff: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const [isCovered, setIsCovered] = useState(isOff);
  if (isOff && !isCovered) setIsCovered(true);
  useEffect(() => {
    if (isOff) return;
    const timer = setTimeout(() => setIsCovered(false), TAP);
    return () => clearTimeout(timer);
  }, [isOff]);
  return (
    <View>
      <Button type="solid" size="large" text={t('flight.button.save')} disabled={isOff} onPress={onPress} />
      {isCovered && (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPressIn={Keyboard.dismiss}
          onPress={onPress}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const fixed = StyleSheet.create({ scroll: { flex: 1 }, fields: { gap: 16, paddingTop: 8 } });
const useStyles = themedStyles(({ background }) => ({ screen: { flex: 1, backgroundColor: background.white } }));
