/*
 * Defines the coupon calls: two lists to read, and two posts whose body joins a code to the
 * device's id.
 */
import { DeviceManager } from '@/core/device/DeviceManager';
import { memberRequest, post } from '@/core/network/memberRequest';

const withDevice = (code: string) => ({ device_id: DeviceManager.getDeviceId(), code });

export const NewcouponAPIRequest = memberRequest('GET', '/coupon/available/list');
export const MyCouponListAPIRequest = memberRequest('GET', '/coupon/mycoupon/list');
export const CollectCouponAPIRequest = post('/coupon/collect', withDevice);
export const GetCouponDetailbyCodeAPIRequest = post('/coupon/detail', withDevice);
