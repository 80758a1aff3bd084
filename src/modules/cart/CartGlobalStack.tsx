/*
 * Maps the routes of the cart to their screens and headers, starting at the list of items. Editing
 * is a navigator of its own nested as one route, while the booking forms and the confirmation are
 * plain screens beside it. Most headers are built from a translation key, but the cart's own and
 * that of the people form are worked out from the navigation and route they are given.
 */
import { getNormalNavbar } from '@/common/components/Base/navbar';
import { titled, titledTransparent } from '@/common/components/Base/titled';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { ActivitiesEditingStack } from './ActivitiesEditingStack';
import { CartBackButton } from './components/list/CartBackButton';
import { EditModeButton } from './components/list/EditModeButton';
import { CartGlobal, type CartParams } from './routes';
import { CartBookingInformation } from './screens/booking/CartBookingInformation';
import { CartConfirmation } from './screens/booking/CartConfirmation';
import { ContactScreen } from './screens/booking/ContactScreen';
import { ExtrasFormScreen } from './screens/booking/ExtrasFormScreen';
import { PeopleFormScreen } from './screens/booking/PeopleFormScreen';
import { CartGlobalMain } from './screens/list/CartGlobalMain';

/**
 * Created once at module level: a stack made inside the component would be a new navigator on each
 * render and lose the screens that are open.
 */
const Stack = createStack<CartParams>();

/** The cart, the editing of an item, and the checkout up to the payment. */
export function CartGlobalStack() {
  // The header of the main screen takes a finished text, not a key as titled does, so the
  // translation happens here.
  const { t } = useTranslation();
  return (
    <Stack.Navigator initialRouteName={CartGlobal.Main}>
      <Stack.Screen
        name={CartGlobal.Main}
        getComponent={() => CartGlobalMain}
        options={({ navigation, route }) => ({
          ...getNormalNavbar(navigation, route, t('cart.menu.title')),
          // The two header buttons come after the spread so that they win over whatever
          // getNormalNavbar sets for the same options.
          headerLeft: () => <CartBackButton navigation={navigation} />,
          headerRight: () => <EditModeButton />,
        })}
      />
      <Stack.Screen name={CartGlobal.ActivitiesEditingStack} getComponent={() => ActivitiesEditingStack} />
      <Stack.Screen
        name={CartGlobal.BookingInfoForm}
        getComponent={() => CartBookingInformation}
        options={titledTransparent('cart.nav.booking.information.title')}
      />
      <Stack.Screen
        name={CartGlobal.Contact}
        getComponent={() => ContactScreen}
        options={titled('cart.nav.booking.contact.title')}
      />
      <Stack.Screen
        name={CartGlobal.People}
        getComponent={() => PeopleFormScreen}
        options={({ navigation, route }) =>
          getNormalNavbar(navigation, route, route.params.title, route.params.subTitle)
        }
      />
      <Stack.Screen
        name={CartGlobal.Extras}
        getComponent={() => ExtrasFormScreen}
        options={titled('cart.nav.booking.extras.title')}
      />
      <Stack.Screen
        name={CartGlobal.Confirmation}
        getComponent={() => CartConfirmation}
        options={titledTransparent('cart.nav.booking.confirmation.title')}
      />
    </Stack.Navigator>
  );
}
