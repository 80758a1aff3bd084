import { StyleSheet } from 'react-native';
import { Text, type TextProps } from './Text';

/** A text for screen readers only: others see the same elsewhere. */
export const UnseenText = (props: TextProps) => <Text {...props} style={styles.unseen} />;

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
