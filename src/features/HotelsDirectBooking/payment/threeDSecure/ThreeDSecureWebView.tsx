import { useEffect, useMemo } from 'react';
import { View } from 'react-native';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { colors, tokens } from '@/shared/kit/tokens';
import { useLatest } from '@/shared/kit/useLatest';
import { borderBottomColor } from '@/shared/ui/commonStyles';
import { SafeArea } from '@/shared/ui/SafeArea';
import type { PaymentAuthChallenge } from '@/store/slices/booking';
import { openBankApp } from './bankApp';
import { getSourceContent, urlDomain } from './challengeRequest';
import { usePageLoading } from './usePageLoading';

/** What the bank's page says when it is done. */
export interface ChallengeAnswer {
  requestContentBody?: Record<string, unknown> | null;
  requestQueryParams?: Record<string, unknown> | null;
  requestContentType?: string | null;
}

interface ThreeDSecureWebViewProps extends Pick<PaymentAuthChallenge, 'url' | 'method' | 'body'> {
  /** Otherwise the page runs unseen. */
  visible: boolean;
  /** Not with "POST". */
  headers?: Record<string, string>;
  onCompletion: (request: ChallengeAnswer) => void;
  /** The odd spelling is that of the reports. */
  onInvalidMessageRecieved?: () => void;
  onError?: () => void;
  onNavigated?: (loading: boolean, domain: string | null) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
}

/** The library would open by itself what isn't listed here, but only apps that the host has listed. */
const ANY_ORIGIN = ['*'];

/** A bank's page has frames without an address. Everything else is an app, such as the bank's own. */
const isPage = (address: string) => /^(https?|about|data|blob):/i.test(address);

/** Anybody on the way could read and change such a page. */
const isUnprotected = (address: string | undefined) => /^http:/i.test(address ?? '');
const isProtected = (address: string | undefined) => /^https:/i.test(address ?? '');

const readAnswer = (message: string): ChallengeAnswer | undefined => {
  try {
    const { type, request } = JSON.parse(message) ?? {};
    return type === 'PaymentAuthCallback' ? (request ?? {}) : undefined;
  } catch {
    return undefined;
  }
};

const nothing = () => {};
const NO_HEADERS = {};

/** The page on which the card's bank checks the traveller. */
export const ThreeDSecureWebView = ({
  visible,
  url,
  method,
  body,
  headers = NO_HEADERS,
  onCompletion,
  onInvalidMessageRecieved = nothing,
  onError = nothing,
  onNavigated = nothing,
  onLoadStart = nothing,
  onLoadEnd = nothing,
}: ThreeDSecureWebViewProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const canLoad = isProtected(url);
  const page = usePageLoading(visible && canLoad, onError);

  // The web view posts the form again for every new record, even for an equal one.
  const content = JSON.stringify(getSourceContent(url, method, body, headers));
  const source = useMemo(() => JSON.parse(content) as ReturnType<typeof getSourceContent>, [content]);

  const latestOnError = useLatest(onError);
  useEffect(() => {
    if (!canLoad) latestOnError.current();
  }, [canLoad, latestOnError]);

  const onMessage = ({ nativeEvent }: WebViewMessageEvent) => {
    const answer = isUnprotected(nativeEvent.url) ? undefined : readAnswer(nativeEvent.data);
    if (answer) onCompletion(answer);
    else onInvalidMessageRecieved();
  };

  return (
    <SafeArea
      style={visible ? styles.page : styles.unseen}
      accessibilityElementsHidden={!visible}
      importantForAccessibility={visible ? 'auto' : 'no-hide-descendants'}
      pointerEvents={visible ? 'auto' : 'none'}
    >
      <View style={styles.content}>
        {canLoad && (
          <WebView
            testID="3ds2_webview"
            source={source}
            style={page.isLoading && styles.dimmed}
            originWhitelist={ANY_ORIGIN}
            geolocationEnabled={false}
            onShouldStartLoadWithRequest={request => {
              if (!isPage(request.url)) {
                openBankApp(request.url);
                page.onForwardedToApp();
                return false;
              }
              const isRefused = isUnprotected(request.url);
              // The page can do without what a frame in it would have shown. Android doesn't say who asks.
              if (isRefused && request.isTopFrame !== false) onError();
              return !isRefused;
            }}
            onLoadStart={() => {
              page.onLoadStart();
              onLoadStart();
            }}
            onLoadProgress={page.onLoadProgress}
            onLoadEnd={() => {
              page.onLoadEnd();
              onLoadEnd();
            }}
            onError={onError}
            // From 400 on. The page that the server sends then has no way out.
            onHttpError={onError}
            // The phone has ended the page's process, perhaps while the bank's app was in front: nothing is left to see.
            onContentProcessDidTerminate={onError}
            onRenderProcessGone={onError}
            onNavigationStateChange={event => onNavigated(event.loading, urlDomain(event.url))}
            // Within this page it would take the place of the bank's question, and nothing would lead back.
            onOpenWindow={({ nativeEvent }) => openBankApp(nativeEvent.targetUrl)}
            onMessage={onMessage}
          />
        )}
        {page.isLoading && (
          <View style={styles.overlay}>
            <LmrSpinner />
          </View>
        )}
      </View>
    </SafeArea>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, borderTopWidth: tokens.borderSizeSm, borderTopColor: borderBottomColor },
  /** One point in size, because some phones don't run a page that has none. */
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 },
  content: { flex: 1, backgroundColor: colors.backgroundColor },
  dimmed: { opacity: 0.1 },
  overlay: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
