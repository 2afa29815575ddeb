import { Linking } from 'react-native';

/** Android's own form, which `openURL` can't read: "intent://path#Intent;…;scheme=bank;…;end" → "bank://path" */
const plain = (address: string) =>
  address.replace(/^intent:(.*)#Intent;(?:.*;)?scheme=([^;]*);.*$/i, '$2:$1');

/** A page could run scripts in another app, or open what the phone keeps. Without a scheme iPhones look for a file. */
const canBeApp = (address: string) =>
  /^[a-z][a-z\d+.-]*:/i.test(address) && !/^(javascript|file|content|intent):/i.test(address);

/**
 * Opens the app to which a bank's page leads, the browser for a page. Not through `linkOpener`, which asks the phone
 * first: it denies every app that the host hasn't listed, and nobody can list all banks.
 */
export const openBankApp = (address: string) => {
  const app = plain(address);
  // Where the app isn't there, the page has other ways.
  if (canBeApp(app)) Linking.openURL(app).catch(() => {});
};
