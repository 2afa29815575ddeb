import { Linking } from 'react-native';
import { getLastPage } from './analyticsBridge';
import { hostEvents } from './host/hostEvents';
import { NativeLinks } from './host/NativeLinks';

type LinkContext = Record<string, unknown>;

interface OpenUrlOptions {
  onLoaded?(context: LinkContext): void;
  onDismissed?(context: LinkContext): void;
  onError?(error: unknown, context: LinkContext): void;
  /** No app on the device can open the address. */
  onInvalidUrl?(context: LinkContext): void;
  /** Handed to each callback, together with `originator`, the page on which the link was opened. */
  context?: LinkContext;
}

const openUrl = (address: string, options: OpenUrlOptions = {}): void => {
  const context = { ...options.context, originator: getLastPage() };

  // The host's events don't say which link they belong to, so each listener leaves as soon as it has heard.
  const loaded = hostEvents.addListener(NativeLinks.ONLOADED, () => {
    loaded.remove();
    options.onLoaded?.(context);
  });
  const dismissed = hostEvents.addListener(NativeLinks.ONDISMISSED, () => {
    stopListening();
    options.onDismissed?.(context);
  });
  const reportError = (error: unknown) => {
    failed.remove();
    options.onError?.(error, context);
  };
  const failed = hostEvents.addListener(NativeLinks.ONERROR, reportError);
  const stopListening = () => {
    for (const listener of [loaded, dismissed, failed]) listener.remove();
  };

  // For some addresses, such as an empty one, the question itself throws.
  const canOpenAddress = async () => Linking.canOpenURL(address);
  canOpenAddress().then(canOpen => {
    if (canOpen) return NativeLinks.openUrl(address);
    stopListening();
    options.onInvalidUrl?.(context);
  }, reportError);
};

/** Opens addresses outside the app, exactly as they are given. */
export const linkOpener = { openUrl };
