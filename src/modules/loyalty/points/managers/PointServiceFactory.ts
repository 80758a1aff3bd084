/*
 * Turns the requests of the points programme into models or plain values. Each call goes through
 * `payloadOf`, which unwraps the reply and throws on a refusal; two wrappers then decide what a
 * failure becomes. `payloadOrNull` turns it into null for calls whose screens can do without an
 * answer, while `transferPayload` turns it into a `TransferFailure`, which `PointSender` needs to
 * tell a lost answer from a refusal. The service object holds no state, so all callers share it.
 */
import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';
import { APIResponse } from '@/core/network/APIResponse';
import { Fields } from '@/core/network/Fields';
import { Response } from '@/core/network/Response';
import {
  GetConvertionRateAPIRequest,
  GetMyRedeemHistotyListAPIRequest,
  GetPointTransferAPIRequest,
  GetPreviewPointTransferAPIRequest,
  RedeemReceiveAPIRequest,
  UseRedeemCodeAPIRequest,
} from '../api/pointRequests';
import type { ConvertionRate } from '../models/ConvertionRate';
import { dateOf } from '../models/dateOf';
import { RedeemDetail } from '../models/RedeemDetail';
import { TransferPointsResponse } from '../models/TransferPointsResponse';
import { type TransferBody, TransferPreview } from '../models/TransferPreview';

/** The service refused, or was not reached: its `cause` tells which. The message is its own, or empty. */
export class TransferFailure extends Error {}

/**
 * An unsuccessful reply is thrown as an `APIResponse`, so that both wrappers meet it in their
 * `catch` just like a failed request.
 */
async function payloadOf(request: APIRequest): Promise<unknown> {
  const reply = await APIManager.fetch(request);
  if (!reply.success) throw new APIResponse(undefined);
  return new Response(reply.data).data;
}

/**
 * The final `?? null` also turns a missing payload into null, leaving callers one empty value to
 * test for.
 */
const payloadOrNull = async (request: APIRequest) => (await payloadOf(request).catch(() => null)) ?? null;

const transferPayload = (request: APIRequest) =>
  payloadOf(request).catch((cause: APIResponse) => {
    // The failure's data is either an error, whose message is used, or the service's reply, whose
    // `message` field is read.
    const { data } = cause;
    // The cause must go along: `PointSender` passes it to `isUnanswered` to decide whether the
    // transfer stays open.
    throw new TransferFailure(data instanceof Error ? data.message : new Fields(data).text('message'), { cause });
  });

const createRedeemDetailModel = (record: unknown, code: string) => new RedeemDetail(record, code);

const service = {
  async getConversionRate(): Promise<ConvertionRate | null> {
    const fields = new Fields(await payloadOrNull(new GetConvertionRateAPIRequest()));
    const conversionRate = fields.optionalNumber('conversionRate');
    // Compared with undefined rather than tested for truth, so a rate of 0 would still count as an
    // answer.
    return conversionRate === undefined ? null : { conversionRate, lastUpdate: dateOf(fields, 'lastUpdate') };
  },
  async getPointHistoryList(): Promise<readonly unknown[] | null> {
    const list = await payloadOrNull(new GetMyRedeemHistotyListAPIRequest());
    // A payload of another shape counts as no answer, while an empty array is kept as a history
    // without entries.
    return Array.isArray(list) ? list : null;
  },
  getRedeemDetailByID: (code: string) => payloadOrNull(new RedeemReceiveAPIRequest(code)),
  async useRedeem(code: string) {
    const payload = await payloadOrNull(new UseRedeemCodeAPIRequest(code));
    // A refused code and a lost answer look the same here: both give `use: false`.
    if (!payload) return { use: false, data: null };
    const fields = new Fields(payload);
    const data = {
      id: fields.text('transactionHash'),
      date: fields.text('createdAt'),
      amount: fields.number('amount'),
    };
    return { use: true, data };
  },
  async getPreviewPointTransfer(body: TransferBody): Promise<TransferPreview | null> {
    const payload = await transferPayload(new GetPreviewPointTransferAPIRequest(body));
    // A successful reply without a payload gives null instead of a failure, unlike the transfer
    // itself.
    return payload ? new TransferPreview(payload) : null;
  },
  async transferPointToReferrer(body: TransferBody): Promise<TransferPointsResponse> {
    const payload = await transferPayload(new GetPointTransferAPIRequest(body));
    // `PointSender` catches this and looks for the transfer among the member's transactions before
    // it reports a failure.
    if (!payload) throw new TransferFailure(); // a reply that says nothing tells of no transfer
    return new TransferPointsResponse(payload);
  },
  createRedeemDetailModel,
  createMyRedeemDetailModel: createRedeemDetailModel,
};

/** The calls of the points programme. Only the two of a transfer can fail; the others then give nothing. */
export const PointServiceFactory = () => service;
