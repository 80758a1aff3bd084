import { ScrollView } from 'react-native';

/** An empty page: a member's coupon shows its details in a sheet. */
export const MyCouponDetail = () => <ScrollView />;
