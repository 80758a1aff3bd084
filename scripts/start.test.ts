/*
 * Runs scripts/start.mjs in a child process with a fake `expo` first on the PATH, then applies
 * Expo's own .env loading to the environment which that command received, to show that a filled
 * file changes nothing in it.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { loadProjectEnv } from '@expo/env';
import { expect, onTestFinished, test } from 'vitest';

test('`npm start` stays with the sandbox beside a filled .env', () => {
  const folder = mkdtempSync(join(tmpdir(), 'start-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  // Every name gets the same marker value, so one comparison finds whatever comes through.
  writeFileSync(`${folder}/.env`, readFileSync('.env.example', 'utf8').replace(/^(\w+)=.*/gm, '$1=from-the-file'));
  // In Expo's place: tells with what it was started, and ends everything.
  writeFileSync(`${folder}/expo`, '#!/usr/bin/env node\nconsole.log(JSON.stringify(process.env))', { mode: 0o755 });
  const told = execFileSync('node', ['scripts/start.mjs'], {
    env: {
      ...process.env,
      PATH: folder + delimiter + process.env.PATH,
      PORT: '1', // nothing listens there
      SANDBOX_PORT: '0',
      EXPO_PUBLIC_KEEP_CONSOLE: '1',
    },
    encoding: 'utf8',
  });
  const systemEnv = JSON.parse(told);
  // The file can fill only names still unset here, so an empty list below means the script had set
  // them all.
  loadProjectEnv(folder, { mode: 'development', silent: true, systemEnv });
  expect(Object.keys(systemEnv).filter((name) => systemEnv[name] === 'from-the-file')).toEqual([]);
  expect(systemEnv.EXPO_PUBLIC_KEEP_CONSOLE).toBe('1');
});
