import { type HostLogEntry, tellPage } from './appMessages';

declare global {
  interface Window {
    /** Everything handed to the host so far; the browser tests read it. */
    hostLog: HostLogEntry[];
  }
}

window.hostLog ??= [];

/** Keeps the entry, and tells the page around the phone's frame. */
export const keepInLog = (module: string, operation: string, args: unknown[]) => {
  const entry: HostLogEntry = { module, operation, args: JSON.parse(JSON.stringify(args)) };
  window.hostLog.push(entry);
  tellPage('hostLog', entry);
};
