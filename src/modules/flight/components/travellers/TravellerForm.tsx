import { type ReactNode, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { FixBottomView } from '@/common/components/Base/FixBottomView';
import {
  KeyboardAwareScrollViewWapper,
  type ScrollHandle,
} from '@/common/components/Base/KeyboardAwareScrollViewWapper';
import { LoadingView } from '@/common/components/Base/LoadingView';
import { MainLayout } from '@/common/components/Base/MainLayout';
import { SafeAreaWrapper } from '@/common/components/Base/SafeAreaWrapper';
import { themedStyles } from '@/common/components/Base/themedStyles';
import { useTranslation } from '@/core/locale/useTranslation';
import { FormPlaces, type Places } from './FormPlaces';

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
 * missing. So what takes that press stays until it ends.
 */
function SaveButton({ isOff, onPress }: { isOff: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const [isPressed, setIsPressed] = useState(false);
  return (
    <View>
      <Button type="solid" size="large" text={t('flight.button.save')} disabled={isOff} onPress={onPress} />
      {(isOff || isPressed) && (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPressIn={() => {
            setIsPressed(true);
            Keyboard.dismiss();
          }}
          onPress={onPress}
          onPressOut={() => setIsPressed(false)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const fixed = StyleSheet.create({ scroll: { flex: 1 }, fields: { gap: 16, paddingTop: 8 } });
const useStyles = themedStyles(({ background }) => ({ screen: { flex: 1, backgroundColor: background.white } }));
