// `npm test`: the phones' tests under Jest, then all others under Vitest, whose closing line counts both.
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const run = (command, args, env) =>
  spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, ...env }, shell: process.platform === 'win32' })
    .status === 0;

function testPhones() {
  const folder = mkdtempSync(join(tmpdir(), 'phone-'));
  const report = join(folder, 'report.json');
  try {
    const isGreen = run('jest', ['-c', 'phone/jest.config.js', '--json', '--outputFile', report]);
    const { numPassedTests, numFailedTests, numPendingTests } = JSON.parse(readFileSync(report, 'utf8'));
    // A file that does not load fails no test.
    return { passed: numPassedTests, failed: numFailedTests || Number(!isGreen), skipped: numPendingTests };
  } catch {
    return { passed: 0, failed: 1, skipped: 0 };
  } finally {
    rmSync(folder, { recursive: true });
  }
}

// Whoever names files or options wants Vitest alone.
const wishes = process.argv.slice(2);
const phones = wishes.length ? undefined : testPhones();
const isGreen = run('vitest', ['run', ...wishes], phones && { TESTS_BEFORE: JSON.stringify(phones) });
process.exitCode = isGreen && !phones?.failed ? 0 : 1;
