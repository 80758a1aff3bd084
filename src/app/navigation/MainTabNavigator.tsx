import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { BottomTab } from '@/core/navigation/BottomTab';
import { HomeStack } from '@/modules/home/HomeStack';
import { lateScreen } from './lateScreen';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator();

/** The five tabs. Each is loaded when it first opens and keeps its stack while another one is shown. */
export function MainTabNavigator() {
  return (
    <Tab.Navigator
      initialRouteName={BottomTab.HomeTab}
      screenOptions={{ headerShown: false }}
      tabBar={({ state, navigation }) => <TabBar state={state} navigation={navigation} />}
    >
      <Tab.Screen name={BottomTab.HomeTab} getComponent={() => HomeStack} />
      <Tab.Screen name={BottomTab.MyBookingTab} getComponent={() => lateScreen('account', 'MyBookingStack')} />
      <Tab.Screen name={BottomTab.DealTab} getComponent={() => lateScreen('account', 'DealStack')} />
      <Tab.Screen name={BottomTab.KudoraTab} getComponent={() => lateScreen('loyalty', 'KudoraTabStack')} />
      <Tab.Screen name={BottomTab.AccountTab} getComponent={() => lateScreen('account', 'AccountStack')} />
    </Tab.Navigator>
  );
}
