import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { createStack } from '@/common/functions/createStack';
import { ActivityDetail } from '../../models/ActivityDetail';
import { Activities, type ActivitiesParams } from '../../routes';
import { SelectBookingScreen } from './SelectBookingScreen';

const Stack = createStack<ActivitiesParams>();
const navigation = createNavigationContainerRef<ActivitiesParams>();

test('keeps the day that was chosen over it, and its own package when a link has opened another activity there', async () => {
  const { detailStore, selectBookingStore } = RootStore.create().ActivitiesRootStore;
  const openActivity = (activityId: string) => {
    const packages = [{ packageId: activityId, packageName: `Ticket ${activityId}` }];
    const activityDetails = [{ key: 'included', content: [`Lunch ${activityId}`] }];
    detailStore.hold(new ActivityDetail({ activityId, packages, activityDetails }));
  };
  openActivity('a');
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen
          name={Activities.SelectBooking}
          component={SelectBookingScreen}
          initialParams={{ activitiesId: 'a', packageId: 'a' }}
        />
        <Stack.Screen name={Activities.Detail} component={() => null} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const leaveFor = async (change: () => void) => {
    await act(async () => navigation.navigate(Activities.Detail, {}));
    act(change);
    await act(async () => navigation.goBack());
  };
  await leaveFor(() => {
    detailStore.setDetailData('a', [{ date: '2031-05-01' }, { date: '2031-06-01' }]);
    selectBookingStore.selectNewOperationTime({ start: new Date(2031, 5, 1) });
  });
  expect(selectBookingStore.selectedOperationData?.date).toBe('2031-06-01');
  await leaveFor(() => openActivity('b'));
  screen.getByText('Ticket a');
  expect(detailStore.productTypeStore.detail.includes).toEqual(['Lunch a']);
});
