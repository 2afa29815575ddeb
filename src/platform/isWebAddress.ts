/**
 * Addresses come from outside. Any other kind could start an app or a call unasked; in a web view "file:" would show what
 * the app keeps, and "javascript:" run whatever it says.
 */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);
