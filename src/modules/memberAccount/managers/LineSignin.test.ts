/*
 * Drives LINE sign-in against the local test service, from opening the page to the link that comes
 * back. Opening a page only records its address in `line.page`; `passLine` then walks through it
 * with plain fetches, so a sign-in must be opened first. `signsIn` tells whether following the
 * resulting link left a member authenticated. The stored attempt outlives the fresh root store of
 * each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { followLink } from '@/app/links/followLink';
import { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { startServices } from '../../../../test/services';
import { LineSignin } from './LineSignin';

/** The page that the app opened, and what comes back from it at once, as in a browser. */
const line = vi.hoisted(() => ({ page: '', visit: async (): Promise<string | undefined> => undefined }));
vi.mock('@/platform/signin/authorize', () => ({
  openSigninPage(page: string) {
    line.page = page;
    return line.visit();
  },
}));

/**
 * The service must run before the configuration is fetched: the client id and the redirect address
 * in LINE's page come from it.
 */
const { world } = await startServices();
await ConfigurationManager.fetch();
let root: RootStore;
const signin = () => root.MemberAccountRootStore.ThirdPartyAppSigninStore;

beforeEach(async () => {
  root = RootStore.create();
  await AuthManager.init(root);
  AuthManager.clear();
  DeeplinkManager.init({ ...DeeplinkManager.navigation, navigate: vi.fn(), reset: vi.fn() }, followLink);
});

/** Does on LINE's pages what a member does, and gives the link that leads back to the app. */
async function passLine(headers = {}): Promise<string> {
  // Everything before `/oauth2` gives way to the test service's origin, so the path and query stay
  // exactly as the app built them.
  const page = new URL(line.page.replace(/^.*?(?=\/oauth2)/, world.origin));
  await fetch(page, { headers });
  page.searchParams.set('account', 'krit@example.com');
  // Redirects are followed by hand, because the last one leads to an app link that fetch cannot
  // open.
  const chosen = await fetch(page, { redirect: 'manual' });
  const back = await fetch(chosen.headers.get('location') ?? '', { redirect: 'manual' });
  // The way back is either a redirect or a page with a link in it, whose ampersands are escaped.
  const link = back.headers.get('location') ?? /href="(.*?)"/.exec(await back.text())?.[1] ?? '';
  return link.replaceAll('&#38;', '&');
}

/** Whether somebody is signed in after `work`, which the link table does not wait for. */
async function signsIn(work: () => Promise<void>): Promise<boolean> {
  // The spy still runs the real method; its recorded promises are what can be awaited once `work`
  // is done.
  const handled = vi.spyOn(signin(), 'getLineAccessToken');
  await work();
  await Promise.all(handled.mock.results.map(({ value }) => value));
  return root.AuthStore.isAuthenticated;
}
const follow = (link: string) => signsIn(() => DeeplinkManager.parse(link));

test('signs in with the answer to the question that was asked, once', async () => {
  await signin().signinWithLine();
  const link = await passLine();
  expect(link).toMatch(/^vovazuzodizov:\/\/auth\/line\?.*type=signin/);
  expect(await follow(link)).toBe(true);
  expect(world.members.byToken(AuthManager.token)?.socials).toEqual(['line']);

  // The first answer removed the stored attempt, so the same link finds nothing open.
  AuthManager.clear();
  expect(await follow(link)).toBe(false);
});

test('ignores a code that nobody asked for, and still takes the right one', async () => {
  const stranger = world.socialAccounts.give('line', 'krit@example.com');
  const foreign = `vovazuzodizov://auth/line?code=${stranger}&type=signin`;
  expect(await follow(foreign)).toBe(false);
  await signin().signinWithLine();
  // An attempt is open now, but the state differs. The refusal must leave the attempt in place, or
  // the next line would fail.
  expect(await follow(`${foreign}&state=0123456789`)).toBe(false);
  expect(await follow(await passLine())).toBe(true);
});

test('asks with another state each time, and takes answers for ten minutes', async () => {
  await LineSignin.open('link');
  const first = new URL(line.page).searchParams;
  expect([first.get('redirect_uri'), first.get('state')]).toEqual([
    `${world.origin}/line?type=link`,
    expect.stringMatching(/^[a-z\d]{10}$/),
  ]);
  // The wrong purpose is refused without ending the attempt.
  expect(await LineSignin.accepts('signin')).toBe(false);
  // Only one attempt is kept, so this one overwrites the first and its state no longer fits.
  await LineSignin.open('link');
  expect(await LineSignin.accepts('link', first.get('state') ?? '')).toBe(false);
  // Eleven minutes exceed the limit of ten. Only `Date` is faked, so real timers go on working.
  vi.useFakeTimers({ now: Date.now() + 11 * 60_000, toFake: ['Date'] });
  expect(await LineSignin.accepts('link')).toBe(false);
  // An expired attempt is refused but not removed, so with the real clock back it is open again.
  vi.useRealTimers();
  // The same link may reach the app twice.
  expect(await Promise.all([LineSignin.accepts('link'), LineSignin.accepts('link')])).toEqual([true, false]);
});

test('signs in in a browser, which is led back to the window that asked', async () => {
  line.visit = async () => {
    // The referer stands for the asking window. Only the query is handed back, since `open` puts
    // `auth/line?` before it.
    const [address, answer] = (await passLine({ referer: 'http://app.test/' })).split('?');
    expect(address).toBe('http://app.test/signed-in.html');
    return answer;
  };
  expect(await signsIn(() => signin().signinWithLine())).toBe(true);
});
