/*
 * Starts a Chromium that is already on the machine, as `playwright-core` brings no browser of its
 * own.
 */
import { accessSync, constants } from 'node:fs';
import path from 'node:path';
import { chromium } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];

const isProgram = (file: string) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const findChromium = () => {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  // Folders go before names: `chrome` in the first folder of PATH wins over `chromium` in the
  // second.
  const found = folders.flatMap(folder => names.map(name => path.join(folder, name))).find(isProgram);
  // The setting wins over whatever PATH holds and is taken without a check; an empty one counts as
  // not set.
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  if (found) return found;
  throw new Error(
    'No Chromium found. Install it (Debian: "apt-get install chromium") or name its program in the setting CHROMIUM.',
  );
};

export const launchChromium = () =>
  chromium.launch({
    executablePath: findChromium(),
    args: [
      '--disable-quic',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
    ],
  });
