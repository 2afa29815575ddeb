import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { popPage } from '@/app/navigation';
import type { WebViewNavigation } from '@/app/payloads';
import { linkOpener } from '@/platform/linkOpener';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { KeyboardRoom } from '@/shared/kit/KeyboardRoom';
import { colors } from '@/shared/kit/tokens';
import { NavigationBar } from '@/shared/ui/NavigationBar';
import { SafeArea } from '@/shared/ui/SafeArea';
import { LostConnectionView } from '../../components/page/LostConnectionView';
import { ProgressBar } from '../../components/page/ProgressBar';
import { HistoryButtons } from './HistoryButtons';
import { prefillScript } from './prefillScript';
import { staysInside, type WebRequest } from './staysInside';

/** The library would open by itself what isn't listed here. */
const ANY_ORIGIN = ['*'];

/** On iOS the library runs a script only where somebody listens to the page. */
const listen = () => {};

export const PartnerWebViewPage = ({ url, identity, partnerId }: WebViewNavigation) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const web = useRef<WebView>(null);
  const [history, setHistory] = useState({ canGoBack: false, canGoForward: false });
  const [progress, setProgress] = useState(0);
  const [visit, setVisit] = useState(1);

  /**
   * For when the phone has ended the page's process, which leaves it blank. `reload` could send the last form again,
   * perhaps a payment, and Android has no further use for such a web view.
   */
  const loadAnew = () => setVisit(visit + 1);

  const decide = (request: WebRequest) => {
    const isInside = staysInside(request, { url, partnerId });
    if (!isInside) linkOpener.openUrl(request.url);
    return isInside;
  };

  return (
    <View style={styles.page}>
      <NavigationBar icon="close" onPress={popPage} fullScreen />
      <SafeArea style={styles.body}>
        <View style={styles.body}>
          <WebView
            key={visit}
            ref={web}
            source={{ uri: url }}
            testID="web-view"
            originWhitelist={ANY_ORIGIN}
            injectedJavaScript={prefillScript({ url, identity })}
            onMessage={listen}
            // Android would tell any page where the traveller is, and ask nobody.
            geolocationEnabled={false}
            startInLoadingState
            // Its bar would stand still over the notice.
            onError={() => setProgress(1)}
            renderError={() => (
              <View style={styles.failure}>
                <LostConnectionView tryAgain={() => web.current?.reload()} />
              </View>
            )}
            onShouldStartLoadWithRequest={decide}
            onNavigationStateChange={({ canGoBack, canGoForward }) => setHistory({ canGoBack, canGoForward })}
            onLoadProgress={({ nativeEvent }) => setProgress(nativeEvent.progress)}
            onContentProcessDidTerminate={loadAnew}
            onRenderProcessGone={loadAnew}
          />
          {progress !== 1 && (
            <View pointerEvents="none" style={styles.progress}>
              <ProgressBar percentage={100 * progress} />
            </View>
          )}
        </View>
        <HistoryButtons
          {...history}
          onBack={() => web.current?.goBack()}
          onForward={() => web.current?.goForward()}
        />
      </SafeArea>
      <KeyboardRoom />
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundColor },
  body: { flex: 1 },
  /** Over what the web view has of the page. */
  failure: { ...StyleSheet.absoluteFill, backgroundColor: colors.backgroundColor },
  /** Over the page, so that nothing moves when it goes. */
  progress: { position: 'absolute', top: 0, start: 0, end: 0 },
});
