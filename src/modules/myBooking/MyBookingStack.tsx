/*
 * Shows the bookings list as the only screen of its own stack, with a picture at the left of the
 * title bar and a search button at the right. The button leaves this stack for the retrieval of a
 * booking, through the app-wide navigation.
 */
import { StyleSheet, View } from 'react-native';
import { ImageManager } from '@/common/assets/ImageManager';
import { getNormalNavbar } from '@/common/components/Base/navbar';
import { SVGBase } from '@/common/components/Base/pictures/SVGBase';
import { Touchable } from '@/common/components/Base/Touchable';
import { useTheme } from '@/common/components/Base/theme/ThemeProvider';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import { MyBooking, type MyBookingParams } from './routes';
import { MyBookingMainScreen } from './screens/MyBookingMainScreen';

const Stack = createStack<MyBookingParams>();

const Picture = () => (
  <View style={[styles.side, styles.left]}>
    <SVGBase xml={ImageManager.v2.icon32.Booking_illus} width={48} height={48} />
  </View>
);

/**
 * A component of its own, so that its hooks for language and theme run inside it and not in the
 * options callback.
 */
function SearchButton() {
  const { t } = useTranslation();
  return (
    <Touchable
      accessibilityLabel={t('retrieve.booking.nav.title')}
      onPress={() => DeeplinkManager.navigation.navigate(MainStack.RetrieveBooking)}
      style={[styles.side, styles.right]}
    >
      <SVGBase xml={ImageManager.v2.icon20.Search_20px} color={useTheme().color.icon.fillPrimary} />
    </Touchable>
  );
}

/** The bookings tab. */
export function MyBookingStack() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={MyBooking.MyBookingMain}
        getComponent={() => MyBookingMainScreen}
        options={({ navigation, route }) => ({
          ...getNormalNavbar(navigation, route, t('mybooking.menu.title')),
          // Both sides come after the spread, so they win over whatever getNormalNavbar sets
          // there.
          headerLeft: () => <Picture />,
          headerRight: () => <SearchButton />,
        })}
      />
    </Stack.Navigator>
  );
}

/**
 * The sides are positioned absolutely and take no room from the title. The picture, 48 wide in a
 * box of 60, starts 12 from the left: 6 of offset and half of the 12 to spare.
 */
const styles = StyleSheet.create({
  side: { position: 'absolute', width: 60, height: 40, alignItems: 'center', justifyContent: 'center' },
  left: { left: 6 },
  right: { right: 0 },
});
