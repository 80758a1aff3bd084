import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CompactStarRating } from '@/common/components/Base/CompactStarRating';

/** Five stars for a rating in halves, a little larger than the compact ones. */
export const StarRating = ({ reting, style }: { reting?: number; style?: StyleProp<ViewStyle> }) => (
  <CompactStarRating reting={reting} size={13} style={style} styleItem={styles.star} />
);

const styles = StyleSheet.create({ star: { paddingRight: 2 } });
