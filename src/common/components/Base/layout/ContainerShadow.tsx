import { StyleSheet, View, type ViewProps } from 'react-native';
import { shadows } from '../theme/shadows';

/** The white sheet with round upper corners that lies under a header and fills the rest of the screen. */
export const ContainerShadow = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.sheet, style]} />;

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    backgroundColor: '#fff',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    paddingTop: 24,
    marginTop: 5,
    ...shadows.sheet,
  },
});
