/*
 * Runs the e-mail and the mobile screen through the same cases, with real stores inside a real
 * navigator and only the manager's calls mocked. One table shows that incomplete params close the
 * screen, the other that bad passwords are refused before anything is sent and that a good one
 * goes out with the account and token.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { AlertStore } from '@/app/stores/AlertStore';
import { AppStore } from '@/app/stores/AppStore';
import { createStack } from '@/common/functions/createStack';
import { setRootStore } from '@/core/rootStore';
import { MemberAccountManager } from '../managers/MemberAccountManager';
import { MemberAccountRootStore } from '../stores/MemberAccountRootStore';
import { CreateNewPasswordEmailScreen } from './CreateNewPasswordEmailScreen';
import { CreateNewPasswordMobileScreen } from './CreateNewPasswordMobileScreen';

const Stack = createStack();
const Empty = () => null;
const container = createNavigationContainerRef<Record<string, object | undefined>>();

beforeEach(() => {
  const root = {} as RootStore;
  Object.assign(root, { AppStore: new AppStore(root), AlertStore: new AlertStore(root) });
  // A second step, so that AppStore and AlertStore are already on the root when this constructor
  // receives it.
  Object.assign(root, { MemberAccountRootStore: new MemberAccountRootStore(root) });
  setRootStore(root);
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="Before" component={Empty} />
        <Stack.Screen name="CreateNewPasswordEmail" component={CreateNewPasswordEmailScreen} />
        <Stack.Screen name="CreateNewPasswordMobile" component={CreateNewPasswordMobileScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
/**
 * The async act lets the effects finish, including the one that closes a screen opened without its
 * params.
 */
const open = (name: string, params?: object) => act(async () => container.navigate(name, params));

test.each([
  ['CreateNewPasswordEmail', undefined],
  ['CreateNewPasswordEmail', { email: 'mali@example.com' }],
  ['CreateNewPasswordEmail', { email: '', token: 'proof' }],
  ['CreateNewPasswordMobile', { token: 'proof' }],
])('%s closes when it is opened with %j', async (name, params) => {
  await open(name, params);
  expect(container.getCurrentRoute()?.name).toBe('Before');
});

const text = (key: string) => `ACCOUNT.PROFILE.PASSWORD.${key}`;
const field = (key: string) => screen.getByLabelText<HTMLInputElement>(text(key));
/**
 * Looked up anew on each call, in the order password, then repetition; the indexes 0 and 1 below
 * rely on that order.
 */
const fields = () => [field('TITLE.PASSWORD'), field('PLACEHOLDER.TITLE.PASSWORD')] as const;
const save = () => screen.getByRole('button', { name: text('BUTTON.CREATE.PASSWORD') });
/**
 * With this dialling code the number 0898765432 is shown as +6689-876-5432: the leading zero gives
 * way to the 66.
 */
const phoneCode = { id: '1', code: '66', country: { code: 'TH' } };

test.each([
  ['CreateNewPasswordEmail', { email: 'mali@example.com' }, 'mali@example.com', 'createNewPasswordEmail'],
  [
    'CreateNewPasswordMobile',
    { mobileNumber: { phoneCode, value: '0898765432' } },
    '+6689-876-5432',
    'createNewPasswordMobile',
  ],
] as const)('%s takes a good password that was repeated right', async (name, account, shown, call) => {
  // Answering false keeps the screen open after saving, so its fields can still be read.
  const change = vi.spyOn(MemberAccountManager, call).mockResolvedValue(false);
  await open(name, { ...account, token: 'proof' });
  await screen.findByText(shown);
  // Beach4 is repeated rightly but too short, so the first field gets the focus. Beach4You is long
  // enough but its repetition lacks the last letter, so the focus goes to the second.
  for (const [password, repeated, problem, wrong] of [
    ['Beach4', 'Beach4', 'note.password.text.min', 0],
    ['Beach4You', 'Beach4Yo', text('PLACEHOLDER.ERROR.PASSWORD'), 1],
  ] as const) {
    for (const [at, typed] of [password, repeated].entries()) {
      await userEvent.clear(fields()[at] as HTMLElement);
      await userEvent.type(fields()[at] as HTMLElement, typed);
    }
    await userEvent.click(save());
    expect(screen.getByRole('alert').textContent).toBe(problem);
    await waitFor(() => expect(document.activeElement).toBe(fields()[wrong]));
    expect(change).not.toHaveBeenCalled();
  }
  // Adds the missing letter to Beach4Yo, which makes both fields equal.
  await userEvent.type(fields()[1], 'u');
  await userEvent.tab();
  await userEvent.click(save());
  const sent = [...Object.values(account), 'Beach4You', 'Beach4You', 'proof'];
  // Sets compare what was sent without regard to the order of the arguments, which may differ
  // between the two calls. The doubled password counts once on both sides.
  expect(new Set(change.mock.calls.flat())).toEqual(new Set(sent));
  expect(fields().map(({ value, type }) => [value, type])).toEqual(Array(2).fill(['Beach4You', 'password']));

  act(() => container.goBack());
  await open(name, { ...account, token: 'proof' });
  // Opening again with the same params must not bring back the password typed before.
  expect(fields().map(({ value }) => value)).toEqual(['', '']);
});
