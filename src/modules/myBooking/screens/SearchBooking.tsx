import { SafeAreaWrapperContent } from '@/common/components/Base/StyledBoxes';
import { FlightSearchBooking } from '../components/FlightSearchBooking';

export const SearchBooking = () => (
  <SafeAreaWrapperContent noneFocus={['top', 'bottom']}>
    <FlightSearchBooking />
  </SafeAreaWrapperContent>
);
