/*
 * Runs the real sign-in manager and AuthStore against a simulated service and the phone's two
 * stores, secure and plain. A restart of the app is played by calling init again, which has to
 * rebuild the state from what was stored. The tests follow a member from signing in, through a
 * sign-in that ends elsewhere, the pincode and the activities it protects, to signing out. All of
 * them share one store, one world and one member, so the setup before each test puts these back.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { secure } from '@/platform/storage/secure';
import { storage } from '@/platform/storage/storage';
import { loseAnswer } from '../../../test/loseAnswer';
import { startServices } from '../../../test/services';
import { AppMenuConfigManager } from '../config/AppMenuConfigManager';
import {
  ACTIVITY_DELETE_ACCOUNT,
  ACTIVITY_OPEN_APP,
  SECURITY_2FA_EMAIL,
  STORAGE_PINCODE,
  VISIBILITY_EMAIL,
} from '../constants';
import { APIManager } from '../network/APIManager';
import { session } from '../session';
import { onMemberLeave } from '../state/onMemberChange';
import { pause } from '../state/pause';
import { AuthManager } from './AuthManager';
import { AuthStore } from './AuthStore';
import { AuthPincodeAPIRequest } from './pincodeRequests';

const { world } = await startServices();

/**
 * Plain object in place of the security settings' store: the tests read from it what the manager
 * passes on to the screens.
 */
const settings = {
  pincodeActive: false,
  getVisibility: vi.fn(async () => {}),
  setAllActivity: vi.fn(),
  setAllVisibility: vi.fn(),
};
const profile = { profileInfo: { memberId: 'm1', isPincodeEnabled: false }, clearProfile: vi.fn() };
const store = {
  ProfileStore: profile,
  AccountProfileStore: { SecurityMainUIStore: settings },
} as unknown as RootStore;
// The AuthStore takes the store it will itself belong to, so it can be added only once that object
// exists.
Object.assign(store, { AuthStore: new AuthStore(store) });

const member = world.members.add();
const TOKEN = world.members.signIn(member);
// The menu configuration decides which activities are offered, so it is loaded before the first
// test.
await AppMenuConfigManager.fetch();

/** Everything in plain storage. */
const plain = async () => Promise.all((await storage.keys()).map(async (key) => [key, await storage.get(key)]));

// The order matters: storage is emptied and the session cleared before init, so that init finds
// nobody; only then is the member signed in. Faults and pincode are reset because the world
// outlives each test.
beforeEach(async () => {
  world.faults.length = 0;
  member.pincode = undefined;
  await storage.remove(await storage.keys());
  AuthManager.clear();
  await AuthManager.init(store);
  AuthManager.token = TOKEN;
  AuthManager.customerId = 'm1';
});

describe('the sign-in', () => {
  test('outlives the app, until the member signs out', async () => {
    // Only the memory is emptied, past the manager, as when the app ends; the stored sign-in stays
    // and init has to find it.
    session.token = session.customerId = undefined;
    await AuthManager.init(store);
    expect([AuthManager.token, AuthManager.isAuthen, store.AuthStore.isAuthenticated]).toEqual([TOKEN, true, true]);

    AuthManager.clear();
    expect([AuthManager.isAuthen, store.AuthStore.isAuthenticated]).toEqual([false, false]);
    await AuthManager.init(store);
    expect([AuthManager.isAuthen, store.AuthStore.AccessToken]).toEqual([false, '']);
  });

  test('is over for good, although the phone was still writing its token', async () => {
    const [{ set }, written] = [secure, Promise.withResolvers<void>()];
    // The first write of the token lands 5 ms late, after the sign-out below, and must not bring
    // the member back; `written` tells when it is done, so that init reads only afterwards.
    vi.spyOn(secure, 'set').mockImplementationOnce(async (...entry) => {
      await pause(5);
      await set(...entry);
      written.resolve();
    });
    AuthManager.token = TOKEN;
    AuthManager.clear();
    await written.promise;
    await AuthManager.init(store);
    expect(AuthManager.token).toBe('');
  });

  test('with a token alone the screens know a member, the services none', async () => {
    AuthManager.customerId = undefined;
    await AuthManager.init(store);
    // The two flags differ on purpose: isAuthenticated follows the token alone, isAuthen needs the
    // customer id as well.
    expect([store.AuthStore.isAuthenticated, AuthManager.isAuthen]).toEqual([true, false]);
  });

  test('that still asked for the pincode when the app ended leaves no trace of the member', async () => {
    AuthManager.clear();
    // A token that is only tried does not survive a restart, and the customer id stored beside it
    // has to go too.
    AuthManager.tryToken(TOKEN);
    AuthManager.customerId = 'm1';
    await AuthManager.init(store);
    expect([AuthManager.token, AuthManager.customerId]).toEqual(['', '']);
  });

  test('a phone whose stores cannot be read has a visitor', async () => {
    AuthManager.clear();
    vi.spyOn(secure, 'get').mockRejectedValue(new Error('locked'));
    // init must resolve although reading fails, or the app could not start.
    await AuthManager.init(store);
    expect(AuthManager.isAuthen).toBe(false);
  });
});

describe('a sign-in that has ended elsewhere', () => {
  const auth = () => store.AuthStore;
  // A member of their own for these tests: signing them out everywhere leaves the shared TOKEN
  // good for the others.
  const mali = world.members.add();
  const enter = (id: string) => {
    // A fresh token at each sign-in, since the tests end the earlier one at the service.
    AuthManager.token = world.members.signIn(mali);
    auth().setAuthenticated(true, AuthManager.token);
    AuthManager.customerId = id;
  };
  /** Any call that the service refuses to a token which it no longer takes. */
  const call = () => APIManager.fetch(new AuthPincodeAPIRequest('135790')).catch(({ status }) => status);
  // Runs after the outer setup and replaces its sign-in.
  beforeEach(() => enter('m1'));

  test('is noticed by whatever is refused, before the caller hears of it', async () => {
    world.members.signOutEverywhere(mali);
    // Two calls are refused at the same time, and each looks at the flag as soon as its own
    // refusal arrives: both must already find it false.
    const signedIn = await Promise.all([call(), call()].map((refused) => refused.then(() => auth().isAuthenticated)));
    expect([signedIn, AuthManager.isAuthen, auth().hasEnded]).toEqual([[false, false], false, true]);
    // The ended token must be gone from the phone too, not just from memory.
    await AuthManager.init(store);
    expect(AuthManager.token).toBe('');
  });

  test('is told apart from other refusals, and from a service in trouble', async () => {
    // The service refuses this call with 401 although the token is still good, so the member stays
    // signed in.
    world.faults.push({ path: '/auth/pincode', kind: 'refused', status: 401 });
    expect([await call(), auth().isAuthenticated]).toEqual([401, true]);
    // The pincode call is still refused, but now the account cannot be asked either; without an
    // answer the token is not taken for dead.
    world.faults.push({ path: '/account/get', kind: 'cut' });
    expect([await call(), auth().isAuthenticated]).toEqual([401, true]);
  });

  test('is no news to a visitor, nor to who signs out at that moment', async () => {
    world.members.signOutEverywhere(mali);
    await call();
    // Signing out resets the ended flag that the first refusal set, and a later 401 must not raise
    // it again.
    AuthManager.clear();
    expect([await call(), auth().hasEnded]).toEqual([401, false]);
  });

  test.each([
    ['stays for the member who comes back', 'm1', 0],
    ['goes when somebody else signs in', 'm2', 1],
  ])('what was typed %s', async (_name, next, times) => {
    const forget = vi.fn();
    const stop = onMemberLeave(store, forget);
    world.members.signOutEverywhere(mali);
    await call();
    // The end of the sign-in alone is no leaving; that is settled by who enters next. For m1 the
    // count stays 0, for m2 it becomes 1, and signing out adds one more in both cases.
    expect(forget).not.toHaveBeenCalled();
    enter(next);
    expect(forget).toHaveBeenCalledTimes(times);
    AuthManager.clear();
    expect(forget).toHaveBeenCalledTimes(times + 1);
    // The store is shared, so the listener has to be taken off before the next test.
    stop();
  });
});

describe('the pincode', () => {
  test('is set, proved, changed and removed', async () => {
    expect(await AuthManager.setPinCode('135790')).toBe(true);
    expect(AuthManager.pincode).toBe(true);
    expect(await AuthManager.checkPincode('135790')).toBe(true);
    expect(await AuthManager.changePincode('135790', '246801')).toBe(true);
    expect(await AuthManager.checkPincode('135790')).toBe(false);
    // The old code no longer proves anything, so the removal fails and the pincode stays on.
    expect(await AuthManager.removePincode('135790')).toBe(false);
    expect(AuthManager.pincode).toBe(true);
    expect(await AuthManager.removePincode('246801')).toBe(true);
    expect(AuthManager.pincode).toBe(false);
  });

  test.each([
    ['is refused', { kind: 'refused' }],
    ['is cut off', { kind: 'cut' }],
    ['answers without proof', { kind: 'refused', status: 200 }],
  ] as const)('stays as it is when the service %s', async (_name, fault) => {
    world.faults.push({ path: '/pincode', ...fault });
    // Tried from both states, since a failure must neither turn the pincode on nor off.
    for (const isOn of [false, true]) {
      AuthManager.enablePincode = isOn;
      expect(await AuthManager.checkPincode('135790')).toBe(false);
      expect(await AuthManager.setPinCode('135790')).toBe(false);
      expect(await AuthManager.changePincode('135790', '246801')).toBe(false);
      expect(AuthManager.pincode).toBe(isOn);
    }
  });

  test('is set or changed though the answer was lost, be it that of an earlier try', async () => {
    loseAnswer('/pincode/add');
    // The service sets the code but its answer is lost, and the check that could have proved it is
    // cut once as well. The first try therefore reports false; the second finds the code in place
    // and succeeds.
    world.faults.push({ path: '/auth/pincode', kind: 'cut', times: 1 });
    expect([await AuthManager.setPinCode('135790'), AuthManager.pincode]).toEqual([false, false]);
    expect([await AuthManager.setPinCode('135790'), AuthManager.pincode]).toEqual([true, true]);
    loseAnswer('/pincode/change');
    expect(await AuthManager.changePincode('135790', '246801')).toBe(true);
    // The change before did take effect, so 135790 is now the wrong old code and the service keeps
    // 246801.
    expect(await AuthManager.changePincode('135790', '111111')).toBe(false);
    expect(member.pincode).toBe('246801');
  });

  test('neither it nor the token ever reaches plain storage or a log', async () => {
    const written = ['log', 'warn', 'error', 'info', 'debug'] as const;
    // The spies both silence the console and collect what would have been written.
    const logs = written.map((name) => vi.spyOn(console, name).mockImplementation(() => {}));
    await AuthManager.setPinCode('135790');
    await AuthManager.checkPincode('246801');
    world.faults.push({ path: '/pincode', kind: 'cut' });
    await AuthManager.checkPincode('135790');
    await AuthManager.removePincode('135790');
    await AuthManager.setAllActivity();
    const seen = JSON.stringify([await plain(), logs.map((log) => log.mock.calls)]);
    // Shows that something was recorded at all; on empty logs the next check would pass without
    // proving anything.
    expect(seen).toContain('/auth/pincode');
    expect(seen).not.toMatch(new RegExp(`${TOKEN}|135790|246801`));
  });
});

describe('what asks for the pincode first', () => {
  const hide = (key: string) => {
    // The real method is bound before it is replaced, as the replacement calls it; the hidden key
    // is looked up under a name that does not exist.
    const get = AppMenuConfigManager.get.bind(AppMenuConfigManager);
    vi.spyOn(AppMenuConfigManager, 'get').mockImplementation((asked) => get(asked === key ? 'no such switch' : asked));
  };

  test('every offered activity, and none that is hidden', async () => {
    hide('security.activity.delete.account');
    await AuthManager.setAllActivity(settings);
    expect(settings.setAllActivity).toHaveBeenLastCalledWith(true);
    expect(await AuthManager.checkActivity(ACTIVITY_OPEN_APP)).toBe(true);
    expect(await AuthManager.checkActivity(ACTIVITY_DELETE_ACCOUNT)).toBe(false);
    // Written straight to storage, past the manager: clearing covers only the activities on offer,
    // so this hidden one is still there at the end.
    await storage.set([[ACTIVITY_DELETE_ACCOUNT, 'true']]);
    await AuthManager.clearActivity(settings);
    expect(settings.setAllActivity).toHaveBeenLastCalledWith(false);
    expect(await plain()).toEqual([
      ['customerId', 'm1'],
      [ACTIVITY_DELETE_ACCOUNT, 'true'],
    ]);
  });

  test('stays chosen while something is left to ask for', async () => {
    await AuthManager.setActivity(ACTIVITY_OPEN_APP);
    // Three rounds of clearing: with the pincode on and then with two-factor by email on, the
    // choice stays; only when both are off does it go.
    AuthManager.enablePincode = true;
    await AuthManager.clearActivity();
    AuthManager.enablePincode = false;
    await AuthManager.set2FA(SECURITY_2FA_EMAIL);
    await AuthManager.clearActivity();
    expect(await AuthManager.checkActivity(ACTIVITY_OPEN_APP)).toBe(true);
    await AuthManager.turnOffSecurityMethod();
    await AuthManager.clearActivity();
    expect(await AuthManager.checkActivity(ACTIVITY_OPEN_APP)).toBe(false);
  });

  test('biometrics left over from a pincode that was turned off protect nothing', async () => {
    // The stored marks say that opening the app is protected, but without a pincode they must not
    // count.
    await storage.set([
      ['authBiometric', 'true'],
      [ACTIVITY_OPEN_APP, 'true'],
    ]);
    profile.profileInfo.isPincodeEnabled = false;
    await AuthManager.initSecurity();
    expect([AuthManager.isActiveSecurity(), settings.pincodeActive]).toEqual([false, false]);
    expect(await AuthManager.checkActivity(ACTIVITY_OPEN_APP)).toBe(false);
  });
});

test('after the profile, the security settings follow it and what a visitor marked moves in', async () => {
  const favorites = { moveLocalStoreToDBStore: vi.fn(async () => {}) };
  AuthManager.favorites = favorites;
  profile.profileInfo.isPincodeEnabled = true;
  // Stored as by an earlier run; initSecurity has to read both marks back.
  await storage.set([
    [ACTIVITY_OPEN_APP, 'true'],
    [SECURITY_2FA_EMAIL, 'true'],
  ]);
  await AuthManager.initSecurity();
  expect([AuthManager.pincode, settings.pincodeActive, AuthManager.isActive2FA()]).toEqual([true, true, true]);
  expect(await AuthManager.checkActivity(ACTIVITY_OPEN_APP)).toBe(true);
  expect((await AuthManager.getListSecurityMethod()).map(({ isActive }) => isActive)).toEqual([true, false, false]);
  expect(favorites.moveLocalStoreToDBStore).toHaveBeenCalledOnce();
});

test('signing out leaves nothing of the member on the phone', async () => {
  await storage.set([
    [STORAGE_PINCODE, 'true'],
    [SECURITY_2FA_EMAIL, 'true'],
    [ACTIVITY_OPEN_APP, 'true'],
    [VISIBILITY_EMAIL, 'true'],
  ]);
  AuthManager.enablePincode = true;
  AuthManager.clear();
  expect(profile.clearProfile).toHaveBeenCalled();
  // The stored entries are removed in the background after clear returns, so the test polls until
  // plain storage is empty, customer id included.
  await expect.poll(plain).toEqual([]);
  expect([await secure.get('auth_token'), AuthManager.isActiveSecurity()]).toEqual([undefined, false]);
});
