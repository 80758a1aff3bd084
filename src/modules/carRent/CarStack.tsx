/*
 * Ties each route name of the car rental to its screen and its header. Most routes take a fixed
 * title through `titled`, which gets a translation key. The contact and booking views build their
 * header from the route's own params instead, so the screen that navigates there can name them.
 * Routes without options get whatever the stack from createStack sets by default. The navigator
 * opens on CarMain, and the order in which the others are listed does not decide where it starts.
 */
import { getNormalNavbar } from '@/common/components/Base/navbar';
import { titled } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { Car, type CarParams } from './routes';
import { CarAddOnScreen } from './screens/booking/CarAddOnScreen';
import { CarBookingScreen } from './screens/booking/CarBookingScreen';
import { CarComfirmScreen } from './screens/booking/CarComfirmScreen';
import { CarComfirmtionScreen } from './screens/booking/CarComfirmtionScreen';
import { CarContactScreen } from './screens/booking/CarContactScreen';
import { CarPaymentedScreen } from './screens/booking/CarPaymentedScreen';
import { CarDetailScreen } from './screens/detail/CarDetailScreen';
import { CarPageBlankScreen } from './screens/detail/CarPageBlankScreen';
import { CarRentDetailScreen } from './screens/detail/CarRentDetailScreen';
import { CarFilterScreen } from './screens/results/CarFilterScreen';
import { CarListScreen } from './screens/results/CarListScreen';
import { CarSelectedScreen } from './screens/results/CarSelectedScreen';
import { SelectedCounterScreen } from './screens/results/SelectedCounterScreen';
import { CancelBookingScreen } from './screens/retrieve/CancelBookingScreen';
import { CarViewBookingScreen } from './screens/retrieve/CarViewBookingScreen';
import { CarMainScreen } from './screens/search/CarMainScreen';
import { SearchCarScreen } from './screens/search/SearchCarScreen';

/**
 * Created once at module level: a stack made inside the component would be a new type on each
 * render, and React would remount its screens and lose their state. CarParams ties the route names
 * to their params.
 */
const Stack = createStack<CarParams>();

/** Everything from the search form to the cancellation of a booking. */
export function CarStack() {
  // The result is not used here. As a hook it has to run on every render, so it stays ahead of any
  // return.
  useTranslation();
  // getComponent takes a function that returns the component itself, not an element.
  // SelectedCounterScreen serves two routes, SelectedCounter and SelectedDropOffCounter, which
  // differ here only in name and title, so a change to it reaches both. For CarContact and
  // CarViewBooking the title falls back to 'Contact' or 'Booking' when the params or their title
  // are missing; an empty title is kept, as `??` replaces only null and undefined.
  return (
    <Stack.Navigator initialRouteName={Car.CarMain}>
      <Stack.Screen name={Car.CarMain} getComponent={() => CarMainScreen} />
      <Stack.Screen name={Car.SearchCar} getComponent={() => SearchCarScreen} options={titled('navbar.car.search')} />
      <Stack.Screen
        name={Car.CarDetail}
        getComponent={() => CarDetailScreen}
        options={titled('navbar.car.carDetail')}
      />
      <Stack.Screen
        name={Car.CarBooking}
        getComponent={() => CarBookingScreen}
        options={titled('navbar.car.booking')}
      />
      <Stack.Screen name={Car.CarAddOn} getComponent={() => CarAddOnScreen} options={titled('navbar.car.addons')} />
      <Stack.Screen
        name={Car.CarComfirm}
        getComponent={() => CarComfirmScreen}
        options={titled('navbar.car.cornfirm')}
      />
      <Stack.Screen
        name={Car.CarPageBlank}
        getComponent={() => CarPageBlankScreen}
        options={titled('navbar.car.terms')}
      />
      <Stack.Screen name={Car.CarList} getComponent={() => CarListScreen} />
      <Stack.Screen
        name={Car.CarContact}
        getComponent={() => CarContactScreen}
        options={({ navigation, route }) => getNormalNavbar(navigation, route, route.params?.title ?? 'Contact')}
      />
      <Stack.Screen name={Car.CarFilter} getComponent={() => CarFilterScreen} options={titled('navbar.car.filter')} />
      <Stack.Screen
        name={Car.CarComfirmtion}
        getComponent={() => CarComfirmtionScreen}
        options={titled('navbar.car.cornfirm')}
      />
      <Stack.Screen
        name={Car.CarPaymented}
        getComponent={() => CarPaymentedScreen}
        options={titled('navbar.car.paymented')}
      />
      <Stack.Screen
        name={Car.CarRentDetail}
        getComponent={() => CarRentDetailScreen}
        options={titled('navbar.car.rentDetail')}
      />
      <Stack.Screen
        name={Car.SelectedCounter}
        getComponent={() => SelectedCounterScreen}
        options={titled('car.rental.Main5')}
      />
      <Stack.Screen
        name={Car.SelectedDropOffCounter}
        getComponent={() => SelectedCounterScreen}
        options={titled('car.rental.Main6')}
      />
      <Stack.Screen
        name={Car.CarViewBooking}
        getComponent={() => CarViewBookingScreen}
        options={({ navigation, route }) => getNormalNavbar(navigation, route, route.params?.title ?? 'Booking')}
      />
      <Stack.Screen
        name={Car.CancelBooking}
        getComponent={() => CancelBookingScreen}
        options={titled('carRental.car.paymented2')}
      />
      <Stack.Screen name={Car.CarSelected} getComponent={() => CarSelectedScreen} />
    </Stack.Navigator>
  );
}
