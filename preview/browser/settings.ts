import { readSettings } from '../host/settings';

/** Read once: the page loads again when a setting changes, as the app reads most of them at its start. */
export const settings = readSettings(new URLSearchParams(window.location.search));
