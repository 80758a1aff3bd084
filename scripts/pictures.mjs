// `npm run pictures`: takes the README's pictures from the running app, on the way of a booking.
import { spawnSync } from 'node:child_process';

const env = { ...process.env, PICTURES: `${import.meta.dirname}/../docs/pictures` };
const { status } = spawnSync('vitest', ['run', '--project', 'journeys', 'journeys/booking.test.ts'], {
  env,
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
process.exitCode = status ?? 1;
