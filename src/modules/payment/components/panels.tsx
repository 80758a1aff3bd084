import { View, type ViewProps } from 'react-native';
import { CM } from '@/common/components/Base/theme/CM';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';
import { MAIN_PADDINGHORIZONTAL } from '@/core/constants';

/** A panel of the payment screens; `isFull` reaches from edge to edge across the page's margins. */
export function WrapContent({ isWhite, isFull, style, ...rest }: ViewProps & { isWhite?: boolean; isFull?: boolean }) {
  const styles = useStyles();
  const full = isFull && { width: CM.screenWidth(), marginHorizontal: -MAIN_PADDINGHORIZONTAL };
  return <View {...rest} style={[styles.panel, isWhite && styles.white, full, style]} />;
}

/** The white panel that rows of details stand on. */
export const WrapDetailBooking = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[useStyles().details, style]} />
);

/** Holds one group of digits of a countdown. */
export const WrapTimemer = ({ style, ...rest }: ViewProps) => <View {...rest} style={[useStyles().digits, style]} />;

const useStyles = themedStyles(({ background }) => ({
  panel: { padding: MAIN_PADDINGHORIZONTAL, borderRadius: 12, backgroundColor: background.whiteOverlay },
  white: { backgroundColor: background.white },
  details: { padding: 16, gap: 10, borderRadius: 12, backgroundColor: background.white },
  digits: {
    width: 25,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: background.white,
  },
}));
