import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';

const minutes = 60_000;
/** For all steps together. A step that hangs must not take the last line with it. */
const deadline = Date.now() + 25 * minutes;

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

/** Ends a step with everything that it started: it has a process group of its own. */
const end = step => {
  try {
    process.kill(-step.pid, 'SIGKILL');
  } catch {
    // Nothing is left of it.
  }
};

let current;
for (const signal of ['SIGINT', 'SIGTERM'])
  process.on(signal, () => {
    end(current);
    process.exit(1);
  });

const run = async (script, ...args) => {
  console.log(`\n— npm run ${script} —\n`);
  const step = spawn('npm', ['run', '--silent', script, '--', ...args], { stdio: 'inherit', detached: true });
  current = step;
  const timer = setTimeout(() => {
    console.log('\nNo time is left.');
    end(step);
  }, deadline - Date.now());
  const [code] = await once(step, 'exit');
  clearTimeout(timer);
  end(step);
  return code === 0;
};

const runTests = async script => {
  const file = `${reports}/${script.replace(':', '-')}.json`;
  const succeeded = await run(script, '--ci', '--forceExit', '--json', `--outputFile=${file}`);
  count(script, succeeded, existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {});
};

await runTests('test');
await runTests('test:phones');
await runTests('test:browser');

console.log(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exitCode = totals.failed > 0 ? 1 : 0;
