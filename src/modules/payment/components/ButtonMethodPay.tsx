/*
 * Draws one button of the channel bar, a third of the screen wide, in two looks laid over each
 * other. The pager's position sets the opacity of both, so the highlight glides along with a swipe
 * instead of jumping when the page has settled.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { chosenState } from '@/common/components/Base/chosenState';
import { Text } from '@/common/components/Base/Text';
import { Touchable } from '@/common/components/Base/Touchable';
import { CM } from '@/common/components/Base/theme/CM';
import { FontManager } from '@/common/components/Base/theme/FontManager';
import { shadows } from '@/common/components/Base/theme/shadows';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { BottomMethodsPayment } from './BottomMethodsPayment';

/** The shown page's index, with fractions while the pages move. */
export type PagePosition = ReturnType<typeof Animated.divide>;

type Props = {
  /** The channel's place among those on offer. */
  index: number;
  logo: string;
  text: string;
  isChosen: boolean;
  /**
   * Left out while no channel is chosen; the plain look then stays at full opacity and the chosen
   * one at 0.
   */
  position?: PagePosition;
  onPress: () => void;
};

/** Chooses a way to pay. Its plain and its chosen look lie over each other and fade as the pages move. */
export function ButtonMethodPay({ index, logo, text, isChosen, position, onPress }: Props) {
  const styles = useStyles();
  // Gives `to` when this page is in view and `from` one page or more away. For index 1, `fade(0,
  // 1)` is 0.5 at position 0.5, 1 at 1 and 0 at 2; the clamp keeps it at 0 beyond that.
  const fade = (from: number, to: number) =>
    position?.interpolate({
      inputRange: [index - 1, index, index + 1],
      outputRange: [from, to, from],
      extrapolate: 'clamp',
    });
  // Both looks hold the same text, which is why the upper one is hidden from screen readers below.
  const look = (chosen: boolean) => (
    <>
      <View style={[styles.tile, chosen ? styles.tileChosen : shadows.card]}>
        <BottomMethodsPayment logo={logo} />
      </View>
      <Text centered weight="semibold" style={[styles.label, chosen && styles.labelChosen]}>
        {`${text} `}
      </Text>
    </>
  );
  return (
    <Touchable
      accessibilityLabel={text}
      {...chosenState(isChosen)}
      onPress={onPress}
      style={{ width: CM.screenWidth() / 3 }}
    >
      <Animated.View style={[styles.look, { opacity: fade(1, 0) ?? 1 }]}>{look(false)}</Animated.View>
      <Animated.View aria-hidden style={[styles.look, StyleSheet.absoluteFill, { opacity: fade(0, 1) ?? 0 }]}>
        {look(true)}
      </Animated.View>
    </Touchable>
  );
}

/**
 * The chosen tile gives up one unit of top padding for its border, 11 + 1 = 12, so the logo does
 * not shift during the fade.
 */
const useStyles = themedStyles(({ background, typography }) => ({
  look: { alignItems: 'center' },
  tile: {
    width: 60,
    height: 60,
    paddingTop: 12,
    paddingBottom: 16,
    marginBottom: 4,
    borderRadius: 12,
    backgroundColor: background.white,
  },
  tileChosen: { paddingTop: 11, borderWidth: 1, borderColor: '#43c241' },
  label: { fontSize: FontManager.bage, lineHeight: 1.25 * FontManager.bage, color: typography.textPrimary },
  labelChosen: { color: typography.textComplete },
}));
