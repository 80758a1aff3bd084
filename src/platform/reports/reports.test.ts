import { addBreadcrumb, close } from '@sentry/react-native';
import { afterAll, expect, test, vi } from 'vitest';
import { openReports } from './reports';

// The kit wraps nothing around timers and page here: that would stay for other tests. It still adds the page's address.
vi.mock(import('@sentry/react-native'), async (load) => {
  const kit = await load();
  return { ...kit, init: (options) => kit.init({ ...options, defaultIntegrations: [kit.httpContextIntegration()] }) };
});
afterAll(() => close());

test('a report tells of the error, and of no reply, call or link around it', async () => {
  const send = vi.fn(async (..._call: Parameters<typeof fetch>) => new Response('{}'));
  vi.stubGlobal('fetch', send);
  vi.stubGlobal('document', { location: { href: 'https://app.example/booking?lastName=Jaidee' } });
  const sent = () => send.mock.calls.map(([, options]) => String(options?.body)).join();

  const report = await openReports('https://key@reports.example/1');
  addBreadcrumb({ category: 'fetch', data: { url: 'https://services.example/booking?lastName=Jaidee' } });
  report({ data: { lastName: 'Jaidee' } }); // like a refusal that nobody caught
  report(new Error('broken'));
  await expect.poll(sent).toContain('broken');
  expect(sent()).toContain('keys: data');
  expect(sent()).not.toContain('Jaidee');
});
