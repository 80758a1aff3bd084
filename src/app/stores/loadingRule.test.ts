/*
 * Runs the loading rule on a fake clock through the two stores that carry a `loading` flag.
 * `configure` puts a spy in place of `ConfigurationManager.get`, so each case decides the overlay
 * and the delay. The first table follows one hide from the lingering spinner to the moment the
 * caller goes on, and the second covers an overlay that is not switched on. The stores get an
 * empty object for their root store, which is enough for showing and hiding.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigurationManager } from '@/core/config/ConfigurationManager';
import type { RootStore } from '../RootStore';
import { AppStore } from './AppStore';
import { LoadingStore } from './LoadingStore';

function configure(overlay?: string, delay?: string): void {
  // A value left out stays undefined, as does any other key that is asked for, so the rule falls
  // back to its own defaults.
  const values: Record<string, string | undefined> = { 'app.loading.overlay': overlay, 'app.loading.delay': delay };
  vi.spyOn(ConfigurationManager, 'get').mockImplementation((key) => values[key]);
}

beforeEach(() => {
  // The pauses of the rule end only when a test moves the clock, which makes the exact millisecond
  // testable.
  vi.useFakeTimers();
});

// Each row holds the configured text and the delay in force. "250.9 ms" counts as 250. "soon" and
// "0" both end at the default 300, since zero is falsy before the `||`. "-20" is a real number, so
// it passes the default and is then raised to 0.
test.each([
  [undefined, 300],
  ['500', 500],
  ['250.9 ms', 250],
  ['soon', 300],
  ['0', 300],
  ['-20', 0],
])('with the delay %j the spinner goes after %i ms and the caller goes on after twice that', async (delay, ms) => {
  configure('true', delay);
  for (const store of [new AppStore({} as RootStore), new LoadingStore({} as RootStore)]) {
    const goesOn = vi.fn();
    await store.show();
    // The second call proves that shows are not counted: the single hide below still ends the
    // waiting.
    await store.show();
    expect(store.loading).toBe(true);
    // Not awaited, because the promise settles only after the clock has moved by two delays.
    void store.hide().then(goesOn);
    // One millisecond before the delay ends the flag must still be up. A delay of 0 has no such
    // moment, and the step would be negative.
    if (ms) await vi.advanceTimersByTimeAsync(ms - 1);
    expect(store.loading).toBe(true);
    await vi.advanceTimersByTimeAsync(1);
    expect(store.loading).toBe(false);
    // With a delay of 0 both pauses may be over within the millisecond just passed, so this holds
    // only for the longer ones.
    if (ms) expect(goesOn).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(ms);
    expect(goesOn).toHaveBeenCalledOnce();
  }
});

// Only the exact text "true" switches the overlay on; other spellings count as off.
test.each([undefined, 'TRUE', '1'])('with the overlay set to %j nothing is shown and nobody waits', async (overlay) => {
  configure(overlay);
  const store = new AppStore({} as RootStore);
  await store.show();
  expect(store.loading).toBe(false);
  await store.hide(); // would hang on the fake clock
});
