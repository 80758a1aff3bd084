/*
 * Runs the real HTTP client against a local server that echoes ordinary requests as JSON, so the
 * tests judge what went over the wire and not what was handed to `fetch`. `call` builds a bare
 * request, `ask` sends it and returns the echo. Client, session and server are shared by the whole
 * file: the server starts once, while the session is filled anew before each test because one of
 * them empties the token.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { session } from '../session';
import { APIManager } from './APIManager';
import type { APIRequest } from './APIRequest';
import { CMSAPIRequest } from './CMSAPIRequest';
import { ContentAPIRequest } from './ContentAPIRequest';
import { HTTPMethod } from './HTTPMethod';
import { Response } from './Response';

interface Seen {
  method?: string;
  url?: string;
  headers: Record<string, string | string[] | undefined>;
  body: string;
}

// A service that says back what it was asked; a path can name a status, silence or a cut connection.
const server = createServer((request, reply) => {
  let body = '';
  request.on('data', (part) => {
    body += part;
  });
  request.on('end', () => {
    if (request.url === '/cut') return request.socket.destroy();
    // Left unanswered, the call keeps running until it is cancelled or its connection is closed.
    if (request.url === '/silent') return;
    if (request.url === '/text') return reply.end('Not JSON');
    if (request.url === '/page') return reply.end('<h1>Sign in</h1>');
    // Only the start of the path is matched, so "/status/400?pin=1" gives 400; a path without such
    // a number gives 200.
    const status = Number(/^\/status\/(\d+)/.exec(request.url ?? '')?.[1] ?? 200);
    const { method, url, headers } = request;
    reply.writeHead(status).end(status === 204 ? undefined : JSON.stringify({ status, method, url, headers, body }));
  });
});
let origin = '';
beforeAll(async () => {
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  // Stands in for what `init` sets. Its own path shows whether a bare path was joined to it.
  APIManager.baseURL = `${origin}/flight/api`;
});
afterAll(() => server.close());
beforeEach(() => {
  Object.assign(session, {
    locale: 'th',
    token: 'secret-token',
    customerId: 'c1',
    businessUnitId: '1',
    appId: undefined,
  });
});

const call = (path: string, more: Partial<APIRequest> = {}): APIRequest => ({
  method: HTTPMethod.GET,
  url: path.startsWith('/') ? origin + path : path,
  makeQuery: () => ({}),
  makeBody: () => undefined,
  ...more,
});
const ask = async (request: APIRequest) => (await APIManager.fetch(request)).data as Seen;

test('every call names the app, the phone, the language and the member; a request overrides what it needs', async () => {
  const { headers } = await ask(
    call('/', { makeHeader: () => ({ Lang: 'en', 'x-api-key': 'k', customer_id: undefined }) }),
  );
  // Node gives header names in lower case. `Lang` replaces the default "th" because `Headers`
  // ignores case, while the undefined `customer_id` is skipped and leaves the default "c1".
  expect(headers).toMatchObject({
    lang: 'en',
    authorization: 'secret-token',
    customer_id: 'c1',
    app_version: '7.4.7-620',
    device_platform: 'web',
    channel: 'mobile',
    'x-bu-id': '1',
    'x-api-key': 'k',
  });
  expect(headers).not.toHaveProperty('app_id');
});

test('the sign-in token goes to the member service as a bearer, and never to the content service', async () => {
  const member = new (class extends CMSAPIRequest {
    method = HTTPMethod.POST;
    url = `${origin}/CMS`;
    override makeBody() {
      return { name: 'ก' };
    }
  })();
  const content = new (class extends ContentAPIRequest {
    url = `${origin}/api/app-menus`;
  })();
  const asked = await ask(member);
  expect(asked).toMatchObject({ method: 'POST', body: '{"name":"ก"}' });
  expect(asked.headers).toMatchObject({ authorization: 'Bearer secret-token', 'x-language': 'th' });
  expect((await ask(content)).headers.authorization).toBe('');
  session.token = '';
  expect((await ask(member)).headers.authorization).toBe('');
});

test('a reply to a member is not kept for the next one; texts and pictures are', async () => {
  const keeping = async (request: APIRequest) => (await ask(request)).headers['cache-control'];
  expect(await keeping(call('/'))).toBe('no-cache'); // so a browser says that it asks and keeps nothing
  // A blank authorization makes the GET impersonal, so the client sets no `cache` option; a POST
  // gets none whatever its headers.
  expect(await keeping(call('/', { makeHeader: () => ({ Authorization: '' }) }))).toBeUndefined();
  expect(await keeping(call('/', { method: HTTPMethod.POST }))).toBeUndefined();
});

test.each([
  [
    'keys in brackets as written, no missing values',
    { 'pagination[limit]': 5, tag: undefined },
    '/?pagination[limit]=5',
  ],
  ['values encoded', { q: 'a&b ก' }, '/?q=a%26b%20%E0%B8%81'],
  ['nested records', { filter: { stops: [0, 1] } }, '/?filter[stops][0]=0&filter[stops][1]=1'],
])('queries: %s', async (_name, query, url) => {
  expect((await ask(call('/', { makeQuery: () => query }))).url).toBe(url);
});

test('a path alone goes to the flight service', async () => {
  expect((await ask(call('', { url: '/countryPhoneCode' }))).url).toBe('/flight/api/countryPhoneCode');
});

test('an empty body is not sent, a form goes with its own boundary', async () => {
  const empty = await ask(call('/', { method: HTTPMethod.POST, makeBody: () => ({}) }));
  expect(empty.body).toBe('');
  const form = new FormData();
  form.append('photo', 'x');
  // Names no boundary. The client deletes this header for a form, and `fetch` writes one with the
  // boundary used in the body; without that the fields could not be told apart.
  const header = () => ({ 'Content-Type': 'multipart/form-data;' });
  const sent = await ask(call('/', { method: HTTPMethod.POST, makeBody: () => form, makeHeader: header }));
  expect(sent.headers['content-type']).toMatch(/^multipart\/form-data; ?boundary=/);
  expect(sent.body).toContain('name="photo"');
});

test('only a 200 is a success; an error status fails with the reply', async () => {
  // A 204 is ok for `fetch`, so the call completes, but with `success` false.
  expect(await APIManager.fetch(call('/status/204'))).toMatchObject({ success: false });
  const refusal = await APIManager.fetch(call('/status/400')).catch((failure) => failure);
  expect(refusal.success).toBe(false);
  expect(new Response(refusal.data)).toMatchObject({ status: 400, success: false });
});

test('a reply that is not JSON, a Wi-Fi login page, and none at all', async () => {
  expect(await APIManager.fetch(call('/text'))).toMatchObject({ data: 'Not JSON', success: true });
  // Comes with status 200 as well, yet text that starts with "<" is taken for a web page and
  // rejects, whereas other plain text passes as data.
  await expect(APIManager.fetch(call('/page'))).rejects.toMatchObject({ data: '<h1>Sign in</h1>', success: false });
  const cut = await APIManager.fetch(call('/cut')).catch((failure) => failure);
  // Without a reply, `data` holds the error that `fetch` threw, in which `Response` finds neither
  // status nor code.
  expect(cut.data).toBeInstanceOf(Error);
  expect(new Response(cut.data)).toMatchObject({ status: undefined, code: undefined, success: false });
});

test('a tag cancels its running calls and no others', async () => {
  const ends: string[] = [];
  const run = (name: string, more: Partial<APIRequest>) =>
    APIManager.fetch(call('/silent', more)).catch(() => ends.push(name));
  const cancelled = [run('a', { tag: 'places' }), run('b', { tag: 'places' })];
  // Shares the tag but is not entered in `cancelTokens`, so cancelling "places" does not reach it.
  run('kept', { tag: 'places', uncancellable: true });
  run('other', { tag: 'CMS' });
  run('untagged', {});
  // An empty tag cancels nothing; it does not stand for the untagged calls.
  APIManager.cancelAllRequests('');
  APIManager.cancelAllRequests('places');
  await Promise.all(cancelled);
  // Gives a call that was wrongly cancelled time to add its name to `ends`.
  await new Promise((next) => setTimeout(next, 20));
  expect(ends).toEqual(['a', 'b']);
  // Three calls still wait for an answer. Closing their connections ends them, so that the server
  // can close after the last test.
  server.closeAllConnections();
});

test('a failed call is logged without its body, query or headers', async () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  const request = call('/status/400?pin=135790', { method: HTTPMethod.POST, makeBody: () => ({ pincode: '135790' }) });
  await APIManager.fetch(request).catch(() => {});
  await APIManager.fetch(call('/cut', { makeQuery: () => ({ pin: '135790' }) })).catch(() => {});
  const written = JSON.stringify(log.mock.calls);
  expect(written).toContain('/status/400');
  expect(written).not.toMatch(/135790|secret-token/);
});
