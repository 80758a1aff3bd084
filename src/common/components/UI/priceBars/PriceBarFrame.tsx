/*
 * Draws a full-width panel around its children. `containerStyle` lands on the outer safe-area
 * wrapper, which has the colour and the shadow, while `style` reaches only the inner view.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SafeAreaWrapper } from '@/common/components/Base/layout/SafeAreaWrapper';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

type Props = {
  /**
   * Replaces the primary colour because its style stands later in the array; `containerStyle`
   * comes last and can override both.
   */
  white?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Kept outside the component, so that the wrapper gets the same array at every render.
 */
const TOP = ['top'] as const;

/** What the bars at the foot of a screen have in common: their place, round corners and shadow. */
export function PriceBarFrame({ white, containerStyle, style, children }: Props) {
  const styles = useStyles();
  return (
    <SafeAreaWrapper noneFocus={TOP} style={[styles.bar, white && styles.white, containerStyle]}>
      <View style={style}>{children}</View>
    </SafeAreaWrapper>
  );
}

const useStyles = themedStyles(({ button }) => ({
  bar: {
    width: '100%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: button.primaryNormal,
    boxShadow: '0px 3px 9px rgba(0, 0, 0, 0.22)',
  },
  white: { backgroundColor: button.white },
}));
