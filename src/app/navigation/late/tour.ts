export { TourRetrieveBooking } from '@/modules/tour/screens/retrieve/TourRetrieveBooking';
export { TourStack } from '@/modules/tour/TourStack';
