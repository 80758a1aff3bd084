export { ActivitiesStack } from '@/modules/activities/ActivitiesStack';
export { ActivitiesRetrieveBookingScreen } from '@/modules/activities/screens/retrieve/ActivitiesRetrieveBookingScreen';
export { ActivitiesMap } from '@/modules/activities/screens/ActivitiesMap';
export { CartGlobalStack } from '@/modules/cart/CartGlobalStack';
