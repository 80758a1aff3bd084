import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { Inert } from '@/common/components/Base/layout/Inert';
import { BottomTab } from '@/core/navigation/BottomTab';
import { HomeStack } from '@/modules/home/HomeStack';
import { lateScreen } from './lateScreen';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator();

type Props = { children: ReactElement };

/** A browser leaves the other tabs on the page beneath the one in front, where a keyboard must not reach them. */
const InFrontOnly = ({ children }: Props) => (
  <Inert inert={!useIsFocused()} style={styles.tab}>
    {children}
  </Inert>
);
const inFrontOnly = ({ children }: Props) => <InFrontOnly>{children}</InFrontOnly>;

/** The five tabs. Each is loaded when it first opens and keeps its stack while another one is shown. */
export function MainTabNavigator() {
  return (
    <Tab.Navigator
      initialRouteName={BottomTab.HomeTab}
      screenOptions={{ headerShown: false }}
      screenLayout={Platform.OS === 'web' ? inFrontOnly : undefined}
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

const styles = StyleSheet.create({ tab: { flex: 1 } });
