import { SafeAreaWrapperContent } from '@/common/components/Base/layout/StyledBoxes';
import { FlightSearchBooking } from '../components/FlightSearchBooking';

export const SearchBooking = () => (
  <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
    <FlightSearchBooking />
  </SafeAreaWrapperContent>
);
