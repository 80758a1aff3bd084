/*
 * Checks the security settings against the simulated services with a member who has a pincode.
 * Most steps follow one pattern: a store method raises a question, `agree` answers it with yes,
 * and then both the rows of the store and the flags kept by `AuthManager` are compared. Faults are
 * set between these steps, so their order decides which request or removal fails.
 */
import { expect, test, vi } from 'vitest';
import { AuthManager } from '@/core/auth/AuthManager';
import { ACTIVITY_BUY_PRODUCTS, ACTIVITY_SIGN_IN, SECURITY_2FA_MOBILE, STORAGE_BIOMETRIC } from '@/core/constants';
import { ProfileManager } from '@/modules/account/managers/ProfileManager';
import { loseAnswer } from '../../../../../test/loseAnswer';
import { memberApp } from '../../../../../test/memberApp';
import { startServices } from '../../../../../test/services';

const { world } = await startServices();
/**
 * Each test builds its own app, and its pincode is the one that the tests type in later.
 */
const secured = () => memberApp(world, { pincode: '246810' });

test('a lock goes off only after a yes, and only once its flag is gone', async () => {
  const { root, stores, agree } = await secured();
  const store = stores.SecurityMainUIStore;
  await AuthManager.setAllActivity(store);
  await store.changeActivity(false, store.activities[2]!);
  // Only the first removal fails; the second yes below meets the real method again.
  vi.spyOn(AuthManager, 'removeActivity').mockRejectedValueOnce(new Error('full'));
  await agree();
  // After the failure the row is still on and the question still open, which is what lets the
  // member say yes again.
  expect([store.activities[2]?.isActive, root.AlertStore.visible]).toEqual([true, true]);
  await agree();
  // Reads the rows anew from the stored flags, so the last check proves the removal itself and not
  // just what the store shows.
  await store.getActivity();
  expect(store.activities.filter(({ isActive }) => !isActive)).toMatchObject([{ activity: ACTIVITY_SIGN_IN }]);
});

test('biometrics go off only for the finger itself', async () => {
  const { root, stores, agree } = await secured();
  const store = stores.SecurityMainUIStore;
  // The prompt succeeds by default, as switching on needs it; one refusal is put in front of it
  // further down.
  const prompt = vi.spyOn(AuthManager, 'useBiometric').mockResolvedValue({ success: true });
  const state = async () => [
    store.biometricActive,
    await AuthManager.checkActivity(STORAGE_BIOMETRIC),
    root.AlertStore.visible,
  ];
  await store.switchBiometric(true);
  // Raises the question only; nothing goes off before `agree`.
  await store.switchBiometric(false);
  prompt.mockResolvedValueOnce({ success: false });
  await agree();
  // A yes in the dialog is not enough: with the finger refused, the row, the flag and the question
  // all stay.
  expect(await state()).toEqual([true, true, true]);
  await agree();
  expect(await state()).toEqual([false, false, false]);
});

test.each([
  ['', () => {}],
  [', though the answer is lost', () => loseAnswer('/pincode/remove')],
])('the pincode takes its locks along, and biometrics even while they are shown off%s', async (_name, disturb) => {
  const { stores, agree, navigate } = await secured();
  const store = stores.SecurityMainUIStore;
  await AuthManager.setAllActivity(store);
  // Stores the flag behind the back of the store, so biometrics are on in the phone while
  // `biometricActive` is still false. The flag has to go all the same.
  await AuthManager.setActivity(STORAGE_BIOMETRIC);
  store.switchPincode();
  await agree();
  disturb();
  // The last navigation carries the callback that takes the typed pincode; calling it stands for
  // typing the six digits.
  await navigate.mock.lastCall?.[1].callFunction('246810');
  const flags = await Promise.all([STORAGE_BIOMETRIC, ACTIVITY_SIGN_IN].map((key) => AuthManager.checkActivity(key)));
  expect([store.pincodeActive, ...flags]).toEqual([false, false, false]);
});

test('the locks stay where the sign-in ends before the profile has told whether the pincode has gone', async () => {
  const { stores, agree, navigate } = await secured();
  const store = stores.SecurityMainUIStore;
  await AuthManager.setAllActivity(store);
  store.switchPincode();
  await agree();
  // The removal is refused once, so whether the pincode has gone can be learned only from the
  // profile.
  world.faults.push({ path: '/pincode/remove', kind: 'refused', times: 1 });
  const { setupPersonal } = ProfileManager;
  vi.spyOn(ProfileManager, 'setupPersonal').mockImplementationOnce(async () => {
    const loaded = await setupPersonal.call(ProfileManager);
    // The sign-in ends after the profile has loaded but before the caller receives it.
    AuthManager.turnAway();
    return loaded;
  });
  await navigate.mock.lastCall?.[1].callFunction('246810');
  // One lock is enough to show that the stored flags were left alone.
  expect(await AuthManager.checkActivity(ACTIVITY_BUY_PRODUCTS)).toBe(true);
});

test("a second factor that is on shows the member's own contact, masked", async () => {
  const store = (await secured()).stores.SecurityMainUIStore;
  await AuthManager.setActivity(SECURITY_2FA_MOBILE);
  await store.get2FAMethod();
  // Of the number only the last four digits stay readable.
  expect(store.getSecurityMethodActive).toMatchObject([{ value: '+****-***-5678' }]);
  expect(store.getSecurityMethodInActive.map(({ key }) => key)).toEqual(['email', 'authenticationApp']);
});
