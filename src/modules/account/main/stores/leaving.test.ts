/*
 * Checks what the phone still holds of a member after the ways of leaving: an accepted or refused
 * sign-out, a deletion and a forced clear. The first test fills stores with leftovers and expects
 * them emptied, the other two follow the activity locks and the pincode step. Faults pushed into
 * the shared world make a call refused, and they are emptied before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { AuthManager } from '@/core/auth/AuthManager';
import { ACTIVITY_OPEN_APP, ACTIVITY_SIGN_IN } from '@/core/constants';
import { CampaignManager } from '@/modules/promotion/campaign/CampaignManager';
import type { CustomerPromotion } from '@/modules/promotion/customerPromotion/CustomerPromotion';
import { memberApp } from '../../../../../test/memberApp';
import { startServices } from '../../../../../test/services';

const { world } = await startServices();
beforeEach(() => {
  world.faults.length = 0;
});
/**
 * Answers in the order of the keys, so [false, true] reads as app opening free and sign-in locked.
 */
const locks = () => Promise.all([ACTIVITY_OPEN_APP, ACTIVITY_SIGN_IN].map((key) => AuthManager.checkActivity(key)));
const store = (root: RootStore) => root.AccountProfileStore.MainPageStore;

// The last column is what the leaving answers. In the refused row `push` gives the new length, 1
// here, so `&&` goes on to the sign-out.
test.each([
  ['an accepted sign-out', (root: RootStore) => store(root).signout(), true],
  [
    'a refused one',
    (root: RootStore) => world.faults.push({ path: '/signout', kind: 'refused' }) && store(root).signout(),
    false,
  ],
  ['a deletion', (root: RootStore) => store(root).deleteAccount(), true],
  ['a forced sign-out', () => AuthManager.clear(), undefined],
])('%s leaves nothing of the member', async (what, leave, answer) => {
  const { root } = await memberApp(world);
  const { ProfileStore, AppStore, AccountProfileStore: stores } = root;
  const forgetCampaigns = vi.spyOn(CampaignManager, 'clearStorage');
  AppStore.promotion = {} as CustomerPromotion;
  ProfileStore.selectFamily('f1');
  stores.ChangePasswordUIStore.currentPassword = stores.EmailAccountUIStore.password = 'Secret123';
  stores.ReportUIStore.write({ title: 'Half written' });
  stores.ReportUIStore.inputChat = 'Unsent';
  stores.SecurityMainUIStore.pincodeActive = true;

  expect(await leave(root)).toBe(answer);
  const left = [
    AuthManager.token,
    AppStore.promotion,
    ProfileStore.points.balance,
    ProfileStore.selectFamilyId,
    stores.ChangePasswordUIStore.currentPassword,
    stores.EmailAccountUIStore.password,
    stores.ReportUIStore.makeReport.title,
    stores.ReportUIStore.inputChat,
    stores.SecurityMainUIStore.pincodeActive,
  ];
  // Undefined, 0, an empty string and false count as forgotten, so whatever is left in the list
  // was not cleared.
  expect(left.filter(Boolean)).toEqual([]);
  // Campaign storage is cleared after a sign-out that the service accepted, and by none of the
  // other three rows.
  expect(forgetCampaigns).toHaveBeenCalledTimes(what === 'an accepted sign-out' ? 1 : 0);
});

test('the sign-in lock outlasts a sign-out and a start, until a member without a pincode signs in', async () => {
  const { root } = await memberApp(world, { pincode: '246810' });
  await AuthManager.setAllActivity();
  await store(root).signout();
  await AuthManager.initSecurity();
  expect(await locks()).toEqual([false, true]);
  await memberApp(world);
  expect(await locks()).toEqual([false, false]);
});

test('a deletion asks for the pincode and takes the locks along; a refused one changes nothing', async () => {
  const { root, member, agree, navigate } = await memberApp(world, { pincode: '246810' });
  await AuthManager.setAllActivity();
  root.AccountProfileStore.MainPageUIStore.deleteAccount();
  await agree();
  // The dialog's agreement leads to the pincode screen, which gets the deletion as callFunction.
  // The member is still in the list at this point.
  const [route, { callFunction, disableBiometric }] = navigate.mock.lastCall ?? [];
  expect([route, disableBiometric, world.members.list.includes(member)]).toEqual(['ConfirmPincode', true, true]);

  world.faults.push({ path: '/account/delete', kind: 'refused' });
  await callFunction();
  expect([root.AuthStore.isAuthenticated, root.StickyStore.visible]).toEqual([true, false]);
  world.faults.length = 0;
  // The same callback works a second time, so a refused deletion can be tried again.
  await callFunction();
  expect([world.members.list.includes(member), ...(await locks())]).toEqual([false, false, false]);
});
