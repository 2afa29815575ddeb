/*
 * Shows a page in an iframe and tells the screen about it through the web view's own events. A
 * foreign address is replaced by a text from the preview, which counts as the same origin, so that
 * scripts and the message bridge can reach into it. An effect reports the start when the address
 * or the HTML changes; the frame's load event reports the rest, installs the bridge and begins to
 * watch for changes of address within the page.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native-web';
import type { WebViewProps } from 'react-native-webview';
import { useLatest } from '@/shared/kit/useLatest';
import { Platform } from './Platform';
import { isOutOfReach, pageAt } from './pagesInFrames';

interface WebViewHandle {
  goBack(): void;
  goForward(): void;
  reload(): void;
  stopLoading(): void;
  injectJavaScript(script: string): void;
}

type FrameWindow = Window & {
  ReactNativeWebView?: { postMessage(data: string): void };
  eval(script: string): void;
};
type Events = Record<string, ((event: unknown) => unknown) | undefined>;

const isOurs = (address: string) => address.startsWith(window.location.origin);

/** The phone's web view as a frame. Scripts and messages reach pages of the preview's own address. */
export const WebView = ({ ref, ...props }: WebViewProps & { ref?: Ref<WebViewHandle> }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const { source, style, injectedJavaScript, testID } = props;
  const address = source && 'uri' in source ? source.uri : '';
  const html = source && 'html' in source ? source.html : undefined;
  const form = (source && 'body' in source && source.body) || '';
  // The library's event types carry native fields that no screen reads.
  const events = props as unknown as Events;
  const state = { url: address, title: '', loading: false, canGoBack: false, canGoForward: false };
  const inner = () => frame.current?.contentWindow as FrameWindow | null | undefined;

  // Only a plain false keeps the frame away: without a callback, or with no answer, the page
  // loads. It is asked at each render, not once for a load.
  const isAllowed =
    !address || events.onShouldStartLoadWithRequest?.({ ...state, mainDocumentURL: address }) !== false;
  // Given HTML comes first. The preview's own pages load by their address and leave this
  // undefined, while the sample bank's get their text here, made with the posted form.
  const shown = html ?? (isOurs(address) || !address ? undefined : pageAt(address, form));

  const latest = useLatest({ events, state });

  useEffect(() => {
    if (!address && !html) return;
    // Read through latest, so that new callbacks at a later render don't report a second start.
    const { events: handlers, state: current } = latest.current;
    handlers.onLoadStart?.({ nativeEvent: { ...current, loading: true } });
    handlers.onNavigationStateChange?.({ ...current, loading: true });
    if (isOutOfReach(address)) handlers.onError?.({ nativeEvent: current });
  }, [address, html, latest]);

  useImperativeHandle(ref, () => ({
    goBack: () => inner()?.history.back(),
    goForward: () => inner()?.history.forward(),
    reload: () => inner()?.location.reload(),
    stopLoading: () => inner()?.stop(),
    injectJavaScript: script => inner()?.eval(script),
  }));

  /** Without loading, a page has changed its own address: Android tells of a start without end, iOS of an end. */
  const reportNewAddress = () => {
    const { events: handlers, state: current } = latest.current;
    handlers[Platform.OS === 'android' ? 'onLoadStart' : 'onLoadEnd']?.({ nativeEvent: current });
    handlers.onNavigationStateChange?.(current);
  };

  const onLoad = () => {
    const page = inner();
    if (page) {
      // Set on this page's own history object, in front of the prototype's methods, and again at
      // each load, as a new page brings a new one. The real method runs first, so the address has
      // changed by the time the screen hears of it.
      const { history } = page;
      for (const change of ['pushState', 'replaceState'] as const) {
        history[change] = (...place) => {
          History.prototype[change].apply(history, place);
          reportNewAddress();
        };
      }
      // Comes before the injected script, which may want to send a message at once.
      page.ReactNativeWebView = {
        postMessage: data => events.onMessage?.({ nativeEvent: { ...state, data } }),
      };
      if (injectedJavaScript) page.eval(injectedJavaScript);
    }
    events.onLoadProgress?.({ nativeEvent: { ...state, progress: 1 } });
    events.onLoad?.({ nativeEvent: state });
    events.onLoadEnd?.({ nativeEvent: state });
    events.onNavigationStateChange?.(state);
  };

  return (
    <View style={[{ flex: 1, backgroundColor: '#fff' }, style]} testID={testID}>
      {isAllowed && (
        <iframe
          ref={frame}
          title="Web page"
          src={shown === undefined ? address : undefined}
          srcDoc={shown}
          onLoad={onLoad}
          style={{ flex: 1, border: 0 }}
        />
      )}
      {isOutOfReach(address) && props.renderError?.(undefined, 0, '')}
    </View>
  );
};

export default WebView;
