/*
 * Sets up navigation between the coupon list, where it starts, and the two detail screens. All of
 * them share one translated title; the list's own options replace the common bar with one that has
 * a 32 by 32 icon.
 */
import { ImageManager } from '@/common/assets/ImageManager';
import { getNormalNavbar, getNormalNavbarWithIcon } from '@/common/components/Base/navbar';
import { createStack } from '@/common/functions/createStack';
import { useTranslation } from '@/core/locale/useTranslation';
import { CouponRoutes } from '../routes';
import { MainCouponScreen } from './screens/MainCouponScreen';
import { MyCouponDetail } from './screens/MyCouponDetail';
import { NewCouponDetail } from './screens/NewCouponDetail';

/**
 * Created once for the module: a navigator made during render would be a new component each time
 * and lose its history.
 */
const Stack = createStack();

export function CouponStack() {
  // Read here because hooks belong in the component's body, not in the option callbacks that use
  // the title.
  const title = useTranslation().t('coupon.nav.title');
  return (
    <Stack.Navigator
      initialRouteName={CouponRoutes.MainCouponScreen}
      screenOptions={({ navigation, route }) => getNormalNavbar(navigation, route, title)}
    >
      <Stack.Screen
        name={CouponRoutes.MainCouponScreen}
        getComponent={() => MainCouponScreen}
        options={({ navigation, route }) =>
          getNormalNavbarWithIcon(navigation, route, title, ImageManager.v2.icon32.coupon_illus, 32, 32)
        }
      />
      <Stack.Screen name={CouponRoutes.NewCouponDetail} getComponent={() => NewCouponDetail} />
      <Stack.Screen name={CouponRoutes.MyCouponDetail} getComponent={() => MyCouponDetail} />
    </Stack.Navigator>
  );
}
