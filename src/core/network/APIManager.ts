import { APP_BUILD_NUMBER, APP_VERSION, LOG_ERROR } from '../constants';
import { DeviceManager } from '../device/DeviceManager';
import { StorageManager } from '../device/StorageManager';
import { session } from '../session';
import type { APIRequest } from './APIRequest';
import { APIResponse } from './APIResponse';
import { describeFailure } from './describeFailure';
import { HTTPMethod } from './HTTPMethod';
import { ServiceURLs } from './ServiceURLs';
import { StatusCode } from './StatusCode';

const defaultHeaders = (): Record<string, string | undefined> => ({
  lang: session.locale.toLowerCase() || 'th',
  Authorization: session.token ?? '',
  customer_id: session.customerId ?? '',
  deviceId: DeviceManager.getDeviceId(),
  device_ref: DeviceManager.deviceRef,
  app_version: `${APP_VERSION}-${APP_BUILD_NUMBER}`,
  device_platform: DeviceManager.getPlatform(),
  'X-PLATFORM': DeviceManager.getPlatform(),
  device_name: DeviceManager.getDeviceName() ?? '',
  device_model: DeviceManager.getModelName() ?? '',
  device_system_version: DeviceManager.getSystemVersion() ?? '',
  transaction_channel: DeviceManager.getPlatform(),
  channel: 'mobile',
  'x-bu-id': session.businessUnitId,
  app_id: session.appId,
});

/** The HTTP client lets only Latin characters into a header, and phones have names like "Mali’s iPhone". */
const headerText = (text: string) => text.toWellFormed().replace(/[^ -~]+/g, encodeURIComponent);

/** The defaults with the request's own headers laid over them, whatever the case of their names. */
function makeHeaders(request: APIRequest, isForm: boolean): Headers {
  const headers = new Headers();
  for (const own of [defaultHeaders(), request.makeHeader?.() ?? {}])
    for (const [name, value] of Object.entries(own)) if (value !== undefined) headers.set(name, headerText(value));
  // The system names the boundary between a form's fields itself.
  if (isForm) headers.delete('content-type');
  return headers;
}

/** "filter[stops][0]=1": nested records and lists by their path. What has no value is left out. */
const queryParts = (value: unknown, path = ''): readonly string[] => {
  if (value === null || value === undefined) return [];
  if (typeof value !== 'object') return [`${path}=${encodeURIComponent(String(value))}`];
  return Object.entries(value).flatMap(([key, inner]) => queryParts(inner, path ? `${path}[${key}]` : key));
};

/** An iPhone that finds a bracket in a query codes all of it once more, the coded values too. */
const withCodedBrackets = (address: string) =>
  address.replace(/\?.*/, (query) => query.replace(/[[\]]/g, encodeURIComponent));

const isEmpty = (body: object | undefined) => !body || Object.keys(body).length === 0;

async function readBody(reply: globalThis.Response): Promise<unknown> {
  const text = await reply.text();
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** No service answers so: a Wi-Fi login page has come in its place, with status 200, and nothing was done. */
const isWebPage = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

class HTTPClient {
  baseURL = '';
  cancelTokens: readonly { cancel: () => void; tag?: string }[] = [];
  /** Runs after a 401, before the caller hears of it: `AuthManager` finds out whether the sign-in has ended. */
  onUnauthorized?: () => Promise<void>;

  init(): void {
    this.baseURL = ServiceURLs.flight.apiStandard;
  }

  /** Completes with the reply. On an error status, a web page or no reply, or when cancelled, it fails with one too. */
  async fetch(request: APIRequest): Promise<APIResponse> {
    try {
      return await this.send(request);
    } catch (failure) {
      if ((failure as APIResponse).status === StatusCode.UNAUTHORIZED) await this.onUnauthorized?.();
      throw failure;
    }
  }

  /** `fetch` without what follows a 401. */
  async send(request: APIRequest): Promise<APIResponse> {
    const canceller = new AbortController();
    const entry = { cancel: () => canceller.abort(), tag: request.tag };
    if (!request.uncancellable) this.cancelTokens = [...this.cancelTokens, entry];
    try {
      const { address, options } = this.prepare(request);
      const reply = await fetch(address, { ...options, signal: canceller.signal });
      const data = await readBody(reply);
      if (reply.ok && !isWebPage(data)) return new APIResponse(data, reply.status === StatusCode.SUCCESS);
      console.log('API ERROR', describeFailure(request, data, reply.status));
      return Promise.reject(new APIResponse(data, false, reply.ok ? undefined : reply.status));
    } catch (error) {
      console.log(canceller.signal.aborted ? 'REQUEST Cancelled' : 'API ERROR', describeFailure(request, error));
      throw new APIResponse(error);
    } finally {
      this.cancelTokens = this.cancelTokens.filter((other) => other !== entry);
    }
  }

  cancelAllRequests(tag?: string): void {
    if (tag) for (const entry of this.cancelTokens) if (entry.tag === tag) entry.cancel();
  }

  async saveLog(text: string): Promise<void> {
    try {
      const log = (await StorageManager.default.getData(LOG_ERROR)) ?? '';
      await StorageManager.default.setData([[LOG_ERROR, `${log}\n${text}`]]);
    } catch {
      // A log that cannot be kept is not worth a failure.
    }
  }

  private prepare(request: APIRequest) {
    const body = request.makeBody();
    const isForm = body instanceof FormData;
    const headers = makeHeaders(request, isForm);
    const hasJson = !isForm && !isEmpty(body) && request.method !== HTTPMethod.GET;
    if (hasJson && !headers.has('content-type')) headers.set('content-type', 'application/json');
    const url = /^[a-z][a-z\d+.-]*:/i.test(request.url)
      ? request.url
      : `${this.baseURL.replace(/\/$/, '')}/${request.url.replace(/^\//, '')}`;
    const query = queryParts(request.makeQuery()).join('&');
    const address = query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url;
    // Browsers and Android keep the replies to a GET on the device, and would give a member's to the next one.
    const isPersonal = request.method === HTTPMethod.GET && Boolean(headers.get('authorization'));
    // Android's `fetch` does not know `cache`. A browser would ask every other host whether it takes the header.
    if (isPersonal && process.env.EXPO_OS === 'android') headers.set('cache-control', 'no-store');
    return {
      address: process.env.EXPO_OS === 'ios' ? withCodedBrackets(address) : address,
      options: {
        method: request.method,
        headers,
        body: isForm ? body : hasJson ? JSON.stringify(body) : undefined,
        cache: isPersonal ? ('no-store' as const) : undefined,
      },
    };
  }
}

export const APIManager = new HTTPClient();
