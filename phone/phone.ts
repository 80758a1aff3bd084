import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { format } from 'node:util';
import { afterAll, afterEach, beforeAll, expect } from '@jest/globals';
import { act, cleanup, configure, render, screen, userEvent } from '@testing-library/react-native/pure';
import { createElement } from 'react';
import { Dimensions } from 'react-native';

configure({ asyncUtilTimeout: 20_000 });
export const user = userEvent.setup();
export const sandbox = { url: '' };

/** Replies come when they come, outside any `act`. */
const NO_FAULT = /not wrapped in act|not configured to support act/;

const errors: string[] = [];
/** What React has reported since the last call. */
export const takeErrors = () => errors.splice(0);

/** One app for all tests of a file, against a sandbox of its own. Whatever React reports as an error fails a test. */
export function startApp(): void {
  const server = spawn(process.execPath, ['sandbox/server.ts'], { env: { ...process.env, SANDBOX_PORT: '0' } });
  beforeAll(async () => {
    sandbox.url = /http\S+/.exec(String(await once(server.stdout, 'data')))?.[0] ?? '';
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

export const see = (text: string | RegExp) => screen.findAllByText(text);
export const pause = (ms: number) => act(() => new Promise<void>((next) => setTimeout(next, ms)));

const last = <T>(found: T[]) => found.at(-1) as T;
const first = <T>(found: T[]) => found[0] as T;
export const tap = async (text: string | RegExp) => user.press(last(await see(text)));
export const tapFirst = async (text: string | RegExp) => user.press(first(await see(text)));
export const tapLabel = async (label: string | RegExp) => user.press(last(await screen.findAllByLabelText(label)));
export const tapRole = async (role: string, name?: RegExp) =>
  user.press(last(await screen.findAllByRole(role, { name })));

export async function fill(fields: Record<string, string>): Promise<void> {
  for (const [label, text] of Object.entries(fields))
    await user.paste(last(await screen.findAllByLabelText(label)), text);
}

export const windows = () => screen.container.queryAll(({ type }) => type === 'Modal');
/** Closes the sheets that are open, as Android's back key does. */
export async function closeWindows(): Promise<void> {
  for (const open of windows()) await act(() => open.props.onRequestClose?.());
}
