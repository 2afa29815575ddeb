// Runs before everything else, on Node alone: on a fresh clone no package is there yet.
import { execFileSync, execSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const packagesIn = file => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});

const wanted = packagesIn('package-lock.json');
const installed = packagesIn('node_modules/.package-lock.json');
const isMissing = ([place, { version, optional }]) =>
  place !== '' && !optional && installed[place]?.version !== version;

if (Object.entries(wanted).some(isMissing)) {
  console.log('Installing the dependencies…');
  // Some versions of npm would write the lock file anew, without the C library that each binary is built for.
  execSync('npm install --no-save', { stdio: 'inherit' });
}
execFileSync(process.execPath, ['scripts/schema.mjs'], { stdio: 'inherit' });
