/*
 * Carries what happens in the app's frame to the page around it. Each message is an object whose
 * one key is its kind, so several listeners can share the window and pick out their own.
 */
import { useEffect } from 'react';
import type { PreviewSettings } from '../host/settings';

/** One call of the app to the host. */
export interface HostLogEntry {
  module: string;
  operation: string;
  args: unknown[];
}

/** What the app tells the page around its frame. */
interface AppMessages {
  hostLog: HostLogEntry;
  opened: Pick<PreviewSettings, 'screen' | 'sample' | 'properties'>;
}

export const tellPage = <Kind extends keyof AppMessages>(kind: Kind, content: AppMessages[Kind]) => {
  // Outside a frame the parent is the window itself, and nothing is sent.
  if (window.parent !== window) window.parent.postMessage({ [kind]: content }, window.location.origin);
};

/**
 * Without a dependency list the effect runs after each render, so the latest `listener` is called.
 */
export const useAppMessages = <Kind extends keyof AppMessages>(
  kind: Kind,
  listener: (content: AppMessages[Kind]) => void,
) =>
  useEffect(() => {
    const onMessage = ({ origin, data }: MessageEvent) => {
      if (origin === window.location.origin && data?.[kind]) listener(data[kind]);
    };
    window.addEventListener('message', onMessage);
    return () => window.removeEventListener('message', onMessage);
  });
