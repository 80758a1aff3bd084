import { View, type ViewProps } from 'react-native';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** A block of a page or a sheet. */
export const WrapItem = ({ style, ...rest }: ViewProps) => <View {...rest} style={[useStyles().block, style]} />;

export type PanelLook = { isDisableShowdow?: boolean; isWhiteOverlay?: boolean; isMarginBottom?: boolean };

/** The panel that holds a block's lines. */
export function WrapItemDetail({
  isDisableShowdow,
  isWhiteOverlay,
  isMarginBottom,
  style,
  ...rest
}: ViewProps & PanelLook) {
  const styles = useStyles();
  const look = [!isDisableShowdow && styles.shadow, isWhiteOverlay && styles.tinted, isMarginBottom && styles.apart];
  return <View {...rest} style={[styles.panel, look, style]} />;
}

/** A block that is one flat, tinted panel: what the sheets list their lines in. */
export const SheetPanel = (props: ViewProps) => (
  <WrapItem>
    <WrapItemDetail isDisableShowdow isWhiteOverlay {...props} />
  </WrapItem>
);

const useStyles = themedStyles(({ background }) => ({
  block: { marginBottom: 16 },
  panel: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: 8, backgroundColor: background.white },
  shadow: { boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.1)' },
  tinted: { backgroundColor: background.whiteOverlay },
  apart: { marginBottom: 8 },
}));
