/*
 * Shows a short text with a single button in a sliding modal. The caller owns the visibility: a
 * swipe down, a tap beside the box and the button all just call `onClose`, and the notice stays
 * until `visible` becomes false.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/common/components/Base/Button';
import { SlidingModal } from '@/common/components/Base/sheets/SlidingModal';
import { Text } from '@/common/components/Base/Text';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { NAVBAR_HEIGHT } from '@/core/constants';

/**
 * Both texts are shown as they come, so the caller passes them already translated.
 */
type Props = { visible: boolean; onClose: () => void; contentText: string; buttonText: string };

/** A notice in the middle of the screen. */
export function Dialog({ visible, onClose, contentText, buttonText }: Props) {
  const themed = useStyles();
  return (
    <SlidingModal
      visible={visible}
      swipeDirection="down"
      onSwipeComplete={onClose}
      onBackdropPress={onClose}
      style={styles.centred}
    >
      <View
        role="alert"
        style={[themed.box, { width: 0.7 * CM.screenWidth(), maxHeight: CM.screenHeight() - NAVBAR_HEIGHT }]}
      >
        <Text centered weight="bold" style={styles.content}>
          {contentText}
        </Text>
        <Button type="solid" size="medium" text={buttonText} onPress={onClose} />
      </View>
    </SlidingModal>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  content: { fontSize: FontManager.small, marginBottom: 32 },
});

/**
 * Only the themed part of the box is here. Its size is worked out at each render: on a screen 400
 * wide it is 280 wide.
 */
const useStyles = themedStyles(({ background }) => ({
  box: { padding: 16, borderRadius: 16, backgroundColor: background.white },
}));
