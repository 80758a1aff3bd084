export { FlightTotalAmountSheet } from '@/modules/flight/components/booking/FlightTotalAmountSheet';
export { FlightStack } from '@/modules/flight/FlightStack';
export { FareRuleScreen } from '@/modules/flight/screens/detail/FareRuleScreen';
export { FlightDetailScreen } from '@/modules/flight/screens/detail/FlightDetailScreen';
export { FlightRetrieveBookingScreen } from '@/modules/flight/screens/retrieve/FlightRetrieveBookingScreen';
