import type { Ask } from './openings';

/** In the browser, past the troubles chosen for the app: they are to show on the page, not before it. */
export const askBackend: Ask = async (address, body) => {
  const posted = body && { method: 'POST', body: JSON.stringify(body) };
  return (await fetch(`/backend${address}`, posted)).json();
};
