/*
 * Checks the form that completes a new account: which names enable its button, and what saving
 * sends and where it leads. Each test takes a form from a new RootStore and watches navigation
 * through a mocked navigate.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { RootStore } from '@/app/RootStore';
import { DeeplinkManager } from '@/core/navigation/DeeplinkManager';
import { MemberAccountManager } from '../managers/MemberAccountManager';

const navigate = vi.fn();
const newForm = () => RootStore.create().MemberAccountRootStore.UpdateAccountUIStore;
beforeEach(() => {
  navigate.mockReset();
  DeeplinkManager.init({ ...DeeplinkManager.navigation, navigate }, () => {});
});

// Both names are needed. A space within a name passes, while a digit, Thai script or an accented
// letter such as ë keeps the button disabled.
test.each([
  ['Anna', 'van Dyk', false],
  ['Anna', '', true],
  ['', 'Maria', true],
  ['Anna', 'Maria1', true],
  ['แอนนา', 'Maria', true],
  ['Zoë', 'Maria', true],
])('the name %s %s: disabled %s', (firstname, lastname, isDisabled) => {
  expect(Object.assign(newForm(), { firstname, lastname }).disableNextUpdate).toBe(isDisabled);
});

test('sends a photo only if one was chosen, and goes on only with a saved name', async () => {
  const save = vi.spyOn(MemberAccountManager, 'updateAccount').mockResolvedValue(false);
  const form = Object.assign(newForm(), { firstname: 'Anna', lastname: 'Maria' });
  await form.updateAccount();
  expect(navigate).not.toHaveBeenCalled();
  save.mockResolvedValue(true);
  form.imageProfile = 'file:///photo.jpg';
  await form.updateAccount();
  expect(navigate.mock.calls).toEqual([['EnableSecurity']]);
  // An empty string and undefined both count as no photo, so the test does not fix which of them
  // is sent.
  expect(save.mock.calls.map(([, , photo]) => photo || undefined)).toEqual([undefined, 'file:///photo.jpg']);
  form.clearStoreUpdateAccount();
  expect([form.firstname, form.imageProfile]).toEqual(['', '']);
});
