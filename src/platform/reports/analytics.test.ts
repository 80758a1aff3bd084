/*
 * Opens analytics on a real PostHog client whose `capture` is a spy, then checks that the event
 * logged by hand is the only one captured and that the console stays quiet.
 */
import { PostHog } from 'posthog-react-native';
import { expect, test, vi } from 'vitest';
import { openAnalytics } from './analytics';

// As the app's bundler hands it out.
vi.mock(import('posthog-react-native'), async (load) => {
  const { PostHog } = await load();
  return { default: { __esModule: true, PostHog } } as never;
});

test('the kit reports nothing by itself, such as the link that opened the app, and writes no log', async () => {
  vi.stubGlobal('fetch', async () => new Response('{}'));
  const log = vi.spyOn(console, 'log');
  const capture = vi.spyOn(PostHog.prototype, 'capture').mockReturnValue(); // nothing is left to be sent later
  const analytics = await openAnalytics('key', 'https://analytics.example');
  // Events that the kit raises by itself may come after `openAnalytics` has resolved; this wait
  // lets them reach the spy before the count.
  await new Promise((next) => setTimeout(next, 50));
  analytics.log('screen_view', { screen_name: 'Home' });
  expect(capture.mock.calls).toEqual([['screen_view', { screen_name: 'Home' }]]);
  expect(log).not.toHaveBeenCalled();
});
