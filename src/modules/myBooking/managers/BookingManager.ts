import { DeviceManager } from '@/core/device/DeviceManager';
import { APIManager } from '@/core/network/APIManager';
import { requiredList } from '@/core/network/required';
import { MyBookingRequest } from '../api/MyBookingRequest';

export const BookingManager = {
  /** The items of the list, as the service sent them. Fails without a list. */
  async fetch(token?: string): Promise<readonly unknown[]> {
    return requiredList(await APIManager.fetch(new MyBookingRequest(DeviceManager.deviceRef, token)), 'data');
  },
};
