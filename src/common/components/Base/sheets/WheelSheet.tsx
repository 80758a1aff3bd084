import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/locale/useTranslation';
import type { WheelProps } from '@/platform/wheels/Wheel.types';
import { Button } from '../Button';
import { fontStyles } from '../theme/FontManager';
import { useTheme } from '../theme/ThemeProvider';
import { ModalBottom } from './ModalBottom';

type Props = {
  isOpen: boolean;
  /** What is picked, for a screen reader. */
  label?: string;
  /** The button of the sheet was pressed. */
  onSubmit: () => void;
  onClose: () => void;
  /** Draws the wheels, with what all of them are given. */
  children: (wheel: Pick<WheelProps, 'onClose' | 'confirm' | 'cancel' | 'color' | 'fontFamily'>) => ReactNode;
};

// Turning a wheel down must not swipe the sheet away.
const ownTouches = { onStartShouldSetResponder: () => true, onResponderTerminationRequest: () => false };

/** Where a date or a time is picked: the phone's dialog on Android, elsewhere wheels in a sheet with a button. */
export function WheelSheet({ isOpen, label, onSubmit, onClose, children }: Props) {
  const { t } = useTranslation();
  const { typography } = useTheme().color;
  const wheel = children({
    onClose,
    confirm: t('calendar.button.submit'),
    cancel: t('calendar.button.cancel'),
    color: typography.textComplete,
    fontFamily: fontStyles.medium.fontFamily,
  });
  if (Platform.OS === 'android') return isOpen && wheel;
  return (
    <ModalBottom visible={isOpen} onClose={onClose} modalProps={{ label }}>
      <View style={styles.sheet}>
        <View {...ownTouches}>{wheel}</View>
        <Button
          type="solid"
          size="large"
          text={t('calendar.button.submit')}
          onPress={() => {
            onSubmit();
            onClose();
          }}
        />
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 32 },
});
