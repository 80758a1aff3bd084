import { spawn } from 'node:child_process';
import { EventEmitter, once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findChromium } from '../chromium.mjs';

/** A measure that takes longer (ms) fails rather than hangs. */
const NO_ANSWER = 90_000;

const callOf = (work, values) => `(${work})(...${JSON.stringify(values)})`;

/**
 * A browser with one page that nothing inspects. Playwright watches the network, and that alone takes longer over a big
 * message than the app does.
 */
export async function openPage() {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  const browser = spawn(
    findChromium(),
    [
      '--headless=new',
      // Without this the browser does not start as root, who is the user in many containers.
      ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
      '--no-first-run',
      '--window-size=390,844',
      `--user-data-dir=${folder}`,
      '--remote-debugging-port=0',
      'about:blank',
    ],
    { stdio: ['ignore', 'ignore', 'pipe'] },
  );
  let output = '';
  for await (const text of browser.stderr) {
    output += text;
    if (/ws:\/\/\S+\s/.test(output)) break;
  }
  const host = new URL(/ws:\/\/\S+/.exec(output)?.[0]).host;
  const targets = await (await fetch(`http://${host}/json`)).json();
  const socket = new WebSocket(targets.find(({ type }) => type === 'page').webSocketDebuggerUrl);
  await new Promise((open) => socket.addEventListener('open', open));

  const waiting = new Map();
  const events = new EventEmitter();
  socket.addEventListener('message', ({ data }) => {
    const { id, result, error, method, params } = JSON.parse(data);
    if (method) events.emit(method, params);
    waiting.get(id)?.(result ?? Promise.reject(new Error(error?.message)));
  });
  const send = (method, params = {}) =>
    new Promise((done, fail) => {
      setTimeout(() => fail(new Error(`The browser never answered ${method}`)), NO_ANSWER).unref();
      const id = waiting.size + 1;
      waiting.set(id, done);
      socket.send(JSON.stringify({ id, method, params }));
    });
  /** Runs a function in the page. It sees nothing of this file, only its arguments. */
  const evaluate = async (work, ...values) => {
    const { result, exceptionDetails } = await send('Runtime.evaluate', {
      expression: callOf(work, values),
      awaitPromise: true,
      returnByValue: true,
    });
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description);
    return result.value;
  };
  /** The same in every page to come, before the page's own scripts. */
  const prepare = async (work, ...values) => {
    await send('Page.enable');
    await send('Page.addScriptToEvaluateOnNewDocument', { source: callOf(work, values) });
  };
  /** Has the browser record events of these kinds; gives the way to end that and get them. */
  const trace = async (...includedCategories) => {
    const recorded = [];
    events.on('Tracing.dataCollected', ({ value }) => recorded.push(value));
    await send('Tracing.start', { traceConfig: { includedCategories, excludedCategories: ['*'] } });
    return async () => {
      await Promise.all([once(events, 'Tracing.tracingComplete'), send('Tracing.end')]);
      return recorded.flat();
    };
  };
  const close = async () => {
    const gone = once(browser, 'exit');
    browser.kill();
    await gone;
    rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
  };
  return { send, evaluate, prepare, trace, close };
}
