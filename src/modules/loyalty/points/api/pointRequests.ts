/*
 * Declares the requests about points. Most pair a path with an optional function that turns the
 * caller's arguments into the body; the conditions come from the CMS through a plain request class
 * with its own URL and query.
 */
import { DeviceManager } from '@/core/device/DeviceManager';
import { memberRequest, post } from '@/core/network/memberRequest';
import { PlainAPIRequest } from '@/core/network/PlainAPIRequest';
import { ServiceURLs } from '@/core/network/ServiceURLs';
import type { TransferBody } from '../models/TransferPreview';

export const GetConvertionRateAPIRequest = memberRequest('GET', '/point/conversion/rate');

export const GetMyRedeemHistotyListAPIRequest = post('/point/redeem/history');

export const RedeemReceiveAPIRequest = post('/point/redeem/detail', (code: string) => ({ code }));

/**
 * The device id is read when the body is built, not when the module loads.
 */
export const UseRedeemCodeAPIRequest = post('/point/redeem/use', (code: string) => ({
  code,
  device_id: DeviceManager.getDeviceId(),
}));

export const GetPreviewPointTransferAPIRequest = post('/point/transfer/preview', (body: TransferBody) => body);

export const GetPointTransferAPIRequest = post('/point/transfer', (body: TransferBody) => body);

/**
 * Without arguments this asks for page 1 and leaves `page_size` undefined.
 */
export const TransactionAPIRequest = post('/point/transactions/history', (index: number = 1, size?: number) => ({
  page_index: index,
  page_size: size,
}));

export class KudoraConditionRequest extends PlainAPIRequest {
  readonly url = `${ServiceURLs.cmsContent}/kudora-conditions`;
  override makeQuery() {
    return { 'populate[0]': 'localizations' };
  }
}
