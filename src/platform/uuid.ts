/**
 * A random version-4 UUID. The app's engine has no `crypto`, and its `Math.random` may start from a short seed:
 * the clock keeps two devices with the same seed from making the same ids.
 */
export const createUuid = (): string => {
  let clock = Date.now();
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, place => {
    const digit = (Math.floor(Math.random() * 16) + clock) % 16;
    clock = Math.floor(clock / 16);
    return (place === 'x' ? digit : 8 + (digit % 4)).toString(16);
  });
};
