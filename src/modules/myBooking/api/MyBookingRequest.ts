/*
 * Describes the POST that lists bookings: the token travels in the header, the phone's two
 * identifiers in the body.
 */
import { DeviceManager } from '@/core/device/DeviceManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { HTTPMethod } from '@/core/network/HTTPMethod';
import { ServiceURLs } from '@/core/network/ServiceURLs';

/** The bookings of every product that the member made, or this phone. */
export class MyBookingRequest implements APIRequest {
  readonly method = HTTPMethod.POST;
  readonly url = `${ServiceURLs.cmsMyBooking}/mybooking/list`;

  /**
   * The default reference is read when the request is created, the device id only when makeBody
   * runs.
   */
  constructor(
    private readonly deviceRef = DeviceManager.deviceRef,
    private readonly token = '',
  ) {}

  makeQuery() {
    return {};
  }
  makeHeader() {
    return { token: this.token };
  }
  makeBody() {
    return { data: { device_ref: this.deviceRef, device_id: DeviceManager.getDeviceId() } };
  }
}
