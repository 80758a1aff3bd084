import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { themedStyles } from '../theme/themedStyles';
import { SafeAreaWrapper, type SafeAreaWrapperProps } from './SafeAreaWrapper';

type Props = {
  noneFocus?: SafeAreaWrapperProps['noneFocus'];
  style?: StyleProp<ViewStyle>;
  /** The padded box that holds the children. */
  wrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const TOP = ['top'] as const;

/** The area at the foot of a screen that stays in place and holds its main button. */
export function FixBottomView({ noneFocus = TOP, style, wrapperStyle, children }: Props) {
  const styles = useStyles();
  return (
    <SafeAreaWrapper noneFocus={noneFocus} style={[styles.area, style]}>
      <View style={[styles.wrapper, wrapperStyle]}>{children}</View>
    </SafeAreaWrapper>
  );
}

const useStyles = themedStyles(({ background }) => ({
  area: { width: '100%', backgroundColor: background.white },
  wrapper: { padding: 16, paddingBottom: 24, backgroundColor: background.white },
}));
