import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';

const reports = 'build/reports';
rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });

const totals = { passed: 0, failed: 0 };

/** A step that ends badly without naming a failed test counts as one failure, so the last line never hides it. */
const count = (
  name,
  succeeded,
  { numPassedTests = 0, numFailedTests = 0, numRuntimeErrorTestSuites = 0 },
) => {
  const failed = numFailedTests + numRuntimeErrorTestSuites;
  totals.passed += numPassedTests;
  totals.failed += succeeded ? failed : Math.max(1, failed);
  if (!succeeded) console.log(`\n✕ ${name} failed`);
};

const run = (script, ...args) => {
  console.log(`\n— npm ${script} —\n`);
  const { status } = spawnSync('npm', ['run', '--silent', script, '--', ...args], { stdio: 'inherit' });
  return status === 0;
};

const runTests = script => {
  const file = `${reports}/${script.replace(':', '-')}.json`;
  const succeeded = run(script, '--ci', '--json', `--outputFile=${file}`);
  count(script, succeeded, existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {});
};

runTests('test');
count('bundle', run('bundle'), {});
runTests('test:browser');

console.log(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exitCode = totals.failed > 0 ? 1 : 0;
