import { StyleSheet, View, type ViewProps } from 'react-native';
import { shadows } from '../theme/shadows';

/** A white sheet with round upper corners whose shadow shows above it only. */
export const ClippedContainerShadow = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[styles.frame, style]}>
    <View style={styles.sheet}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  frame: { paddingTop: 3, overflow: 'hidden' },
  sheet: {
    flex: 1,
    paddingTop: 21,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#fff',
    ...shadows.sheet,
  },
});
