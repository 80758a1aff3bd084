import { View } from 'react-native';
import { CARD, FIELD, SkeletonBlock, TITLE } from './BookingSkeleton';

/** The confirm step while there is no reservation. */
export const ReservationConfirmSkeleton = () => (
  <View style={{ gap: 24 }}>
    <SkeletonBlock heights={[TITLE, CARD]} />
    <SkeletonBlock heights={[TITLE, FIELD]} />
    <SkeletonBlock heights={[TITLE, FIELD]} />
    <SkeletonBlock heights={[TITLE, FIELD, FIELD]} />
  </View>
);
