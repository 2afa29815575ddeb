/**
 * Hangs up on the forked preview process, which then exits itself.
 */
export default async () => globalThis.previewProcess?.disconnect();
