/*
 * Draws a white pill with an icon, which widens to show its text while it is active. It holds no
 * state of its own: what is chosen comes in as a prop and a press is handed on.
 */
import { StyleSheet } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';

type Props = {
  active: boolean;
  /** Markup. */
  icon?: string;
  text: string;
  onPress: () => void;
};

/** Chooses the product of the flash sale; only the chosen one shows its name. */
export function FlashSaleButtonTypeProduct({ active, icon, text, onPress }: Props) {
  // The text serves as the label in both states, because an inactive pill draws no words that a
  // screen reader could take as its name.
  return (
    <Touchable accessibilityLabel={text} {...chosenState(active)} onPress={onPress} style={styles.pill}>
      <SVGBase xml={icon} width={28} height={28} />
      {active && (
        <Text weight="semibold" style={styles.text}>
          {text}
        </Text>
      )}
    </Touchable>
  );
}

/**
 * An icon of 28 with a padding of 4 on both sides gives 36, the minimum size, so the inactive pill
 * is a circle.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    minWidth: 36,
    minHeight: 36,
    padding: 4,
    borderRadius: 40,
    backgroundColor: '#fff',
    ...shadows.card,
  },
  text: { marginLeft: 6, marginRight: 8, fontSize: FontManager.textSmall },
});
