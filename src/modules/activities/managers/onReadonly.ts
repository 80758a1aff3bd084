import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MainStack } from '@/core/navigation/MainStack';
import type { ShownItem } from '../models/booking/BookedItem';
import { Activities, type ActivitiesParams } from '../routes';

/**
 * Opens the description of what is shown. In a stack of its own: going to one that is open below would close the payment
 * or the cart above it.
 */
export function onReadonly({ activityId, packageId, serviceDate, showTime }: ShownItem): void {
  const params: ActivitiesParams['ActivitiesDetail_Readonly'] = {
    isReadonly: true,
    isReadonlyOutside: true,
    id: activityId,
    date: serviceDate,
    selectedPackageId: packageId,
    selectedShowTime: showTime,
  };
  DeeplinkManager.navigation.push(MainStack.ActivitiesStack, { screen: Activities.DetailReadOnly, params });
}
