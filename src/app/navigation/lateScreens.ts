/** The screens that a start does not show, by area. A browser fetches an area when one of its screens first opens. */
export const lateScreens = {
  shared: () => import('./late/shared'),
  flight: () => import('./late/flight'),
  hotel: () => import('./late/hotel'),
  car: () => import('./late/car'),
  tour: () => import('./late/tour'),
  activities: () => import('./late/activities'),
  loyalty: () => import('./late/loyalty'),
  account: () => import('./late/account'),
};
