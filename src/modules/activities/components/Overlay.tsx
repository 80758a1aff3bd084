import { View, type ViewProps } from 'react-native';
import { themedStyles } from '@/common/components/Base/theme/themedStyles';

/** A pale box that holds a list together. */
export const Overlay = ({ style, ...rest }: ViewProps) => <View {...rest} style={[useStyles().box, style]} />;

const useStyles = themedStyles(({ background }) => ({
  box: { padding: 16, borderRadius: 12, backgroundColor: background.whiteOverlay },
}));
