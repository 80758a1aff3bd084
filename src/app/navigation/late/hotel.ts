export { HotelStack } from '@/modules/hotel/HotelStack';
export { HotelBookingRoomInfoScreen } from '@/modules/hotel/screens/booking/HotelBookingRoomInfoScreen';
export { HotelContentScreen } from '@/modules/hotel/screens/content/HotelContentScreen';
export { HotelConfirmedFailed } from '@/modules/hotel/screens/retrieve/HotelConfirmedFailed';
export { HotelRetrieveBookingScreen } from '@/modules/hotel/screens/retrieve/HotelRetrieveBookingScreen';
