import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { format } from 'node:util';
import { afterAll, afterEach, beforeAll, expect } from '@jest/globals';
import { act, cleanup, configure, render, screen, userEvent, waitFor } from '@testing-library/react-native/pure';
import { createElement } from 'react';
import { Dimensions, StyleSheet } from 'react-native';

configure({ asyncUtilTimeout: 20_000 });
export const user = userEvent.setup();
export const sandbox = {
  url: '',
  /** Presses one of the buttons that the sandbox's own page has for a payment or a tour. */
  control: (path: string, way: string): Promise<unknown> =>
    fetch(`${sandbox.url}/_sandbox/${path}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ way }),
    }),
};

/** Replies come when they come, outside any `act`. */
const NO_FAULT = /not wrapped in act|not configured to support act/;

const errors: string[] = [];
/** What React has reported since the last call. */
export const takeErrors = () => errors.splice(0);

/** One app for all tests of a file, against a sandbox of its own. Whatever React reports as an error fails a test. */
export function startApp(): void {
  const server = spawn(process.execPath, ['sandbox/server.ts'], {
    env: { ...process.env, SANDBOX_PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const greeting = Promise.race([once(server.stdout, 'data'), once(server, 'exit')]);
  beforeAll(async () => {
    sandbox.url = /http\S+/.exec(String(await greeting))?.[0] ?? '';
    if (!sandbox.url) throw new Error('The sandbox did not start');
    Object.assign(process.env, { EXPO_PUBLIC_SERVICES_URL: sandbox.url, EXPO_PUBLIC_KEEP_CONSOLE: '1' });
    const error = (...parts: unknown[]) => NO_FAULT.test(format(...parts)) || errors.push(format(...parts));
    Object.assign(console, { error, log() {}, warn() {} });
    const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
    Dimensions.set({ window: size, screen: size });
    // Loaded only now, since the settings above are read once. With a cold cache this takes longer than any wait.
    await Promise.all(
      Object.values<() => unknown>(require('@/app/navigation/lateScreens').lateScreens).map((load) => load()),
    );
    await render(createElement(require('@/app/App').App));
  }, 600_000);
  afterEach(() => {
    expect(takeErrors()).toEqual([]);
    // The test renderer draws a browser's <div> without a word; a phone throws.
    expect(screen.container.queryAll(({ type }) => /^[a-z]/.test(type)).map(({ type }) => type)).toEqual([]);
  });
  afterAll(async () => {
    server.kill();
    await cleanup();
  });
}

type Shown = ReturnType<typeof screen.getByText>;

/** Such a view may have no room on phones: there `flex` makes the basis 0, whichever comes last. Browsers draw it. */
function hasFlexBesideBasis({ props }: Shown): boolean {
  const { flex, flexBasis } = StyleSheet.flatten(props.style) ?? {};
  return flex > 0 && flexBasis === 'auto';
}

export async function see(text: string | RegExp): Promise<Shown[]> {
  const found = await screen.findAllByText(text);
  expect(screen.container.queryAll(hasFlexBesideBasis).map(({ props }) => props.style)).toEqual([]);
  return found;
}

export const pause = (ms: number) => act(() => new Promise<void>((next) => setTimeout(next, ms)));

const isDisabled = (shown: Shown | null): boolean =>
  !!shown && (shown.props.accessibilityState?.disabled || isDisabled(shown.parent));

/** A disabled button lets a press pass without a word: this waits for it, as a traveller would. */
async function press(find: () => Shown | undefined): Promise<void> {
  const ready = () => {
    const shown = find();
    if (!shown || isDisabled(shown)) throw new Error('What should be pressed is disabled');
    return shown;
  };
  await user.press(await waitFor(ready));
}

export const tap = (text: string | RegExp) => press(() => screen.getAllByText(text).at(-1));
export const tapFirst = (text: string | RegExp) => press(() => screen.getAllByText(text)[0]);
export const tapLabel = (label: string | RegExp) => press(() => screen.getAllByLabelText(label).at(-1));
export const tapRole = (role: string, name?: RegExp) => press(() => screen.getAllByRole(role, { name }).at(-1));

export async function fill(fields: Record<string, string>): Promise<void> {
  for (const [label, text] of Object.entries(fields))
    await user.paste((await screen.findAllByLabelText(label)).at(-1) as Shown, text);
}

export const windows = () => screen.container.queryAll(({ type }) => type === 'Modal');
/** Closes the sheets that are open, as Android's back key does. */
export async function closeWindows(): Promise<void> {
  for (const open of windows()) await act(() => open.props.onRequestClose?.());
}

export async function passFirstStart(): Promise<void> {
  for (const text of ['English', 'Next', 'Accept all', 'Maybe later']) await tap(text);
  await see('Popular places to fly to');
}

/** The screens that an iPhone's swipe back does not close. Android has no such swipe, and names them all. */
export const keptFromSwipes = (): string[] =>
  screen.container
    .queryAll(({ type, props }) => type === 'RNSScreen' && props.gestureEnabled === false)
    .map(({ props }) => props.screenId.replace(/-.*/, ''));

export const appNavigation = () => require('@/core/navigation/DeeplinkManager').DeeplinkManager.navigation;
export async function goHome(): Promise<void> {
  await closeWindows();
  await act(() => appNavigation().reset(0, [{ name: 'Home' }]));
}
