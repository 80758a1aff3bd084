import { StyleSheet } from 'react-native';
import { Card } from '@/common/components/Base/Card';

/** The frame of a saved card. */
export const CreditCardView = () => <Card style={styles.frame} />;

const styles = StyleSheet.create({ frame: { minHeight: 243 } });
