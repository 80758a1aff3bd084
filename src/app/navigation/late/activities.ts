export { ActivitiesStack } from '@/modules/activities/ActivitiesStack';
export { ActivitiesMap } from '@/modules/activities/screens/ActivitiesMap';
export { ActivitiesRetrieveBookingScreen } from '@/modules/activities/screens/retrieve/ActivitiesRetrieveBookingScreen';
export { CartGlobalStack } from '@/modules/cart/CartGlobalStack';
