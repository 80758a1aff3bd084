// `npm run pictures`: takes the README's pictures from the running app.
import { spawnSync } from 'node:child_process';

const env = { ...process.env, PICTURES: `${import.meta.dirname}/../docs/pictures` };
const { status } = spawnSync('vitest', ['run', '--project', 'journeys'], {
  env,
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
process.exitCode = status ?? 1;
