import { ActivityIndicator, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from './ThemeProvider';

type Props = {
  type?: 'loading' | 'loading_default';
  /** 40 by 40 when absent or 0. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

const LARGEST = 56;

/** A busy mark that turns for as long as it is drawn. */
export function LoadingView({ width, height, style }: Props) {
  const { icon } = useTheme().color;
  const box = { width: width || 40, height: height || 40 };
  const size = Math.min(box.width, box.height, LARGEST);
  return (
    <View style={[styles.box, box, style]}>
      <ActivityIndicator color={icon.fillPrimary} size={Platform.OS === 'ios' ? 'large' : size} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
