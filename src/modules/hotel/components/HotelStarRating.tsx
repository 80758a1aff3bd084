import type { StyleProp, ViewStyle } from 'react-native';
import { CompactStarRating } from '@/common/components/Base/CompactStarRating';

type Props = { rating?: number; style?: StyleProp<ViewStyle>; styleItem?: StyleProp<ViewStyle> };

/** A hotel's class: only the stars that it has can be seen. */
export const HotelStarRating = ({ rating, ...look }: Props) => (
  <CompactStarRating reting={rating} size={12} emptyColor="#FFFFFF" {...look} />
);
